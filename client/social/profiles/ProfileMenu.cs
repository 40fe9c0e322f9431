// One player's profile and recent matches.
sealed class ProfileMenu : SingleMenu<ProfileMenu>
{
    public required Label rating,
        level;
    public required BattlePassPanel battlePassPanel;
    public required MatchHistoryPanel matchHistoryPanel;
    public required Button requestFriendshipButton;

    // The buttons that open the player's own settings, legends and account.
    public required SceneObject ownButtons;

    Profile? profile;

    public static void Show(Profile profile) => instance?.Open(profile);

    public static void ShowOwnProfile()
    {
        if (State.profile.t is { } own)
            Show(own);
    }

    // By key, because lists have records of their own.
    public static bool IsOwnProfile(Profile profile) => profile.Key == State.profile.t?.Key;

    void Open(Profile profile)
    {
        Fill(profile);
        matchHistoryPanel.Init(profile);
        bool isOwn = IsOwnProfile(profile);
        ownButtons.Active = isOwn;
        requestFriendshipButton.Owner.Active = !isOwn;
        if (!isOwn)
            OfferFriendship(profile);
        ShowMenu();
    }

    void Fill(Profile profile)
    {
        this.profile = profile;
        title = Texts.Verbatim(profile.Username);
        rating.Text = $"{profile.TrueElo ?? 0}";
        level.Text = $"{profile.Level ?? 0}";
        battlePassPanel.SetProfile(profile);
    }

    void OfferFriendship(Profile player)
    {
        if (State.friends.t.IsFriend(player))
            SetFriendship("REMOVE FRIEND", () => AskToRemove(player));
        else if (State.friends.t.IsAsked(player))
            requestFriendshipButton.Owner.Active = false; // asked already; now the other player has to answer
        else
            SetFriendship("ADD FRIEND", () => requestFriendshipButton.Send(() => FriendRequests.Send(player, () => Settle(player))));
    }

    void SetFriendship(string term, Action action)
    {
        requestFriendshipButton.Owner.Label.Text = Localization.Localize(term);
        requestFriendshipButton.Action = action;
    }

    // The other player would have to agree to become a friend again.
    void AskToRemove(Profile player)
    {
        string question = Localization.Localize("Are you sure you want to remove friend {0}?");
        AreYouSureMenu.Show(
            string.Format(question, Texts.Verbatim(player.Username)),
            no: () => { },
            yes: () => requestFriendshipButton.Send(() => RemoveFriend(player))
        );
    }

    void RemoveFriend(Profile player) =>
        FriendApi.RemoveFriend(
            player.Key,
            _ =>
            {
                Settle(player);
                State.friends.Update(true);
                MessagePrompt.ShowMessage(
                    string.Format(Localization.Localize("You are no longer friends with {0}"), Texts.Verbatim(player.Username))
                );
            },
            (_, message) => MessagePrompt.ShowMessage(message)
        );

    // The menu may show somebody else by now.
    void Settle(Profile player)
    {
        if (profile?.Key == player.Key)
            requestFriendshipButton.Owner.Active = false;
    }

    protected override void Activated() => this.Watch(UpdateWithNewInfo, State.profile);

    protected override void Deactivated() => profile = null;

    // The player may change the name or become a member while the own profile is open.
    public void UpdateWithNewInfo()
    {
        if (profile == null || !IsOwnProfile(profile) || State.profile.t is not { } own || own == profile)
            return;
        Fill(own);
        overlayMenu?.WriteHeader();
    }
}
