using System.Globalization;

namespace Quorvale.Desktop;

// What the program in a `GameWindow` lets the player press, as its click map lists it from back to front.
// `Requests` counts those that the server has still to answer.
sealed record GameView(long Frame, int Requests, string Scene, IReadOnlyList<GameView.Thing> Things)
{
    const int EndOfBar = 8;

    // The path names the element and all that it lies in, from the root on. The area counts from the upper left corner.
    public sealed record Thing(string Path, string Text, int Left, int Top, int Width, int Height)
    {
        public string Name => Path[(Path.LastIndexOf('/') + 1)..];
        public bool IsOfWorld => Path.StartsWith("World/", StringComparison.Ordinal);

        public bool IsNamed(string end) => $"/{Path}".EndsWith($"/{end}", StringComparison.OrdinalIgnoreCase);

        // Where it is pressed: in the middle, but a scroll bar at its end, to show what is out of sight.
        public int X => IsScrollBar && Width > Height ? Left + Width - EndOfBar : Left + Width / 2;
        public int Y => IsScrollBar && Height > Width ? Top + Height - EndOfBar : Top + Height / 2;

        bool IsScrollBar => Name == "Scroll bar";
    }

    // An exact match of name or text, then a partial one. Parents' names may stand before the name, as in "Party/PLAY".
    public Thing? Find(string wanted)
    {
        bool Is(Thing thing) => thing.IsNamed(wanted) || thing.Text.Equals(wanted, StringComparison.OrdinalIgnoreCase);
        bool Holds(string text) => text.Contains(wanted, StringComparison.OrdinalIgnoreCase);
        return Things.LastOrDefault(Is) ?? Things.FirstOrDefault(t => Holds(t.Name) || Holds(t.Text));
    }

    // False during a change from one screen to the next.
    public bool HasInterface => Interface.Any();

    IEnumerable<Thing> Interface => Things.Where(thing => !thing.IsOfWorld);

    // Whether the same things of the interface lie in the same places. Those of the world may move.
    public bool LooksLike(GameView other) =>
        Interface
            .Select(thing => (thing.Path, thing.X, thing.Y))
            .SequenceEqual(other.Interface.Select(thing => (thing.Path, thing.X, thing.Y)));

    // Null as long as there is none.
    public static GameView? Read(string map)
    {
        if (!File.Exists(map))
            return null;
        string[] lines = File.ReadAllLines(map);
        string[] head = lines[0].Split(' ');
        return new(
            long.Parse(head[0], CultureInfo.InvariantCulture),
            int.Parse(head[1], CultureInfo.InvariantCulture),
            head[2],
            [.. lines.Skip(1).Select(ReadThing)]
        );
    }

    static Thing ReadThing(string line)
    {
        string[] parts = line.Split('\t');
        int[] area = [.. parts[0].Split(' ').Select(number => int.Parse(number, CultureInfo.InvariantCulture))];
        return new(parts[3], parts[2], area[0], area[1], area[2], area[3]);
    }
}
