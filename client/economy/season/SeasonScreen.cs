// The look of `SeasonMenu`: the season's banner with the player's progress, and below it the track.
static class SeasonScreen
{
    /// <summary>
    /// The banner and the track are stacked with a small gap, and the page's height below is their
    /// sum. LaneHeadWidth is kept free at the left of the track for the signs of the two rows.
    /// </summary>
    const float Width = 1240,
        BannerHeight = 222,
        TrackHeight = 392,
        LaneHeadWidth = 96;

    // The backdrop is rasterised ahead of time, but after the town's own pictures.
    const int BackdropPriority = 9;

    /// <summary>
    /// Builds the parts with empty texts and hands those that change to a SeasonMenu, which is
    /// placed on the same element as the page. The labels and the bar of the progress line are
    /// shared with it in this way.
    /// </summary>
    public static SceneObject Create()
    {
        var progress = new SeasonProgressLine(Place.Top(0, 36, 340, 48));
        var points = Texts.Name("", Place.Top(0, 86, 340, 22), TextAlign.Center, size: 15);
        points.Label.IsRich = true;
        var days = Texts.Name("", Place.Center(0, 26), color: Palette.Gold, size: 20);
        SceneObject wayToPoints = Hint("Play matches to earn Battle Points."),
            next = Hint("The next season brings more rewards.");
        var running = new SceneObject("Running", Place.Fill()) { DaysLeft(days), progress.Element, points, wayToPoints };
        var complete = new SceneObject("Complete", Place.Fill()) { SeasonCompleteNote.Create(Place.Top(0, Space.Medium, 340, 100)), next };
        // The menu is looked up when the button is pressed. It can't be passed in here, because it
        // takes this button as one of its own parts and is made after it.
        var claim = Buttons.Main("CLAIM", Place.Bottom(0, 12, 336, 66), () => SeasonMenu.instance!.ClaimAllRewards(), "gift");
        // The two parts fill the same space in the banner, so none of this shows before the
        // season's state is known and one of them is activated.
        running.Active = complete.Active = claim.Active = false;

        // Starts to the right of the lanes' heads, so the cards scroll beside the signs and don't
        // cover them.
        var track = Lists.Strip(Place.Fill(LaneHeadWidth, 0, Space.Tiny, 0), 0);
        track.FindBelow<Row>()!.Align = new(0, 1);
        // The bar gets a strip 12 high at the bottom of the track: 392, less 378 above it and 2
        // below.
        track.Add(Lists.BarBelow(Place.Fill(Space.Small, TrackHeight - 14, Space.Small, 2)));
        var menu = new SeasonMenu
        {
            shouldLocalizeTitle = false,
            shouldLocalizeSubTitle = false,
            level = progress.Level,
            levelNext = progress.LevelNext,
            bar = progress.Bar,
            exp = points.Label,
            daysRemaining = days.Label,
            claimButton = claim.Button,
            hints = [wayToPoints, next],
            scrollRect = track.Find<ScrollView>()!,
            track = new(track, SeasonLevelCard.Create),
            seasonCompletePanel = complete,
            seasonInProgressPanel = running,
            messageParent = SeasonClaimMessage.Create(() => SeasonMenu.instance!.TurnOffMessage()),
        };
        // A message points at one card. Scrolling would move that card away from under it, so any
        // scroll closes the message. Set after the menu is made, because the action needs it.
        menu.scrollRect.Changed = _ => menu.TurnOffMessage();

        // The lanes come before the track because they are its background. The messages come last
        // and have no height of their own, so they take no room from the cards.
        var lanes = new SceneObject("Track", Place.Center(Width, TrackHeight))
        {
            Lane(0, "MEMBER", Palette.Gold, MemberBadge()),
            Lane(1, "FREE", Palette.Second, Kit.Icon("battle-points", Place.Center(0, 16, 56, 56))),
            track,
            new SceneObject("Messages", Place.Top(0, 0, Width, 0)) { menu.messageParent },
        };
        var page = Stacks.Column(
            "Page",
            Place.Center(Width, BannerHeight + Space.Small + TrackHeight),
            Space.Small,
            Banner(running, complete, claim),
            lanes
        );
        return Frame(new("Season track", Place.Fill()) { menu, page });
    }

