using System.Globalization;

// Shows the time spent in matchmaking. The town and the HUD show it exactly while the player is queued.
sealed class FindingMatchPanel : Menu
{
    const string Number = "<color=#00CCFF>",
        End = "</color>";

    // Leaving at once would spoil matchmaking for others.
    const int SecondsBeforeCancel = 5;

    // How long somebody who watches a match reads that the search is over.
    const float SecondsToTell = 5;

    public static FindingMatchPanel? instance => Single<FindingMatchPanel>.Instance;

    public required Label timeWaited,
        timeToWaitEstimate,
        spectateInfoText;
    public required SceneObject spectatePanel;
    public required AltarSearchingEffect altar;
    public required Button cancelButton;

    int secondsWaited;
    bool hasSetCancelButtonActive,
        isCancelled;

    public override void Init()
    {
        Single<FindingMatchPanel>.Instance = this;
        base.Init();
    }

    protected override void Activated()
    {
        hasSetCancelButtonActive = cancelButton.IsInteractable = isCancelled = false;
        CancelAll();
        Every(1, UpdateMatchmakingTimeWaited);
        secondsWaited = State.matchMakingStatus.t.SecondsInQueue ?? secondsWaited;
        altar.StartSearching();
        Refresh();
    }

    protected override void Deactivated()
    {
        CancelAll();
        altar.StopSearching();
        if (!isCancelled && State.matchMakingStatus.t.IsInQueue != true)
            MatchApi.CurrentMatch(ExplainEnd);
    }

    // A search can end without a match and without the player: somebody else cancels it for the party, or the machine has slept.
    static void ExplainEnd(Match? match)
    {
        const string news = "The search for a match was cancelled";
        if (match != null || !State.HasState() || Party.IsInLobby())
            return;
        if (Scenes.Current == "Game") // a prompt would only come up in the town
            LastingMessage.Show(news, SecondsToTell);
        else
            MessagePrompt.ShowMessage(news);
    }

    // On the way into a watched match the server's news may be held up, so the panel has begun with an old count there.
    void UpdateMatchmakingTimeWaited()
    {
        secondsWaited = Math.Max(secondsWaited + 1, State.matchMakingStatus.t.SecondsInQueue ?? 0);
        Refresh();
    }

    void Refresh()
    {
        if (!hasSetCancelButtonActive && secondsWaited > SecondsBeforeCancel)
            hasSetCancelButtonActive = cancelButton.IsInteractable = true;
        var status = State.matchMakingStatus.t;
        bool isInQueue = status.IsInQueue == true;
        timeWaited.Text = isInQueue ? $"{Localization.Localize("ELAPSED TIME:")} {Duration(secondsWaited)}" : "";
        int expected = (int)(status.ExpectedWaitTime ?? 0);
        timeToWaitEstimate.Text = isInQueue ? $"{Localization.Localize("ESTIMATED TIME:")} {Duration(expected)}" : "";
        int games = State.serverStatus.t.NumGames ?? 0;
        spectatePanel.Active = games > 0 && SpectateMenu.instance != null; // the menu does not exist while a match is watched
        spectateInfoText.Text = $"{Number}{games.ToString(CultureInfo.InvariantCulture)}{End} {Localization.Localize("LIVE GAMES")}";
    }

    static string Duration(int seconds) => $"{Number}{Helpers.FormatTimeFromSecondsCompact(seconds)}{End}";

    // For what the player does and ends the search with: that needs no explanation.
    public void ExpectEnd() => isCancelled = true;

    public void CancelMatchmaking()
    {
        ExpectEnd();
        State.matchMakingStatus.InvalidateSentRequests(); // late answers would bring the panel back
        cancelButton.Send(() => MatchMakingApi.LeaveMatchMakingQueue(_ => State.matchMakingStatus.t.IsInQueue = false));
    }
}
