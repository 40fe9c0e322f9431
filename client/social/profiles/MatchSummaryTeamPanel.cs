// One side of a finished match.
sealed class MatchSummaryTeamPanel : Component
{
    public const float Width = 490;

    /// <summary>
    /// Five cards are always built; a small match leaves the last two without a legend.
    /// </summary>
    const int Legends = 5,
        LegendsOfSmallMatch = 3;

    const float LegendHeight = 70,
        RibbonHeight = 54,
        Gap = 7;

    // After a request that has failed.
    const float SecondsBetweenTries = 2;

    /// <summary>
    /// The text of the ribbon. `Init` writes it, and `MatchSummaryMenu` has it loaded when the
    /// match lists no users for this side.
    /// </summary>
    public required Label usernames;
    public required SceneObject winner;
    public required LegendMatchSummaryCard[] legends;

    Match? match;
    /// <summary>
    /// Goes back to false with each `Init` and becomes true when the loadout is shown.
    /// `MatchSummaryMenu` polls it to end its loading note.
    /// </summary>
    bool isLoaded;

    // `color` is "own" or "enemy".
    public static SceneObject Create(string color)
    {
        var ribbon = Signs.Ribbon(color, "", Place.Center(Width, RibbonHeight));
        var crown = Kit.Icon("crown", Place.Left(30, 12, 56, 56));
        ribbon.Add(crown);
        var legends = Several.Of(Legends, () => LegendMatchSummaryCard.Create(Place.Center(Width, LegendHeight), $"row-{color}"));
        return new("Team", Place.Center(Width, 0))
        {
            new Column { Spacing = Gap, Fit = Fit.Height },
            new MatchSummaryTeamPanel
            {
                usernames = ribbon.Label,
                winner = crown,
                legends = legends.Each<LegendMatchSummaryCard>(),
            },
            ribbon,
            legends,
        };
    }

    /// <summary>
    /// Each legend adds its card and the gap above it: three give 54 + 3 * 77 = 285, five give 54 +
    /// 5 * 77 = 439. It has to agree with the spacing of the column in `Create`.
    /// </summary>
    public static float HeightFor(Match match) => RibbonHeight + LegendsIn(match) * (Gap + LegendHeight);

    /// <summary>
    /// More than three means five cards, so 4 counts as a large match. If the level or its number
    /// is missing, the comparison is false and the match counts as small.
    /// </summary>
    static int LegendsIn(Match match) => match.Level?.NumLegends > LegendsOfSmallMatch ? Legends : LegendsOfSmallMatch;

    public bool IsLoaded() => isLoaded;

    public void Init(Match match, string? loadoutKey)
    {
        // Set before asking, because the answer is compared with it.
        this.match = match;
        isLoaded = false;
        winner.Active = loadoutKey == match.WinningLoadout;
        usernames.Text = string.Join(" | ", GetProfiles(match, loadoutKey)?.Select(player => player.Username) ?? []);
        Ask(match, loadoutKey);
    }

    void Ask(Match match, string? loadoutKey)
    {
        LoadoutApi.GetLoadout(
            loadoutKey,
            loadout =>
            {
                if (this.match == match && loadout != null) // not when it comes late, for the match shown before
                    Show(match, loadout);
            },
            (_, _) => After(SecondsBetweenTries, AskAgain)
        );

        // Retries end once the menu is closed or another match is shown, so an old request doesn't
        // go on in the background.
        void AskAgain()
        {
            if (this.match == match && MatchSummaryMenu.instance?.IsShowing() == true)
                Ask(match, loadoutKey);
        }
    }

    void Show(Match match, Loadout loadout)
    {
        isLoaded = true;
        // A small match shows only the first three, so this order decides which legends appear
        // there.
        string?[] inOrder = [loadout.Adc, loadout.Mid, loadout.Top, loadout.Sup, loadout.Jun];
        int count = LegendsIn(match);
        // Runs over all five cards, not just `count`, so that null clears the last two after a
        // larger match.
        for (int i = 0; i < Legends; i++)
            legends[i].Init(match, i < count ? inOrder[i] : null);
    }

    /// <summary>
    /// A key that isn't team A's is taken for team B's, without a check.
    /// </summary>
    static List<Profile>? GetProfiles(Match match, string? loadoutKey) =>
        loadoutKey == match.TeamALoadout ? match.TeamAUsers : match.TeamBUsers;
}
