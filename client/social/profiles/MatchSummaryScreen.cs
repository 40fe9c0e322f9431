// The look of `MatchSummaryMenu`: the two sides next to each other.
static class MatchSummaryScreen
{
    /// <summary>
    /// The width comes to 2 * 490 + 28 + 48 = 1056: two sides, the gap between them, and 48 for the
    /// margins.
    /// </summary>
    const float Gap = 28,
        Width = 2 * MatchSummaryTeamPanel.Width + Gap + 48,
        AboveContent = 86,
        BelowContent = 24;

    // The window fits a match with three legends on each side as well as one with five.
    public static Vector2 SizeFor(Match match) => new(Width, AboveContent + MatchSummaryTeamPanel.HeightFor(match) + BelowContent);

    public static SceneObject Create()
    {
        // Team A stands on the left in the "own" colours and team B on the right in the "enemy"
        // ones.
        SceneObject a = MatchSummaryTeamPanel.Create("own"),
            b = MatchSummaryTeamPanel.Create("enemy"),
            teams = Stacks.Row("Teams", Place.Fill(), Gap, a, b),
            loading = ListNotes.Loading(),
            length = Texts.Name("", Place.Center(76, 30), size: 20),
            ranked = Stacks.Row(
                "Ranked",
                Place.Center(150, 40),
                Space.Small,
                Kit.Icon("ranked", Place.Center(40, 40)),
                Texts.Name("RANKED ", Place.Center(102, 30), color: Palette.Gold, size: 18)
            );
        // Centres the pair and lines both sides up at the top, so that their ribbons are level.
        teams.Find<Row>()!.Align = new(0.5f, 1);
        // "Facts" starts at 14 - 86 = -72, above the content and beside the title, so it takes no
        // height from the teams. It follows `AboveContent` if that changes.
        var menu = new SceneObject("Match summary", Place.Fill())
        {
            new MatchSummaryMenu
            {
                title = "Summary",
                subtitle = "Match",
                matchLength = length.Label,
                teamAPanel = a.Find<MatchSummaryTeamPanel>()!,
                teamBPanel = b.Find<MatchSummaryTeamPanel>()!,
                isRankedPanel = ranked,
                teams = teams,
                loading = loading,
            },
            teams,
            loading,
            new SceneObject("Facts", Place.TopRight(64, 14 - AboveContent, 400, 40))
            {
                new Row { Spacing = Space.Wide, Align = new(1, 0.5f) },
                ranked,
                Stacks.Row("Length", Place.Center(116, 40), Space.Small, Kit.Icon("clock", Place.Center(32, 32)), length),
            },
        };
        // The height of 550 holds only until a match is opened, because `MatchSummaryMenu.Open`
        // sets the size from `SizeFor` each time.
        return Frames.Window("Match summary", Width, 550, "swords", menu).WithSubtitleAbove(Palette.Second);
    }
}
