// The party in the town's HUD: its members, an invitation into another one, and the way to invite friends.
sealed class PartyMenu : Component
{
    // The play button with the party above it, and what takes their place in a lobby.
    public required SceneObject playPanel,
        lobbyPanel;
    public required RowList<PartyUserCard> members;
    public required Button addFriendToGroup;

    // Hidden while a menu is open, except in a lobby: whoever is invited into a lobby is sent there before they have answered.
    public required SceneObject invitationMenu;
    public required Label acceptInvitationText;
    public required Button acceptButton,
        declineButton;

    public required SceneObject hasFriendRequestsAlert;

    readonly PartyMates mates = new();

    // The invitation that is shown, and whether another one has just followed it.
    string? invitation;
    bool isReplaced;

    static Party Current => State.currentParty.t;

    // An invitation waits until the player has entered the town and finished the onboarding.
    static bool CanAnswer => LoginConnectingOverlay.instance is not { IsRunning: true } && OnboardingManager.HasFinishedOnboarding();

    /// <summary>Whether the player chooses the matches of a party. In a lobby nobody does.</summary>
    public static bool IsPartyLeader() =>
        !Party.IsInLobby() && State.currentParty.HasState() && Current.Users != null && Party.IsPartyLeader();

    /// <summary>Whether the party is one that has invited the player, and waits for the answer.</summary>
    public static bool IsInvited =>
        State.currentParty.HasState()
        && State.profile.t is { } player
        && Current.Users is { Count: > 1 } users
        && users.Exists(user => user.Key == player.Key && user.AcceptedInvite != true);

    protected override void FirstStep() => this.WatchAlways(UpdatePartyList, State.currentParty);

    // The HUD is switched off and on when a menu opens or closes.
    protected override void Activated() => ShowInvitation();

    protected override void Deactivated() => ShowInvitation();

    void ShowInvitation()
    {
        bool isInMenu = TownController.instance?.IsAMenuShowing() == true && !Party.IsInLobby();
        invitationMenu.Active = invitation != null && !isReplaced && CanAnswer && !isInMenu;
    }

    protected override void Step() => hasFriendRequestsAlert.Active = State.friends.t.FriendRequests is { Count: > 0 };

    public void UpdatePartyList()
    {
        mates.Note(Current);
        bool isInLobby = Party.IsInLobby();
        playPanel.Active = !isInLobby;
        lobbyPanel.Active = isInLobby;
        var users = State.currentParty.HasState() && State.profile.t != null && Current.Users is { Count: > 1 } all ? all : [];
        addFriendToGroup.IsInteractable = users.Count < Party.MostMembers;

        bool isInvited = IsInvited;
        string? next = isInvited ? Current.Key : null;
        isReplaced = invitation != null && next != null && next != invitation; // it comes with the next news, not under the cursor
        invitation = next;
        ShowInvitation();
        if (isInvited)
            acceptInvitationText.Text = InvitationFrom($"<color=#FFD35C>{Texts.Verbatim(users[0].Username)}</color>");
        members.Element.Active = users.Count > 0 && !isInvited;
        members.Show(isInvited ? [] : users.Take(Party.MostMembers), Fill);
    }

    public static string InvitationFrom(string? name) =>
        string.Format(Localization.Localize(Party.IsInLobby() ? "Accept lobby invite from {0}" : "Accept party invite from {0}"), name);

    void Fill(PartyUserCard card, PartyUser user)
    {
        card.Show(user, isLeader: user.Key == Current.Leader?.Key);
        card.leaveButton.Action = Leave;
    }

    void Leave()
    {
        FindingMatchPanel.instance?.ExpectEnd();
        State.currentParty.InvalidateSentRequests();
        State.currentParty.Clear();
        UpdatePartyList();
        PartyApi.LeaveParty(_ => State.currentParty.InvalidateSentRequests()); // what was asked before would bring the party back
    }

    public void AcceptInvitation() => Accept(acceptButton);

    public static void Accept(Button button)
    {
        State.currentParty.InvalidateSentRequests();
        button.Send(() => PartyApi.AcceptInvite(Entered));
    }

    public void DeclineInvitation() => declineButton.Send(() => PartyApi.DeclineInvite(Reload));

    static void Entered(Party? answer)
    {
        Reload(answer);
        if (Party.IsInLobby() && LobbyMenu.instance is { IsRunning: false } lobby)
            lobby.ShowMenu();
    }

    static void Reload(Party? answer) => State.currentParty.Update(true);

    public static void AddFriendButton()
    {
        if (Current.Users is { Count: >= Party.MostMembers })
            return;
        UpdateFriendsList();
        AddFriendToPartyMenu.instance?.ShowMenu();
    }

    static void UpdateFriendsList() => State.friends.Update(true);
}
