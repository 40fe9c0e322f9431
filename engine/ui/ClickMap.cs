using System.Globalization;

namespace Engine;

/// What can be clicked just now, and where: for tests and, in the file that the environment variable UI_MAP names, for whoever
/// drives the real window.
static class ClickMap
{
    const float Seconds = 0.2f;

    static readonly string? path = Environment.GetEnvironmentVariable("UI_MAP");
    static float writtenAt = float.NegativeInfinity;

    /// Areas are pixels of the screen.
    public readonly record struct Entry(SceneObject Element, Box Area)
    {
        /// All that stands on it, in one line.
        public string Text => string.Join(' ', Element.FindAllBelow<Label>().Select(l => l.Text.ReplaceLineEndings(" ").Replace('\t', ' ')));
    }

    public static List<Entry> Read()
    {
        var found = new List<Entry>();
        foreach (var canvas in Interface.Canvases)
            foreach (var (shape, area) in canvas.TouchAreas())
                if (TargetOf(shape) is { } target && TargetOf(Interface.Hit(area.Center)) == target && !found.Exists(e => e.Element == target))
                    found.Add(new(target, area));
        return found;
    }

    /// What reacts to a click there.
    static SceneObject? TargetOf(SceneObject? hit)
    {
        var taking = Pointing.Taking(hit);
        var target = Pointing.Nearest<IClickable>(taking) ?? Pointing.Nearest<IPressable>(taking);
        return target?.Find<Widget>() is { IsInteractable: false } ? null : target;
    }

    /// The one with this name or text, else one whose name or text holds it.
    public static Entry? Find(string wanted)
    {
        var all = Read();
        bool Is(string text) => text.Equals(wanted, StringComparison.OrdinalIgnoreCase);
        bool Holds(string text) => text.Contains(wanted, StringComparison.OrdinalIgnoreCase);
        int at = all.FindLastIndex(e => Is(e.Element.Name) || Is(e.Text));
        if (at < 0)
            at = all.FindIndex(e => Holds(e.Element.Name) || Holds(e.Text));
        return at < 0 ? null : all[at];
    }

    internal static void Write()
    {
        if (path == null || Time.Real < writtenAt + Seconds && Time.Real >= writtenAt)
            return;
        writtenAt = Time.Real;
        float height = Host.Current.ScreenSize.Y;
        string half = path + ".new";
        File.WriteAllLines(
            half,
            Read()
                .Select(e =>
                    string.Create(
                        CultureInfo.InvariantCulture,
                        $"{e.Area.Left:0} {height - e.Area.Top:0} {e.Area.Width:0} {e.Area.Height:0}\t{e.Element.Name}\t{e.Text}"
                    )
                )
        );
        File.Move(half, path, overwrite: true);
    }
}
