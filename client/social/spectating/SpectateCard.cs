// A running match with its two sides.
sealed class SpectateCard : Component
{
    /// <summary>
    /// SpectateScreen takes its grid cells and its own width from these, so a change here resizes
    /// the whole screen. Create also places the right plate and the picture by them.
    /// </summary>
    public const float Width = 608,
        Height = 252;

    /// <summary>
    /// Two plates and their margins of 14 have to fit into Width: the left one covers 14 to 266 and
    /// the right one 342 to 594, which leaves a gap of 76.
    /// </summary>
    const float SideWidth = 252,
        SideHeight = 68,
        BandHeight = 66;

    public required Label gameType,
        teamA,
        teamB,
        ratingA,
        ratingB,
        gameTime,
        specatorCount;
    public required BattlePassPanel teamABattlePassPanel,
        teamBBattlePassPanel;
    public required SceneObject rankedSign,
        spectatePanel;
    public required Button spectate;

    /// <summary>
    /// Step subtracts this from Time.Utc, so it has to be in UTC.
    /// </summary>
    DateTime dateStarted;
    /// <summary>
    /// The whole second that gameTime shows, or -1 to make the next Step write it again.
    /// </summary>
    int secondsShown;

    /// <summary>
    /// Builds the objects first, because the component takes their labels, badges and button as
    /// required members. The texts about the match stay empty until Show fills them.
    /// </summary>
    public static SceneObject Create()
    {
        Side a = new("row-own", 14),
            b = new("row-enemy", Width - SideWidth - 14);
        var picture = LevelPictures.Versus;
        picture.PrepareFor(Width, priority: 1);
        var view = MatchPicture.Create(Place.Fill(), picture, kept: new(0.5f, 0));
        // The band is 66 high and the plates start at 66 + 6 = 72 from the bottom, so they stand
        // just above it.
        view.Children[0]
            .Add(new SceneObject("Band", Place.Bottom(0, 0, Width, BandHeight)) { new Image { Color = Palette.Night.Fade(0.88f) } });
        var type = Texts.Name("", Place.Center(0, 24));
        type.Label.Fit = Fit.Width;
        var ranked = Kit.Icon("ranked", Place.Center(36, 36));
        var time = Texts.Name("", Place.BottomLeft(60, 24, 80, 28), size: 20);
        var count = Texts.Name("", Place.Fill(38, 0, 0, 0), size: 20);
        var spectators = new SceneObject("Spectators", Place.BottomLeft(150, 24, 90, 28))
        {
            Kit.Icon("spectate", Place.Left(0, 0, 30, 30)),
            count,
        };
        var watch = Buttons.Second("WATCH", Place.BottomRight(14, 12, 168, 52), icon: "spectate");
        return new("Match", Place.Center(Width, Height))
        {
            new SpectateCard
            {
                gameType = type.Label,
                rankedSign = ranked,
                teamA = a.Names,
                teamB = b.Names,
                ratingA = a.Rating,
                ratingB = b.Rating,
                teamABattlePassPanel = a.Membership,
                teamBBattlePassPanel = b.Membership,
                gameTime = time.Label,
                specatorCount = count.Label,
                spectatePanel = spectators,
                spectate = watch.Button,
            },
            view,
            a.Element,
            b.Element,
            Kit.Icon("clock", Place.BottomLeft(22, 23, 30, 30)),
            time,
            spectators,
            watch,
            TypeSign(ranked, type),
        };
    }

    // Sits on the card's upper edge, as wide as its words.
    static SceneObject TypeSign(params SceneObject[] parts) =>
        new("Type", Place.Top(0, -6, 0, 36))
        {
            Kit.Piece("name-tag"),
            new Row
            {
                Fit = Fit.Width,
                Padding = new(Space.Medium, 0),
                Spacing = Space.Small,
                Align = new(0.5f),
            },
            parts,
        };

    /// <summary>
    /// SpectateMenu calls this again with each new list, so it sets everything that depends on the
    /// match and leaves nothing from an earlier one. Only the clock's text is left to Step.
    /// </summary>
    public void Show(Match match)
    {
        // The flag can be null, which counts as not ranked.
        bool isRanked = match.IsRanked == true;
        gameType.Text = Localization.Localize(Match.GetMatchType(match));
        gameType.Color = isRanked ? Palette.Gold : Palette.White;
        rankedSign.Active = isRanked;
        teamA.Text = Match.GetTeamAUsers(match);
        teamB.Text = Match.GetTeamBUsers(match);
        // MathF.Round takes halves to the even number: 1500.5 shows as 1500, and 1501.5 as 1502.
        ratingA.Text = $"{(int)MathF.Round(Match.GetTeamARating(match))}";
        ratingB.Text = $"{(int)MathF.Round(Match.GetTeamBRating(match))}";
        teamABattlePassPanel.SetProfile(Match.GetTeamAHighestMembershipStatus(match));
        teamBBattlePassPanel.SetProfile(Match.GetTeamBHighestMembershipStatus(match));
        // Replaced on each call, so that the button opens the match shown now and not the one
        // before it.
        spectate.Action = () => SpectateMenu.Spectate(match.Key);
        int spectators = match.NumSpectators ?? 0;
        // The eye and its number disappear together when the count is zero or missing.
        spectatePanel.Active = spectators >= 1;
        specatorCount.Text = $"{spectators}";
        // Without a readable start time the clock counts from this moment.
        dateStarted = TimeHelpers.Read(match.DateStarted) ?? Time.Utc;
        // Step never computes a negative number, so -1 differs from whatever comes next and the
        // new match's time is written even if its seconds equal the old ones.
        secondsShown = -1;
    }

    protected override void Step()
    {
        // A start time ahead of the local clock gives 0 instead of a negative time. The cast drops
        // fractions: 65.9 seconds count as 65.
        int seconds = Math.Max(0, (int)(Time.Utc - dateStarted).TotalSeconds);
        // Step runs far more often than the second changes, so the text is only formatted and set
        // when it differs.
        if (seconds == secondsShown)
            return;
        secondsShown = seconds;
        gameTime.Text = MatchPanel.FormatSeconds(seconds);
    }

    // One team's plate: its names, membership badge and rating.
    readonly struct Side
    {
        public readonly SceneObject Element;
        public readonly Label Names,
            Rating;
        public readonly BattlePassPanel Membership;

        /// <summary>
        /// `piece` names the plate's background, and `x` is its distance from the card's left edge.
        /// </summary>
        public Side(string piece, float x)
        {
            var names = Texts.Written(Place.Fill(Space.Medium, 6, Space.Medium, 34), TextAlign.Center, size: 20);
            var rating = Texts.Name("", Place.Center(0, 26), color: Palette.Gold, size: 18);
            rating.Label.Fit = Fit.Width;
            var membership = BattlePassPanel.Create(Place.Center(30, 30));
            Names = names.Label;
            Rating = rating.Label;
            // Relies on BattlePassPanel.Create putting the component where Find reaches it; Show
            // uses it without a null check.
            Membership = membership.Find<BattlePassPanel>()!;
            Element = new("Side", Place.BottomLeft(x, BandHeight + 6, SideWidth, SideHeight))
            {
                Kit.Piece(piece),
                names,
                Stacks.Row(
                    "Standing",
                    Place.Bottom(0, 6, SideWidth, 30),
                    Space.Small,
                    membership,
                    Kit.Icon("trophy", Place.Center(26, 26)),
                    rating
                ),
            };
        }
    }
}
