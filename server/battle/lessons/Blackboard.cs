using System.Numerics;
using Engine;

namespace Quorvale.Battlefield;

// What a lesson tells the player's client. What lasts is told again to a client that comes back.
sealed class Blackboard(Broadcaster broadcaster, Commander player)
{
    // Seconds that a line stays: for looking up, and for each word.
    const float LookingUp = 2.5f,
        EachWord = 0.33f;

    readonly List<(string Command, Fields Fields)> lasting = [];
    ClientView? reader;
    float quietAt,
        movedAt;
    Vector2 lastPlace;

    // Whether the last line has been read.
    public bool IsQuiet => Now >= quietAt;

    public static float ReadingTime(string words) => LookingUp + EachWord * words.Split(' ').Length;

    float Now { get; set; }

    // Looks for the player's client; it must know the legend before it can be told anything about it.
    public bool FindReader(Legend legend, out bool isNew)
    {
        Now = legend.Battle.Time;
        var found = broadcaster.Views.FirstOrDefault(view => view.Viewer == player && view.Knows(legend));
        isNew = found != null && found != reader;
        if (isNew)
            foreach (var (command, fields) in lasting)
                found!.Tell(command, fields);
        reader = found ?? reader;
        return found != null;
    }

    // The herald says a line. The English words are also the term that the client translates.
    public void Say(string words)
    {
        float time = ReadingTime(words);
        quietAt = Now + time;
        Tell("storyMessage", new Fields(3).Put("m", words).Put("s", "herald").Put("t", time));
    }

    // Shows a text that waits for a click on "Okay".
    public void Explain(string words) => Tell("levelMessage", new Fields(2).Put("message", words).Put("requiresConfirmToDismiss", true));

    public void SetTask(string task, int number, int all) =>
        Tell("levelCommand", new Fields(4).Put("c", "tob").Put("t", task).Put("i", number).Put("n", all));

    public void FinishTask(string task) => Tell("levelCommand", new Fields(3).Put("c", "tob").Put("t", task).Put("f", true));

    public void PointAt(Spot spot)
    {
        Tell("interface", new Fields(2).Put("m", "pointAt").Put("u", -1)); // clears the unit, which would take precedence over a control
        if (spot.Unit is { } unit)
            Tell("interface", new Fields(2).Put("m", "pointAt").Put("u", unit.Id));
        else if (spot.Control is { } control)
            Tell("interface", new Fields(2).Put("m", "pointAt").Put("e", control));
    }

    // A line on the ground.
    public void Draw(float seconds, params Vector2[] places)
    {
        var points = new FieldList();
        foreach (var place in places)
            points.Add(new Fields(2).Put("x", place.X).Put("y", place.Y));
        Tell("levelCommand", new Fields(3).Put("c", "line").Put("p", points).Put("t", seconds));
    }

    // A command to the level's script on the client.
    public void Command(string command, float delay = 0) => TellForGood("levelCommand", new Fields(2).Put("c", command).Put("d", delay));

    public void ShowControl(string control) => TellForGood("interface", new Fields(2).Put("m", "show").Put("e", control));

    // Keeps the view on a legend; null lets the player look round.
    public void LockTo(Legend? legend) => TellForGood("lockToLegend", new Fields(1).Put("id", legend?.Id ?? -1));

    // Shows the player a place, from where the view can be moved on.
    public void Visit(Vector2 place)
    {
        if (reader?.Steered is { } legend)
            Release(legend);
        Tell("focusCamera", new Fields(3).Put("x", place.X).Put("y", place.Y).Put("t", 1f));
    }

    // Moves the camera there, where it stays until `LookBack`. The player steers nobody meanwhile.
    public void LookAt(Vector2 place, float seconds) =>
        Tell("focusCamera", new Fields(4).Put("x", place.X).Put("y", place.Y).Put("t", seconds).Put("h", true));

    public void LookBack() => Tell("focusCamera", new Fields(1).Put("c", true));

    public void Track(string what) => Tell("analytics", new Fields(1).Put("e", what));

    public bool IsSteering => reader?.Steered != null;

    // Lets the player steer the legend, as a click on its card does.
    public void Steer(Legend legend)
    {
        if (!legend.IsAlive)
            return;
        if (reader?.Steered is { } other && other != legend)
            Release(other);
        if (!legend.Directives.IsSteered)
            legend.Directives.Steering.Begin(player);
        broadcaster.OnSteeringChanged(legend);
    }

    // Lets go of the steered legend once it has stood about for so many seconds.
    public void ReleaseIdle(float seconds)
    {
        if (reader?.Steered is not { } legend)
            return;
        if (legend.Place != lastPlace || legend.IsBusy)
            (lastPlace, movedAt) = (legend.Place, Now);
        if (Now > movedAt + seconds)
            Release(legend);
    }

    void Release(Legend legend)
    {
        legend.Directives.Steering.End();
        broadcaster.OnSteeringChanged(legend);
    }

    void Tell(string command, Fields fields) => reader?.Tell(command, fields);

    void TellForGood(string command, Fields fields)
    {
        lasting.Add((command, fields));
        Tell(command, fields);
    }
}
