using System.Globalization;

namespace Engine;

// Lists the elements that can be clicked right now, with their areas. Used by tests, and written to the file named by the environment
// variable UI_MAP for scripts that drive the real window.
static class ClickMap
{
    const float Seconds = 0.02f;

    static readonly string? path = Environment.GetEnvironmentVariable("UI_MAP");
    static float writtenAt = float.NegativeInfinity;

    // Areas are pixels of the screen.
    public readonly record struct Entry(SceneObject Element, Box Area)
    {
        // The text of all its labels, in one line.
        public string Text => string.Join(' ', Element.FindAllBelow<Label>().SelectMany(l => l.Text.Split()));
    }

    public static List<Entry> Read()
    {
        var found = new List<Entry>();
        var screen = new Box(Vector2.Zero, Host.Current.ScreenSize);
        foreach (var canvas in Interface.Canvases)
        foreach (var (shape, whole) in canvas.TouchAreas())
        {
            var area = Box.Common(whole, screen);
            if (area is { Width: > 0, Height: > 0 } && TargetOf(shape) is { } target && !found.Exists(e => e.Element == target))
                if (TargetOf(Interface.Hit(area.Center)) == target) // and nothing covers it
                    found.Add(new(target, area));
        }
        return found;
    }

    // The element that would handle a click on `hit`.
    static SceneObject? TargetOf(SceneObject? hit)
    {
        var taking = PointerEvents.FirstTakingInput(hit);
        var target = PointerEvents.Nearest<IClickable>(taking) ?? PointerEvents.Nearest<IPressable>(taking);
        return target?.Find<Widget>() is { IsUsable: false } ? null : target;
    }

    // Prefers an exact match of name or text, then a partial one.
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

    // Finds the element itself or a clickable descendant.
    public static Entry? Find(SceneObject element)
    {
        var all = Read();
        int at = all.FindIndex(e => PointerEvents.IsWithin(e.Element, element));
        return at < 0 ? null : all[at];
    }

    // For the message of a wait in vain.
    public static string Describe() => $"The scene {Scenes.Current} shows {string.Join(", ", Read().Select(NameAndText))}";

    static string NameAndText(Entry entry) => entry.Text == "" ? entry.Element.Name : $"{entry.Element.Name} \"{entry.Text}\"";

    public static void Write()
    {
        if (path == null || Time.Real < writtenAt + Seconds && Time.Real >= writtenAt)
            return;
        writtenAt = Time.Real;
        string temporary = path + ".new";
        try
        {
            File.WriteAllLines(temporary, [$"{Time.Frame} {Http.UnderWay} {Scenes.Current}", .. Read().Select(LineOf)]);
            File.Move(temporary, path, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.WarnOnce($"UI_MAP cannot be written: {error.Message}");
        }
    }

    // Area, name, text and path. The file counts from the upper left corner.
    static string LineOf(Entry entry)
    {
        var area = entry.Area;
        float top = Host.Current.ScreenSize.Y - area.Top;
        return string.Create(
            CultureInfo.InvariantCulture,
            $"{area.Left:0} {top:0} {area.Width:0} {area.Height:0}\t{entry.Element.Name}\t{entry.Text}\t{PathOf(entry.Element)}"
        );
    }

    // The names from the root on. What is no part of the interface begins with "World".
    static string PathOf(SceneObject element)
    {
        string path = element.Name;
        for (var at = element.Parent; at != null; at = at.Parent)
            path = $"{at.Name}/{path}";
        return Canvas.Of(element)!.Kind == CanvasKind.Screen ? path : $"World/{path}";
    }
}
