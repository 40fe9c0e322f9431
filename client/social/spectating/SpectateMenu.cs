// The running matches that can be watched.
sealed class SpectateMenu : SingleMenu<SpectateMenu>
{
    const float Refreshing = 5;

    public required RowList<SpectateCard> cards;

    MatchesResponse? activeMatches;

    protected override void Activated()
    {
        activeMatches = null;
        cards.ShowLoading();
        Every(Refreshing, UpdateMatches, 0);
    }

    protected override void Deactivated() => CancelAll();

    void UpdateMatches() =>
        MatchApi.GetSpectateMatches(answer =>
        {
            if (answer == null || !IsRunning)
                return;
            activeMatches = answer;
            Log.Debug($"{answer.Matches?.Count ?? 0} active matches");
            RenderLobbiesList();
        });

    // Ranked matches come first, then those of the best players.
    void RenderLobbiesList() =>
        cards.Show(
            (activeMatches?.Matches ?? [])
                .Where(match => match.IsMultiplayer == true)
                .OrderByDescending(match => match.IsRanked == true)
                .ThenByDescending(match => Match.GetTeamARating(match) + Match.GetTeamBRating(match))
                .ThenBy(match => match.Key, StringComparer.Ordinal),
            (card, match) => card.Show(match)
        );

    // The only way to watch a match. It asks the server first: loading a match that has just ended would take long and show nothing.
    public static void Spectate(string? matchKey)
    {
        LoadingMatchOverlay.Show();
        MatchApi.GetMatch(matchKey, Watch, (_, _) => Refuse("Unable to spectate match."));
    }

    static void Watch(Match? match)
    {
        if (match == null)
            Refuse("Unable to spectate match.");
        else if (string.IsNullOrEmpty(match.DateFinished))
            ConnectToGameController.ConnectToGame(match);
        else
            Refuse("Match recently finished.");
    }

    static void Refuse(string reason)
    {
        LoadingMatchOverlay.Hide();
        MessagePrompt.ShowMessage(reason);
    }
}
