// One finished match: both sides, their legends and what these did.
sealed class MatchSummaryMenu : SingleMenu<MatchSummaryMenu>
{
    public required Label matchLength;
    public required MatchSummaryTeamPanel teamAPanel,
        teamBPanel;
    public required SceneObject isRankedPanel,
        teams,
        loading;

    // Counts the requests for names, so that late answers to earlier ones are dropped.
    int requestId;

    public static void Show(Match match) => instance?.Open(match);

    void Open(Match match)
    {
        // One side with users is enough; the names of the other are loaded below. With neither,
        // the menu stays as it is.
        if (match is not ({ TeamAUsers.Count: > 0 } or { TeamBUsers.Count: > 0 }))
            return;
        requestId++;
        matchLength.Text = TimeHelpers.TimeDifference(match.DateStarted, match.DateFinished);
        isRankedPanel.Active = match.IsRanked == true;
        // `Init` writes the names itself, blank for a side without users, so it has to come before
        // the requests that fill them in.
        teamAPanel.Init(match, match.TeamALoadout);
        teamBPanel.Init(match, match.TeamBLoadout);
        if (match.TeamAUsers is not { Count: > 0 })
            LoadTeamInformation(match.TeamALoadout, teamAPanel.usernames, requestId);
        if (match.TeamBUsers is not { Count: > 0 })
            LoadTeamInformation(match.TeamBLoadout, teamBPanel.usernames, requestId);
        // `Init` has just marked both sides as not loaded, so this hides the legends of the
        // previous match before the menu appears.
        ShowWhenLoaded();
        ShowMenu();
        overlayMenu!.contentContainer.Parent!.Place!.Size = MatchSummaryScreen.SizeFor(match);
    }

    void LoadTeamInformation(string? loadoutKey, Label text, int request) => TeamNames.Load(loadoutKey, text, () => request == requestId);

    protected override void Step() => ShowWhenLoaded();

    /// <summary>
    /// Both sides appear together, once each has its loadout. Names that are still being loaded
    /// don't hold them back.
    /// </summary>
    void ShowWhenLoaded()
    {
        teams.Active = teamAPanel.IsLoaded() && teamBPanel.IsLoaded();
        loading.Active = !teams.Active;
    }
}
