// Shows developers the game server's latest debug messages.
public sealed class DebugServerTextStream : Component
{
    public required Label text;

    public int NUM_ENTRIES = 15;

    /// <summary>
    /// Oldest first, so the newest message ends up in the bottom line.
    /// </summary>
    readonly Queue<string> entries = [];

    public static SceneObject Create(Place place)
    {
        var lines = Texts.OverWorld("", place, 12, TextAlign.Right);
        lines.Label.MinSize = null; // it has several lines
        lines.Label.VerticalAlign = VerticalAlign.Top;
        lines.Add(new DebugServerTextStream { text = lines.Label });
        return lines;
    }

    /// <summary>
    /// A null entry still takes up a line, as an empty one.
    /// </summary>
    public void AddEntry(string? entry)
    {
        entries.Enqueue(entry ?? "");
        // Removing one is enough, as each call adds just one.
        if (entries.Count > NUM_ENTRIES)
            entries.Dequeue();
        ShowEntries();
    }

    /// <summary>
    /// Each entry brings its own line break in front: "a" and "b" give "\na\nb", so the text begins
    /// with an empty line.
    /// </summary>
    public void ShowEntries() => text.Text = string.Concat(entries.Select(entry => "\n" + entry));

    protected override void Activated() => ShowEntries();
}
