using Quorvale.Desktop;

namespace Tests;

// Presses everything that can be pressed, each thing once in every screen, and goes back where nothing is left. It knows no screen, so a
// new one is visited too.
sealed class DoorWalk(GameWindow game)
{
    // Of things that are alike, so many are pressed.
    const int Enough = 2,
        MostPresses = 1000;

    // Wherever they stand, they are alike.
    static readonly string[] kinds = ["/Purse/", "/Legends/Legend/", "/UnitSelectCanvas"];

    // A screen on the way to the present one, and what opened it in the screen before.
    sealed record Screen(string Name, string? Door)
    {
        // Whether anything was left to press there when it was last seen.
        public bool IsUnfinished { get; set; }
    }

    readonly List<Screen> way = [];
    readonly HashSet<string> pressed = [],
        leftByKey = [];
    readonly Dictionary<string, int> pressedOfKind = [];
    string lastDone = "the start";
    int linesRead;

    // What went wrong, each with the way there.
    public List<string> Troubles { get; } = [];

    // Begins in the present screen and ends there. `except` names what has an occasion of its own.
    public void VisitAll(params string[] except)
    {
        way.Clear();
        var view = game.AwaitRest();
        Enter(view, door: null);
        for (int presses = 0; ; presses++)
        {
            var choices = Choices(view).Where(choice => IsNew(choice) && !except.Any(choice.Thing.IsNamed)).ToList();
            way[^1].IsUnfinished = choices.Count > 1;
            if (choices is [] && way.Count == 1)
                return;
            if (presses == MostPresses)
                throw new InvalidOperationException($"The walk finds no end. It is at {Place}");
            string? door = choices is [var next, ..] ? Press(next) : null;
            if (door == null)
                GoBack(view);
            view = game.AwaitRest();
            Enter(view, door);
            ReadLog();
            Console.WriteLine($"{DateTime.Now:mm:ss.f} {lastDone} -> {ScreenOf(view)}"); // TRACE
        }
    }

    // Adds the log's new warnings and errors to the troubles.
    public void ReadLog()
    {
        string[] lines = game.Lines;
        foreach (string line in lines.Skip(linesRead))
            if (line.StartsWith("Warning: ") || line.StartsWith("Error: "))
                if (!line.Contains("no sound device")) // which is the machine's trouble
                    Tell(line);
        linesRead = lines.Length;
    }

    public void Tell(string trouble) => Troubles.Add($"{trouble}\n  after {lastDone}");

    string Place => string.Join(" > ", way.Select(screen => screen.Name));

    // The one in front.
    static string ScreenOf(GameView view)
    {
        if (view.Things is not [.., var front])
            return view.Scene;
        string[] path = front.Path.Split('/');
        return path[0] == "TownUI" ? string.Join('/', path[1..3]) : path[0];
    }

    void Enter(GameView view, string? door)
    {
        string name = ScreenOf(view);
        int at = way.FindLastIndex(screen => screen.Name == name);
        if (at < 0)
            way.Add(new(name, door));
        // Screens in which something is left will be opened once more.
        for (bool isUnfinished = false; at >= 0 && way.Count > at + 1; way.RemoveAt(way.Count - 1))
            if ((isUnfinished |= way[^1].IsUnfinished) && way[^1].Door is { } again)
                pressed.Remove(again);
    }

    static IEnumerable<(GameView.Thing Thing, string Key)> Choices(GameView view)
    {
        string screen = ScreenOf(view);
        return view
            .Things.GroupBy(thing => thing.Path)
            .SelectMany(same => same.Select((thing, i) => (thing, $"{screen}: {thing.Path} {i}")));
    }

    bool IsNew((GameView.Thing Thing, string Key) choice) =>
        !pressed.Contains(choice.Key) && !IsWayOut(choice.Thing) && pressedOfKind.GetValueOrDefault(KindOf(choice.Thing)) < Enough;

    // Rows of a list are alike, and so are things with the same path.
    static string KindOf(GameView.Thing thing)
    {
        string parent = thing.Path[..thing.Path.LastIndexOf('/')];
        return Array.Find(kinds, thing.Path.Contains) ?? (parent.EndsWith("/List/Content") ? parent : thing.Path);
    }

    static bool IsWayOut(GameView.Thing thing) => thing.Name is "close" or "back" or "LEAVE";

    string Press((GameView.Thing Thing, string Key) choice)
    {
        var (thing, key) = choice;
        lastDone = $"pressing {thing.Path} \"{thing.Text}\" in {Place}";
        pressed.Add(key);
        pressedOfKind[KindOf(thing)] = pressedOfKind.GetValueOrDefault(KindOf(thing)) + 1;
        game.Press(thing);
        return key;
    }

    // The first time with the Escape key, then with the screen's own button. Whoever is in a lobby must leave it.
    void GoBack(GameView view)
    {
        string screen = way[^1].Name;
        var button = view.Things.LastOrDefault(IsWayOut);
        bool isKey = button == null || button.Name != "LEAVE" && leftByKey.Add(screen);
        lastDone = $"leaving {Place} by {(isKey ? "Escape" : button!.Path)}";
        if (!isKey)
            game.Press(button!);
        else
            game.Key("Escape");
        if (isKey && ScreenOf(game.AwaitRest()) == screen)
            game.Key("Escape"); // the first one only left a text field
        string now = ScreenOf(game.AwaitRest());
        if (way.SkipLast(1).Any(before => before.Name == now))
            return;
        Tell($"There is no way back from {screen}: it leads to {now}");
        throw new InvalidOperationException();
    }
}
