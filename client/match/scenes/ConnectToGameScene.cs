/// On the way into a match: both teams, the level, and how far the loading is. All of it stays over the match until that begins.
static class ConnectToGameScene
{
    const string Levels = "art/stage/levels/";

    public static IEnumerable<SceneObject> Create()
    {
        yield return new SceneObject("Game Server") { new SFSManager() };
        yield return new SceneObject("Camera") { new Camera { Background = Palette.Night } };

        var own = Team("own", isRight: false);
        var enemy = Team("enemy", isRight: true);
        var bar = ProgressBar.Create("gold", Place.Bottom(0, 44, 420, 22));
        yield return new SceneObject("Loading")
        {
            new Canvas { Order = 100 },
            new ConnectToGameOverlay(),
            Backdrop.Create(Backdrop.Layer(Pictures.Get("art/stage/back-loading.svg"))),
            own,
            enemy,
            LevelPicture(Place.Bottom(0, 84, 256, 144)),
            bar,
        };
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

    public static IEnumerable<Task> Prepare() => [Pictures.Get("art/stage/back-loading.svg").Prepare(Interface.Scale)];

    /// Two rows of cards below the players' names.
    static SceneObject Team(string color, bool isRight)
    {
        SceneObject[] cards = [.. Enumerable.Range(0, 5).Select(_ => PreGameCard.Create(isRight))];
        var plate = Signs.Ribbon(color, "", Place.Top(0, 0, 360, 54));
        return new(isRight ? "Team B" : "Team A", Place.Center(isRight ? 380 : -380, 40, 440, 480))
        {
            new LoadoutPreGameDisplay
            {
                namePlate = plate,
                usernameText = plate.Label,
                cards = [.. cards.Select(card => card.Find<PreGameCard>()!)],
            },
            plate,
            new SceneObject("Legends", Place.Fill(0, 70, 0, 0))
            {
                new Column { Align = new(0.5f), Spacing = 12 },
                Row(cards[0], cards[1], cards[3]),
                Row(cards[2], cards[4]),
            },
        };
    }

    static SceneObject Row(params SceneObject[] cards)
    {
        var row = new SceneObject("Row", Place.Center(440, 0)) { new Row { Fit = Fit.Height, Align = new(0.5f), Spacing = 12 } };
        foreach (var card in cards)
            row.Add(card);
        return row;
    }

    static SceneObject LevelPicture(Place place)
    {
        var usual = new Group();
        var own = new SceneObject("Levels", Place.Fill()) { new LevelLoadingOverride { standardLoadingCanvasGroup = usual } };
        foreach (string path in Resources.List(Levels[..^1]))
            own.Add(new SceneObject(Path.GetFileNameWithoutExtension(path), Place.Fill()) { new Image(Pictures.Get(path)) });
        return new("Level", place)
        {
            new SceneObject("Usual", Place.Fill()) { usual, new Image(Pictures.Get(Levels + "practice.svg")) },
            own,
        };
    }
}