    static SceneObject Hint(string words) => Texts.Body(words, Place.Bottom(0, 22, 310, 48), TextAlign.Center, Palette.Second);

    // The header has the season's name on two lines.
    static SceneObject Frame(SceneObject menu)
    {
        const float drawnForHeight = 1080;
        var backdrop = Pictures.Get("art/stage/back-season.svg");
        // The drawing is meant for a screen 1080 high, so a screen of 2160 asks for it at scale 2.
        backdrop.DrawAhead(Host.Current.ScreenSize.Y / drawnForHeight, BackdropPriority);
        var element = Frames.Screen("Season track", menu).WithBackdrop(Backdrop.Create(Backdrop.Layer(backdrop)));
        element.WithSubtitleAbove(Palette.Gold);
        element.Add(Purse.Create(withBoxes: true));
        return element;
    }

    /// <summary>
    /// The parts passed in all go on one panel at the left of the banner, where the caller decides
    /// which of them is active.
    /// </summary>
    static SceneObject Banner(params SceneObject[] progress)
    {
        var picture = Pictures.Get("art/stage/season/banner.svg");
        // Prepared at the size it has on the screen: a picture 2480 wide is scaled by 1240 / 2480
        // = 0.5, times the interface's scale.
        picture.Prepare(Width / picture.Size.X * Interface.Scale, priority: 1);
        var banner = MatchPicture.Create(Place.Center(Width, BannerHeight), picture);
        banner.Add(new SceneObject("Progress", Place.Left(Space.Large, 0, 372, 192)) { Kit.Piece("panel-hud"), progress });
        return banner;
    }

    /// <summary>
    /// The label for the number is made by the caller, who also gives it to the menu. Both texts
    /// are as wide as their words, so the number stays close to the words whether it has one digit
    /// or two.
    /// </summary>
    static SceneObject DaysLeft(SceneObject days)
    {
        var words = Texts.Name("DAYS REMAINING", Place.Center(0, 26), color: Palette.Second, size: 15);
        days.Label.Fit = words.Label.Fit = Fit.Width;
        return Stacks.Row("Days", Place.Top(0, 8, 340, 28), Space.Small, Kit.Icon("clock", Place.Center(28, 28)), days, words);
    }

    // The background of one row of rewards, which scroll over it.
    static SceneObject Lane(int row, string term, Color color, SceneObject sign)
    {
        // Row 0 starts right below the level's title, and row 1 one row and a small gap further
        // down. The measures come from the level card, so the lanes stay behind its rewards if its
        // rows change height.
        float top = SeasonLevelCard.TitleHeight + row * (SeasonLevelCard.RowHeight + Space.Small);
        var rim = new Image(Kit.PieceNamed("focus")) { Color = color.Fade(0.75f), CornerScale = 0.6f };
        return new(term, Place.Top(0, top, Width, SeasonLevelCard.RowHeight))
        {
            Kit.Piece("panel-hud"),
            new SceneObject("Rim", Place.Fill(5, 5, 5, 5)) { rim },
            new SceneObject("Head", Place.Left(Space.Tiny, 0, LaneHeadWidth - Space.Tiny, 0))
            {
                sign,
                Texts.Name(term, Place.Center(0, -38, LaneHeadWidth - Space.Medium, 20), TextAlign.Center, color, size: 14),
            },
        };
    }

    static SceneObject MemberBadge()
    {
        // The crest is made at 76 and handed to a link of 60, which is the size that counts in the
        // lane's head.
        var crest = new SceneObject("Crest", Place.Center(76, 76)) { new Image(BattlePassPanel.MemberBadge) };
        return LinkToMembership.Create(Place.Center(0, 16, 60, 60), crest);
    }
}
