using System.Text.RegularExpressions;
using Quorvale.Desktop;

namespace Tests;

// Presses everything that can be pressed, each thing once in every screen, and goes back where nothing is left. It knows no screen, so a
// new one is visited too.
sealed partial class DoorWalk(GameWindow game)
{
    // Of things that are alike, so many are pressed, or one if it opens a screen.
    const int Enough = 2,
        MostSteps = 1000;

    // Whoever has chosen a legend's spell goes on to the legend.
    const string LeadsOn = "Menus/Legend spell";

    // Things below one of these count as alike in every screen.
    static readonly string[] kinds = ["/Purse/", "/Legends/Legend/", "/UnitSelectCanvas"];

    // Of things with the same path in one screen, `Number` tells which.
    sealed record Choice(GameView.Thing Thing, string Screen, int Number)
    {
        public string Key => $"{Screen}: {Thing.Path} {Number}";

        // What stands in the rows of a list or on a shelf is alike.
        public string Kind => Array.Find(kinds, Thing.Path.Contains) ?? Row().Replace(Thing.Path, "$1");

        // Ways out are not chosen but taken when nothing is left. A lobby must be left, or one stays in it.
        public bool IsWayOut => IsNamed("close", "back", "LEAVE");

        // A tab replaces the page, so it is pressed after everything else on the page.
        public bool IsTab => Thing.Path.Contains("/Tabs/");

        public bool IsNamed(params string[] names) => names.Any(Thing.IsNamed);
    }

    // There may be no loudspeaker, and on a busy machine the server may answer late.
    static readonly string[] troublesOfMachine = ["no sound device", "Timed Out"];

    // A screen on the way to the present one, and what opened it in the screen before.
    sealed record Screen(string Name, Choice? Door)
    {
        // Whether anything was left to press when it was last seen.
        public bool IsUnfinished { get; set; }
    }

    readonly List<Screen> way = [];
    readonly HashSet<string> pressed = [],
        leftByKey = [];
    readonly Dictionary<string, int> pressedOfKind = [];
    string lastStep = "the start";
    int linesRead;

    // The screen at the first trouble.
    public static string Picture => Path.Combine(AppContext.BaseDirectory, "walk.png");

    // What went wrong, each with the step that it followed.
    public List<string> Troubles { get; } = [];

    // Begins in the present screen and ends there. `except` names what has an occasion of its own.
    public void VisitAll(params string[] except)
    {
        way.Clear();
        var view = AwaitRest();
        Enter(ScreenOf(view), door: null);
        for (int steps = 0; steps < MostSteps; steps++)
        {
            var choices = Choices(view);
            var left = choices.FindAll(choice => IsNew(choice) && !choice.IsNamed(except)).OrderBy(choice => choice.IsTab).ToList();
            way[^1].IsUnfinished = left.Count > 1;
            if (left is [var door, ..])
                view = Press(door);
            else if (way.Count > 1)
                view = GoBack(choices.FindLast(choice => choice.IsWayOut));
            else
                return;
            Enter(ScreenOf(view), left.FirstOrDefault());
            ReadLog();
        }
        throw new InvalidOperationException($"The walk finds no end and is at {Place}");
    }

    // Adds the log's new warnings and errors to the troubles.
    public void ReadLog()
    {
        string[] lines = game.Lines;
        foreach (string line in lines.Skip(linesRead))
            if ((line.StartsWith("Warning: ") || line.StartsWith("Error: ")) && !troublesOfMachine.Any(line.Contains))
                Tell(line);
        linesRead = lines.Length;
    }

    public void Tell(string trouble)
    {
        if (Troubles.Count == 0)
            game.SavePicture(Picture);
        Troubles.Add($"{trouble}\n    after {lastStep}");
    }

    string Place => string.Join(" > ", way.Select(screen => screen.Name));

    // The name of the one in front.
    static string ScreenOf(GameView view)
    {
        if (view.Things is not [.., var front])
            return view.Scene;
        string[] path = front.Path.Split('/');
        int window = Array.IndexOf(path, "Window");
        return path[0] == "TownUI" ? string.Join('/', path[1..3]) : string.Join('/', path[..Math.Max(1, window)]);
    }

    static List<Choice> Choices(GameView view)
    {
        string screen = ScreenOf(view);
        return [.. view.Things.GroupBy(thing => thing.Path).SelectMany(same => same.Select((thing, i) => new Choice(thing, screen, i)))];
    }

    bool IsNew(Choice choice) => !choice.IsWayOut && !pressed.Contains(choice.Key) && pressedOfKind.GetValueOrDefault(choice.Kind) < Enough;

    // Closes the screens that lay over this one. Those in which something is left will be opened once more.
    void Enter(string name, Choice? door)
    {
        int at = way.FindLastIndex(screen => screen.Name == name);
        if (at < 0)
            way.Add(new(name, door));
        for (bool isUnfinished = false; at >= 0 && way.Count > at + 1; way.RemoveAt(way.Count - 1))
        {
            isUnfinished |= way[^1].IsUnfinished;
            if (!isUnfinished || way[^1].Door is not { } again)
                continue;
            pressed.Remove(again.Key);
            pressedOfKind.Remove(again.Kind);
        }
    }

    // Declines the invitations of other players, which can come at any time and cover every screen.
    GameView AwaitRest()
    {
        var view = game.AwaitRest();
        for (; view.Things.LastOrDefault(thing => thing.IsNamed("Invitation/DECLINE")) is { } refusal; view = game.AwaitRest())
            game.Press(refusal);
        return view;
    }

    GameView Press(Choice choice)
    {
        lastStep = $"pressing {choice.Thing.Path} \"{choice.Thing.Text}\" in {Place}";
        pressed.Add(choice.Key);
        game.Press(choice.Thing);
        var view = AwaitRest();
        bool isDoor = ScreenOf(view) != choice.Screen;
        pressedOfKind[choice.Kind] = isDoor ? Enough : pressedOfKind.GetValueOrDefault(choice.Kind) + 1;
        return view;
    }

    // The first time with the Escape key, then with the screen's own button.
    GameView GoBack(Choice? button)
    {
        string screen = way[^1].Name;
        bool isKey = button == null || !button.IsNamed("LEAVE") && leftByKey.Add(screen);
        lastStep = $"leaving {Place} by {(isKey ? "Escape" : button!.Thing.Path)}";
        if (isKey)
            game.Key("Escape");
        else
            game.Press(button!.Thing);
        var view = AwaitRest();
        if (isKey && ScreenOf(view) == screen) // it only left a text field
        {
            game.Key("Escape");
            view = AwaitRest();
        }
        string now = ScreenOf(view);
        if (way.SkipLast(1).All(before => before.Name != now) && (now == screen || screen != LeadsOn))
            throw new InvalidOperationException($"There is no way back from {screen}, only to {now}");
        return view;
    }

    [GeneratedRegex("(/List/Content|/Shelf|/All Items)/[^/]+")]
    private static partial Regex Row();
}
