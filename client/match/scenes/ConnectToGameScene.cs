// The match's loading screen: both teams, the level and a progress bar. It stays on top of the match until that starts.
static class ConnectToGameScene
{
    // In front of the match's own interface.
    public const int Order = 100;

    const string Levels = "art/stage/levels";

    /// <summary>
    /// An iterator: each object is built only when the caller asks for it, so nothing here runs
    /// before the result is enumerated.
    /// </summary>
    public static IEnumerable<SceneObject> Create()
    {
        yield return new SceneObject("Game Server") { new SFSManager() };
        yield return new SceneObject("Sounds") { new SoundManager() };
        yield return new SceneObject("Camera") { new Camera { Background = Palette.Night } };
        // Its canvas has order 99, just behind the loading canvas at 100, so the backdrop covers
        // these colours once it is drawn.
        yield return new SceneObject("Colours")
        {
            new Canvas { Order = Order - 1 },
            Half("#1F4E9C", 0),
            Half("#9C2F45", 0.5f),
        };

        // The teams are kept in variables because they are needed twice: as parts of the loading
        // object and, further down, as the places where the controller's displays are found.
        var own = Team("own", isRight: false);
        var enemy = Team("enemy", isRight: true);
        var all = new Group();
        var bar = ProgressBar.Create("gold", Place.Bottom(0, 42, 420, 22));
        // The runner becomes a child of the filling itself, so it moves along with the filling's
        // edge. The path must match the names inside the bar's object, or this line throws.
        bar.FindChild("Inside/Bar")!.Add(Runner());
        var tip = Texts.OverWorld("", Place.Bottom(0, 10, 900, 24), 17);
        tip.Label.IsRich = true;
        tip.Add(new LoadingTips { tip = tip.Label });
        yield return new SceneObject("Loading")
        {
            new Canvas { Order = Order },
            all,
            new ConnectToGameOverlay { group = all },
            Backdrop.Create(Backdrop.Layer(Pictures.Get("art/stage/back-loading.svg"))),
            own,
            enemy,
            LevelPicture(Place.Bottom(0, 76, 220, 126)),
            bar,
            tip,
        };
        // Comes last, since it takes its components from the teams and the bar built above.
        yield return new SceneObject("Controller")
        {
            new ConnectToGameController
            {
                teamALoadoutDisplay = own.Find<LoadoutPreGameDisplay>()!,
                teamBLoadoutDisplay = enemy.Find<LoadoutPreGameDisplay>()!,
                loadingBar = bar.Find<ProgressBar>()!,
            },
        };
    }

    // A rabbit that runs ahead of the loading bar's filling.
    static SceneObject Runner()
    {
        Picture[] steps = [EffectArt.PictureOf("rabbit-1"), EffectArt.PictureOf("rabbit-2")];
        // Both anchors have X = 1, which ties the rabbit to the right edge of the filling. The
        // pivot in the middle of its bottom side puts its feet there, 13 above the filling's lower
        // edge.
        var place = new Place
        {
            AnchorMin = Vector2.UnitX,
            AnchorMax = Vector2.One,
            Pivot = new(0.5f, 0),
            Offset = new(0, 13),
            Size = new(34, 0),
        };
        return new("Runner", place)
        {
            new Image(steps[0]) { KeepsAspect = true },
            new UIFrameAnimation { frames = steps, frameRate = 8 },
            new SetHeight { height = 32 }, // however high the bar is
        };
    }

    // Plain colours that stand in for the backdrop, which takes a moment to render the first time.
    static SceneObject Half(Color color, float left) =>
        new("Half", new() { AnchorMin = new(left, 0), AnchorMax = new(left + 0.5f, 1) }) { new Image { Color = color } };

    // Two rows of cards below the players' names.
    static SceneObject Team(string color, bool isRight)
    {
        // The same five cards go to the display and into the rows below, so their number must
        // cover the indexes used there, 0 to 4.
        var cards = Several.Of(5, () => ChampionAvatarCard.Create(Place.Center(132, 172), 1.15f));
        foreach (var card in cards.Each<ChampionAvatarCard>())
        {
            // Here the cards are only to be looked at.
            card.actionButton.IsInteractable = false;
            card.selectionText!.Owner.Place = Place.Top(0, -22, 132, 22); // it has no badge here, so it stands clear of the frame
        }
        var plate = Signs.Ribbon(color, "", Place.Top(0, 54, 360, 54));
        plate.Place!.Pivot = new(0.5f, 0); // it grows upwards
        // The sign puts the badge on the outer side of its team: 380 + 206 = 586 to the right of
        // the middle, or as far to the left.
        var badge = BattlePassPanel.Create(Place.Top(isRight ? 206 : -206, -4, 52, 52));
        return new(isRight ? "Team B" : "Team A", Place.Center(isRight ? 380 : -380, 40, 440, 480))
        {
            new LoadoutPreGameDisplay
            {
                matchSide = isRight ? LoadoutPreGameDisplay.MatchSide.Right : LoadoutPreGameDisplay.MatchSide.Left,
                namePlate = plate,
                usernameText = plate.Label,
                battlePassPanel = badge.Find<BattlePassPanel>()!,
                cards = cards.Each<ChampionAvatarCard>(),
            },
            plate,
            badge,
            new SceneObject("Legends", Place.Fill(0, 70, 0, 0))
            {
                new Column { Align = new(0.5f), Spacing = Space.Wide },
                Row(cards[0], cards[1]),
                Row(cards[2], cards[3], cards[4]),
            },
        };
    }

    /// <summary>
    /// The longer row has three cards of 132 and two gaps of 20, which take 436 of the 440 units.
    /// The height is given as 0 and left to `Fit.Height`.
    /// </summary>
    static SceneObject Row(params SceneObject[] cards) =>
        new("Row", Place.Center(440, 0))
        {
            new Row
            {
                Fit = Fit.Height,
                Align = new(0.5f),
                Spacing = 20,
            },
            cards,
        };

    /// <summary>
    /// Lays the pictures of single levels over one for the match's mode. The group is made first
    /// because two objects need the same one: it sits on the mode's picture, and
    /// LevelLoadingOverride refers to it.
    /// </summary>
    static SceneObject LevelPicture(Place place)
    {
        var usual = new Group();
        var own = new SceneObject("Levels", Place.Fill()) { new LevelLoadingOverride { standardLoadingCanvasGroup = usual } };
        // A picture added to the folder needs no code here. Its file name without the extension
        // becomes the object's name, so "x.svg" gives an object "x".
        foreach (string path in Resources.List(Levels))
            own.Add(Picture(Path.GetFileNameWithoutExtension(path), Pictures.Get(path)));
        var any = Picture("Any", ModeLooks.PictureOf(Game.match));
        any.Add(usual);
        return new("Level", place) { Kit.Piece("panel"), any, own };
    }

    /// <summary>
    /// The inset of 6 on all sides leaves the panel's rim visible.
    /// </summary>
    static SceneObject Picture(string name, Picture picture) => new(name, Place.Fill(6, 6, 6, 6)) { new Image(picture) };
}
