// The player's friends: invite them into the party, answer requests, open a lobby.
sealed class AddFriendToPartyMenu : SingleMenu<AddFriendToPartyMenu>
{
    /// <summary>
    /// Seconds between refreshes. Both timers run while the menu is open.
    /// </summary>
    const float Refreshing = 5,
        RefreshingWhileOpen = 2;

    // The tabs.
    public required Toggle friendButton,
        requestButton;
    public required RowList<OnlinePlayerCard> friends;
    public required FriendsMenu requests;

    // Marks the tab of the requests while there are any.
    public required SceneObject pendingRequests;

    // Opens a lobby, or leads back to the one that the player is in.
    public required Button customMatchButton;
    public required SceneObject lobbyButton;

    // The custom match button's face, and the spinner that replaces it while a lobby is being opened.
    public required SceneObject createCustomMatchLoadingToDisable,
        createCustomMatchLoadingToEnable;

    // Also while it is closed, as the town's HUD tells of new requests.
    public override void FinishedLoadingApi()
    {
        // Should this run again, the earlier timer is dropped first, so that two do not run side
        // by side.
        Cancel(UpdateProfiles);
        Every(Refreshing, UpdateProfiles, first: 0);
    }

    protected override void Activated()
    {
        Tracker.Track(Event.menu_friends);
        ShowFriendsPanel();
        this.Watch(UpdateUsersOnline, State.friends, State.profile, State.currentParty);
        Every(RefreshingWhileOpen, UpdateMoreFrequentlyWhenMenuOpen);
        // Sets the lobby buttons at once instead of leaving them as they were until the next step.
        Step();
    }

    /// <summary>
    /// Cancels the fast timer alone. CancelAll would also end UpdateProfiles, which has to go on
    /// while the menu is closed.
    /// </summary>
    protected override void Deactivated() => Cancel(UpdateMoreFrequentlyWhenMenuOpen);

    protected override void Step()
    {
        bool isInLobby = Party.IsInLobby();
        // Someone alone or leading a party may open a lobby. In a lobby, the button back to it
        // takes this one's place. A party member who does not lead and is not in a lobby sees
        // neither.
        customMatchButton.Owner.Active = !isInLobby && (!Party.IsInParty() || Party.IsPartyLeader());
        lobbyButton.Active = isInLobby;
        createCustomMatchLoadingToDisable.Active = !customMatchButton.IsBusy;
        createCustomMatchLoadingToEnable.Active = customMatchButton.IsBusy;
    }

    static void UpdateProfiles() => State.friends.Update(true);

    /// <summary>
    /// Does the same as UpdateProfiles but must stay a method of its own, because timers are
    /// cancelled by their method. With one shared method, closing the menu would stop the slow
    /// refresh too.
    /// </summary>
    static void UpdateMoreFrequentlyWhenMenuOpen() => State.friends.Update(true);

    public void ShowFriendsPanel() => friendButton.IsOn = true;

    public void ShowRequestsPanel() => requestButton.IsOn = true;

    void UpdateRequestsPanel() => requests.Setup();

    void UpdateUsersOnline()
    {
        // Comes before the early return below, since the requests show their own loading state
        // when the friends or the profile are missing.
        UpdateRequestsPanel();
        pendingRequests.Active = State.friends.t.FriendRequests is { Count: > 0 };
        if (!State.friends.HasState() || State.profile.t is not { } player)
        {
            friends.ShowLoading();
            return;
        }
        // Leaves out entries without a profile as well as the player's own. The sorting and Fill
        // rely on this where they use `friend.Profile!`.
        var shown = (State.friends.t.Friends ?? []).Where(friend => friend.Profile is { } profile && profile.Key != player.Key);
        // Online friends come first, then higher levels, with a missing level counting as 1. An
        // online friend of level 2 thus stands above an offline one of level 30.
        friends.Show(
            shown.OrderByDescending(friend => friend.IsOnline == true).ThenByDescending(friend => friend.Profile!.Level ?? 1),
            Fill
        );
    }

    /// <summary>
    /// Sets the button and the party status together, so that a row used for another friend keeps
    /// nothing of the last one. While PartyMenu.IsInvited holds, the friend's party entry does not
    /// count as membership: an online friend whose entry has accepted gets the button "ACCEPT",
    /// others "INVITE". Otherwise the entry itself is shown as the status, and the button is
    /// hidden.
    /// </summary>
    static void Fill(OnlinePlayerCard card, Friend friend)
    {
        bool isOnline = friend.IsOnline == true,
            isInvited = PartyMenu.IsInvited;
        string? key = friend.Profile!.Key;
        var user = State.currentParty.t.Users?.FindLast(user => user.Key == key);
        bool hasInvitedMe = isInvited && user?.AcceptedInvite == true;
        var member = isInvited ? null : user;
        card.ShowPlayer(friend.Profile, isOnline);
        card.ShowPartyStatus(member);
        card.inviteButton.Owner.Active = isOnline && member == null;
        card.inviteButton.Owner.Label.Text = Localization.Localize(hasInvitedMe ? "ACCEPT" : "INVITE");
        card.inviteButton.Action = hasInvitedMe
            ? () => PartyMenu.Accept(card.inviteButton)
            : () => card.inviteButton.Send(() => PartyApi.Invite(key, answer => Invited(key, answer)));
    }

    /// <summary>
    /// A refusal has to be explicit: an answer that leaves Success null but brings a party still
    /// replaces the current one. A null answer changes nothing. Replacing the party makes the
    /// watched list fill its rows again.
    /// </summary>
    static void Invited(string? key, PartyInviteResponse? answer)
    {
        if (answer?.Success == false)
            MessagePrompt.ShowMessage(answer.ReasonForFailure ?? "");
        else if (answer?.Party is { } party)
        {
            State.currentParty.Replace(party);
            Log.Info($"User invited: {key} {party.Users?.Count}");
        }
    }

    public void CreateCustomMatchLobbyButton() => customMatchButton.Send(() => PartyApi.CreateLobby(OpenLobby));

    void OpenLobby(Party? lobby)
    {
        // Without a lobby the menu stays open, so the player can try again.
        if (lobby == null)
            return;
        State.currentParty.Replace(lobby);
        Log.Info("Joined a lobby party");
        ShowLobby();
    }

    public void ShowLobby()
    {
        CloseMenu();
        PopUpMessage.instance?.CloseMenu(); // the one about the invitation would cover the lobby's buttons
        if (LobbyMenu.instance is { IsRunning: false } lobby) // else it lies below this menu
            lobby.ShowMenu();
    }

    public static void ShareLinkToInstall()
    {
        Tracker.Track(Event.share_invite_friend_to_play);
        Host.Current.Clipboard = InstallInvitation.From(State.profile.t?.Username);
        PopUpMessage.ShowMessage(
            Localization.Localize("Your invitation is copied. Paste it wherever your friends are!"),
            Kit.IconNamed("share"),
            edge: PopUpMessage.EdgeToStickTo.BOTTOM_LEFT // beside the window's buttons
        );
    }
}
