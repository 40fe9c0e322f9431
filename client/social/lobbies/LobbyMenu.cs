// A custom match before it starts: two teams, in which everybody gets ready. The leader arranges them and starts the match.
sealed class LobbyMenu : SingleMenu<LobbyMenu>
{
    const float Refreshing = 2;

    // Whoever takes part in the lobby's match is there after this many seconds.
    const float SecondsToEnter = 4;

    public required Button startMatchButton;

    // The start button's face, and the spinner that replaces it while the match starts.
    public required SceneObject createCustomMatchLoadingToDisable,
        createCustomMatchLoadingToEnable;

    // Takes the start button's place for all but the leader.
    public required SceneObject leaderStarts;
    public required LobbyTeamPanel teamAPanel,
        teamBPanel;

    // Names those who have not answered their invitation yet. The leader need not wait for them.
    public required SceneObject waitingForPanel;
    public required Label waitingForUsers;
    public required Button withdrawButton;

    // Tells those who have left the lobby's match why the next one can't start.
    public required SceneObject matchGoesOn;

    float lastWithoutMatch;
    bool isEverybodyReady,
        isMatchComing;

    static Party Lobby => State.currentParty.t;

    static bool IsPlayer(PartyUser user) => user.Key == State.profile.t?.Key;

    protected override void Activated()
    {
        this.Watch(UpdateTeams, State.currentParty);
        lastWithoutMatch = Time.Real;
        ShowStart();
        Every(Refreshing, UpdatePartyData, 0);
        // the way back from a lobby leads to the town
        MultiplayerSelectMenu.instance?.CloseMenu();
        AlterMenu.instance?.CloseMenu();
    }

    protected override void Deactivated() => CancelAll();

    protected override void Step()
    {
        if (Party.IsInLobby())
            ShowStart();
        else
            CloseMenu();
    }

    void ShowStart()
    {
        bool isStarting = startMatchButton.IsBusy || isMatchComing || Lobby.MatchKey != null;
        createCustomMatchLoadingToDisable.Active = !isStarting;
        createCustomMatchLoadingToEnable.Active = isStarting;
        startMatchButton.IsInteractable = isEverybodyReady && !isStarting;
        if (Lobby.MatchKey == null)
            lastWithoutMatch = Time.Real;
        matchGoesOn.Active = Time.Real - lastWithoutMatch > SecondsToEnter;
    }

    static void UpdatePartyData() => State.currentParty.Update(true);

    void UpdateTeams()
    {
        if (!Party.IsInLobby())
            return;
        title = string.Format(Localization.Localize("{0}'s Lobby"), Texts.Verbatim(Lobby.Leader?.Username));
        overlayMenu?.WriteHeader();
        isMatchComing = false; // the lobby itself now names its match
        var users = Lobby.Users ?? [];
        isEverybodyReady = users.TrueForAll(user => user.IsReady == true);
        startMatchButton.Owner.Active = Party.IsPartyLeader();
        leaderStarts.Active = !Party.IsPartyLeader();
        var usersToWaitFor = users.Where(user => user.AcceptedInvite != true).Select(user => user.Username).ToList();
        waitingForPanel.Active = usersToWaitFor.Count > 0;
        waitingForUsers.Text = string.Join(", ", usersToWaitFor);
        withdrawButton.Owner.Active = Party.IsPartyLeader();
        UpdateTeam(teamAPanel, Lobby, 0);
        UpdateTeam(teamBPanel, Lobby, 1);
    }

    static void UpdateTeam(LobbyTeamPanel teamPanel, Party party, int team)
    {
        var keys = (team == 1 ? party.TeamBUsers : party.TeamAUsers) ?? [];
        var members = keys.Select(key => party.Users?.Find(user => user.Key == key)).OfType<PartyUser>();
        teamPanel.members.Show(members, (card, user) => Show(card, user, team));
    }

    static void Show(TeamVerticalUserCard card, PartyUser user, int team)
    {
        bool isReady = user.IsReady == true,
            isLeading = Party.IsPartyLeader();
        card.username.Text = user.Username ?? "";
        card.readyButton.Owner.Active = !isReady && IsPlayer(user);
        card.readyCheck.Owner.Active = isReady;
        card.readyButton.Action = () => card.readyButton.Send(() => PartyApi.ReadyLobby(Reload, Explain));
        card.kickButton.Owner.Active = isLeading && !IsPlayer(user);
        card.kickButton.Action = () => AskToKick(user);
        card.switchTeamsButton.Owner.Active = isLeading;
        card.switchTeamsButton.Action = () => card.switchTeamsButton.Send(() => SwitchTeam(user, team == 0 ? "1" : "0"));
    }

    static void SwitchTeam(PartyUser user, string team)
    {
        State.currentParty.InvalidateSentRequests(); // their answers would move the player back
        PartyApi.SetUsersTeamInLobby(user.Key, team, Reload, Explain);
    }

    static void AskToKick(PartyUser user)
    {
        State.currentParty.InvalidateSentRequests();
        string question = Localization.Localize("Are you sure you want to kick {0}?");
        AreYouSureMenu.Show(
            string.Format(question, Texts.Verbatim(user.Username)),
            no: () => { },
            yes: () => PartyApi.KickUserFromLobby(user.Key, Reload)
        );
    }

    // Asks first, or it would remove somebody who has just accepted.
    public void WithdrawInvitations() => withdrawButton.Send(() => PartyApi.GetParty(WithdrawThoseOf));

    static void WithdrawThoseOf(Party? lobby)
    {
        if (lobby == null)
            return;
        State.currentParty.Replace(lobby);
        foreach (var user in lobby.Users ?? [])
            if (user.AcceptedInvite != true)
                PartyApi.KickUserFromLobby(user.Key, Reload);
    }

    static void Reload(StatusResponse? answer)
    {
        if (answer?.Success == true)
            UpdatePartyData();
        else
            MessagePrompt.ShowMessage(answer?.Message ?? "");
    }

    static void Explain(int status, string message) => MessagePrompt.ShowMessage(message);

    public void StartMatchButton() => startMatchButton.Send(() => PartyApi.StartMatchLobby(Started, Explain));

    // `State` polls for the match and connects to it.
    void Started(StatusResponse? answer)
    {
        isMatchComing = answer?.Success == true;
        Reload(answer);
        if (isMatchComing)
            State.currentMatch.Update(true);
    }

    public void LeaveButton()
    {
        LobbyFarewell.Expect();
        PartyApi.LeaveParty(_ =>
        {
            State.currentParty.Replace(new());
            CloseMenu();
        });
    }
}
