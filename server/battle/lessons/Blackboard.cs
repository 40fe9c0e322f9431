using System.Numerics;
using Engine;

namespace Quorvale.Battlefield;

// What a lesson tells the player's client. What lasts is told again to a client that comes back.
sealed class Blackboard(Broadcaster broadcaster, Commander player)
{
    // Seconds that a line stays: for looking up, and for each word.
    const float LookingUp = 2.5f,
        EachWord = 0.33f;

    // How far above a place the view has its middle, so that the herald covers nothing that stands there.
    const float RoomForHerald = 1.2f;

    // So far from a building it can be seen.
    const float Near = 8;

    readonly List<(string Command, Fields Fields)> lasting = [];
    ClientView? reader;
    float quietAt,
        movedAt;
    Vector2 lastPlace;

    // The unit that the hand points at, and whether the client shows its ripples. It forgets them with a unit that leaves the view.
    Unit? marked;
    bool isMarkShown;

    // Whether the last line has been read.
    public bool IsQuiet => Now >= quietAt;

    // The battle time at which the player's client came, for the first time or once more.
    public float ReadSince { get; private set; }

    public static float ReadingTime(string words) => LookingUp + EachWord * words.Split(' ').Length;

    float Now { get; set; }

    // Looks for the player's client; it must know the legend before it can be told anything about it.
    public bool FindReader(Legend legend, out bool isNew)
    {
        Now = legend.Battle.Time;
        var found = broadcaster.Views.FirstOrDefault(view => view.Viewer == player && view.Knows(legend));
        isNew = found != null && found != reader;
        if (isNew)
        {
            ReadSince = Now;
            isMarkShown = false;
            foreach (var (command, fields) in lasting)
                found!.Tell(command, fields);
        }
        reader = found ?? reader;
        KeepMark();
        return found != null;
    }

    void KeepMark()
    {
        bool canShow = marked is { IsAlive: true } && reader?.Knows(marked) == true;
        if (canShow && !isMarkShown)
            Highlight(marked!, true);
        isMarkShown = canShow;
    }

    void Highlight(Unit unit, bool isOn) => Tell("interface", new Fields(3).Put("m", "highlight").Put("u", unit.Id).Put("h", isOn));

    // The herald says a line. The English words are also the term that the client translates.
    public void Say(string words, string voice = "herald")
    {
        float time = ReadingTime(words);
        quietAt = Now + time;
        Tell("storyMessage", new Fields(3).Put("m", words).Put("s", voice).Put("t", time));
    }

    // He has seen goblins.
    public void CryOut(string words) => Say(words, "Oh-no-goblins");

    // Shows a text that waits for a click on "Okay".
    public void Explain(string words) => Tell("levelMessage", new Fields(2).Put("message", words).Put("requiresConfirmToDismiss", true));

    public void SetTask(string task, int number, int all) =>
        Tell("levelCommand", new Fields(4).Put("c", "tob").Put("t", task).Put("i", number).Put("n", all));

    public void FinishTask(string task) => Tell("levelCommand", new Fields(3).Put("c", "tob").Put("t", task).Put("f", true));

    public void PointAt(Spot spot)
    {
        if (isMarkShown && marked != spot.Unit)
            Highlight(marked!, false);
        isMarkShown &= marked == spot.Unit;
        marked = spot.Unit;
        KeepMark();
        Tell("interface", new Fields(2).Put("m", "pointAt").Put("u", -1)); // clears the unit, which would take precedence over a control
        if (spot.Unit is { } unit)
            Tell("interface", new Fields(2).Put("m", "pointAt").Put("u", unit.Id));
        else if (spot.Control is { } control)
            Tell("interface", new Fields(2).Put("m", control.StartsWith("Spell") ? "pointAtThumb" : "pointAt").Put("e", control));
    }

    // A line on the ground.
    public void Draw(float seconds, params Vector2[] places)
    {
        var points = new FieldList();
        foreach (var place in places)
            points.Add(new Fields(2).Put("x", place.X).Put("y", place.Y));
        Tell("levelCommand", new Fields(3).Put("c", "line").Put("p", points).Put("t", seconds));
    }

    // A command to the level's script on the client, whose effect stays.
    public void Command(string command, float delay = 0) => TellForGood("levelCommand", LevelCommand(command, delay));

    // One that is over at once, or with the next.
    public void CommandOnce(string command, float delay = 0) => Tell("levelCommand", LevelCommand(command, delay));

    // Shows so many game units across the screen.
    public void ZoomOut(float width) => Tell("levelCommand", LevelCommand("zoomOut").Put("zoom", width));

    static Fields LevelCommand(string command, float delay = 0) => new Fields(3).Put("c", command).Put("d", delay);

    public void ShowControl(string control) => TellForGood("interface", new Fields(2).Put("m", "show").Put("e", control));

    // Keeps the view on a legend; null lets the player look round.
    public void LockTo(Legend? legend) => TellForGood("lockToLegend", new Fields(1).Put("id", legend?.Id ?? -1));

    // Shows the player one legend after the other, a second each.
    public void Present(IEnumerable<Legend> legends)
    {
        foreach (var legend in legends)
            Tell("focus", new Fields(1).Put("id", legend.Id));
    }

    // Shows the player a place, from where the view can be moved on.
    public void Visit(Vector2 place)
    {
        if (reader?.Steered is { } legend)
            Release(legend);
        Tell("focusCamera", new Fields(3).Put("x", place.X).Put("y", place.Y + RoomForHerald).Put("t", 1f));
    }

    // Moves the camera there, where it stays until `LookBack`. The player steers nobody meanwhile.
    public void LookAt(Vector2 place, float seconds) =>
        Tell("focusCamera", new Fields(4).Put("x", place.X).Put("y", place.Y).Put("t", seconds).Put("h", true));

    public void LookBack() => Tell("focusCamera", new Fields(1).Put("c", true));

    public void Track(string what) => Tell("analytics", new Fields(1).Put("e", what));

    public bool IsSteering => reader?.Steered != null;

    // Whether the legend that the player steers has stepped into the building's ring, or the one that the view follows is near it.
    public bool IsPlayerAt(Tower building) =>
        (reader?.Steered ?? reader?.Followed) is Legend { IsAlive: true } legend
        && legend.Side == player.Side
        && (IsSteering ? building.Weapon.Reaches(legend) : legend.DistanceTo(building) < Near);

    // The signs for a legend's lane and stance are on the screen while the view follows it and it fights by itself.
    public bool IsShowingSigns => !IsSteering && reader?.Followed is Legend { IsAlive: true } legend && legend.Side == player.Side;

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

    // For players who have clicked on its portrait once too often.
    public void ShowSigns(Legend legend)
    {
        if (reader?.Steered == legend)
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
