// After a pause the client gets all that has happened meanwhile at once: its window stood still, the machine was busy, or the
// network. It then takes over how things are now, without the numbers, flights and sounds of moments that are long over.
public sealed partial class Game
{
    // Seconds.
    const float LongestFrame = 1;

    // What the server says in a second. If more waits, what is next is older.
    const int UsualMessages = 20;

    // The commands that show a moment and change nothing.
    static readonly HashSet<string> moments = ["bi", "c", "cheer", "cue", "l", "p", "pi", "scrnFX", "tick", "up", "use"];

    // Whether the server has told its clock.
    bool knowsTime;

    public bool IsCatchingUp => Time.RealStep > LongestFrame || SFSManager.sfs is { Waiting: > UsualMessages };

    // An effect with an id lasts until the server ends it.
    bool IsLongOver(string command, Fields data) =>
        IsCatchingUp && (moments.Contains(command) || (command is "e" or "ue" && !data.Has("id")));
}
