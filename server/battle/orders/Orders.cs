using System.Numerics;
using Engine;
using Quorvale.Api.Model;

namespace Quorvale.Battlefield;

// Handles the clients' commands, which client/match/client/commands/format.md explains. All are checked here: one that is not allowed or
// not possible changes nothing.
sealed class Orders
{
    readonly Battle battle;
    readonly Broadcaster broadcaster;
    readonly Lesson? lesson;
    readonly UnitOrders units;
    readonly Cheats cheats;
    internal readonly Dictionary<string, Action<ClientView, Fields>> handlers;

    public Orders(Battle battle, Broadcaster broadcaster, Lesson? lesson = null)
    {
        this.battle = battle;
        this.broadcaster = broadcaster;
        this.lesson = lesson;
        units = new(battle, broadcaster);
        cheats = new(battle, broadcaster);
        handlers = new()
        {
            ["ready"] = (view, _) => view.IsReady = true,
            ["settings"] = Settings,
            ["c"] = Look,
            ["o"] = (view, fields) => Repeat(view, fields.Int("id")),
            ["u"] = units.Take,
            ["b"] = Buy,
            ["s"] = Sell,
            ["path"] = ShowPath,
            ["chat"] = Chat,
            ["ping"] = Ping,
            ["gd"] = Spray,
            ["collectGold"] = Collect,
            ["sandbox"] = Cheat,
            ["debugCommand"] = Cheat,
            ["level"] = Cheat,
            ["lineUpdate"] = Measure,
        };
    }

    // A sandbox that was reset stands still until the next order.
    public bool IsPaused { get; private set; }

    // Unknown commands are ignored.
    public void Take(ClientView view, string command, Fields fields)
    {
        bool isOver = battle.Winner != null || !broadcaster.Views.Contains(view); // for everybody, or for who has resigned
        if (isOver ? !IsToSee(command) : view.Viewer == null && !IsForSpectators(command, fields))
            return;
        lesson?.Hear(view, command, fields);
        if (IsPaused && view.Viewer != null && command is "u" or "b" or "s" or "sandbox")
            Pause(false);
        if (handlers.TryGetValue(command, out var handler))
            handler(view, fields);
    }

    // What a client needs to see the battlefield. It may still be loading when the battle ends.
    static bool IsToSee(string command) => command is "ready" or "settings" or "c" or "o";

    // Spectators look, chat and cheer. Everything else is for the battle's own players.
    static bool IsForSpectators(string command, Fields fields) =>
        IsToSee(command) || command == "chat" || (command == "u" && fields.Text("c") == "Cheer");

    void Cheat(ClientView view, Fields fields)
    {
        if (cheats.Take(view, fields) is not { } name)
            return;
        view.Tell("debugText", new Fields(1).Put("text", $"{TimeSpan.FromSeconds(battle.Time):mm\\:ss} {name}"));
        if (name == "reset")
            Pause(true);
    }

    // For a developer's line, answers where the ground lets it begin, and how far a walk along it comes.
    void Measure(ClientView view, Fields fields)
    {
        if (!cheats.MayCheat(view))
            return;
        var ground = battle.Map.Ground;
        Vector2 from = fields.Place("ax", "ay"),
            to = fields.Place("bx", "by"),
            start = ground.FreeNear(from) ?? ground.Reach(to, from),
            end = ground.Reach(start, to);
        view.Tell("lineUpdate", new Fields(4).Put("ax", start.X).Put("ay", start.Y).Put("bx", end.X).Put("by", end.Y));
    }

    void Pause(bool isPaused)
    {
        IsPaused = isPaused;
        broadcaster.Tell(isPaused ? "pause" : "unpause", new());
    }

    void Collect(ClientView view, Fields fields) => battle.Loot.Collect(view.Viewer!, fields.Int("id"));

    static void Settings(ClientView view, Fields fields)
    {
        if (fields.Has("isOnlyUnitsOnScreenMode"))
            view.IsOnlyUnitsOnScreen = fields.Bool("isOnlyUnitsOnScreenMode");
        if (fields.Has("isAggregatingCommands"))
            view.IsAggregating = fields.Bool("isAggregatingCommands");
    }

    void Look(ClientView view, Fields fields)
    {
        var place = fields.Place("x", "y");
        view.Look(place, Vector2.Clamp(fields.Place("w", "h"), default, new(Ground.Width, Ground.Height)));
        if (!broadcaster.Views.Contains(view))
            return; // has resigned and still sees the battlefield behind the badge
        view.Followed = fields.Has("s") ? battle.Find(fields.Int("s")) : null;
        if (view.Viewer is not { } viewer)
            return;
        var focus = new Fields(4).Put("k", viewer.Key).Put("x", place.X).Put("y", place.Y);
        if (fields.Has("s"))
            focus.Put("s", fields.Int("s"));
        broadcaster.TellSpectators("cf", focus);
    }

    void Repeat(ClientView view, int id)
    {
        if (battle.Find(id) is { } unit)
            view.Repeat(unit);
    }

    void Buy(ClientView view, Fields fields)
    {
        if (battle.Rules.Item(fields.Int("itemId")) is not { } item || view.Own(battle.Find(fields.Int("unitId"))) is not { } legend)
            return;
        if (legend.Bag.WhyNot(item, view.Viewer!.Gold) is { } reason)
        {
            view.Tell("failedPurchase", new Fields(2).Put("id", legend.Id).Put("r", reason));
            return;
        }
        legend.Bag.Buy(item, view.Viewer);
        if (!legend.Bag.Items[^1].IsUsable)
            broadcaster.OnMessage(view.Viewer, "Your new item waits at the base for its legend.");
    }

    void Sell(ClientView view, Fields fields)
    {
        if (battle.Rules.Item(fields.Int("itemId")) is { } item)
            view.Own(battle.Find(fields.Int("unitId")))?.Bag.Sell(item);
    }

    void ShowPath(ClientView view, Fields fields)
    {
        if (view.Own(battle.Find(fields.Int("id"))) is not { } legend)
            return;
        var path = new FieldList();
        foreach (var place in battle.Map.Pathfinder.Path(legend.Place, legend.Movement.Goal))
            path.Add(new Fields(2).Put("x", place.X).Put("y", place.Y));
        view.Tell("path", new Fields(2).Put("id", legend.Id).Put("path", path));
    }

    // Players write to their side, spectators to one another. A typed message is echoed to its sender. A quick message is not, as the
    // sender's client has shown it already.
    void Chat(ClientView view, Fields fields)
    {
        bool isTyped = fields.Has("m");
        string text = (fields.Text(isTyped ? "m" : "message") ?? "").Trim();
        if (text == "")
            return;
        var line = new Fields(2)
            .Put("u", view.Name)
            .Put("message", text.Length > Match.LongestChatLine ? text[..Match.LongestChatLine] : text);
        foreach (var other in broadcaster.Views.Where(other => other.Side == view.Side && (isTyped || other != view)))
            other.Tell("chat", line);
    }

    // A call for help: the rest of the side hears it, and sees the place on the minimap and on the ground.
    void Ping(ClientView view, Fields fields)
    {
        var place = fields.Place("px", "py");
        foreach (var other in broadcaster.Views.Where(other => other.Side == view.Side && other != view))
        {
            other.Tell("ping", new Fields(3).Put("px", place.X).Put("py", place.Y).Put("un", view.Name));
            other.Tell("chat", new Fields(4).Put("isTap", true).Put("u", view.Name).Put("x", place.X).Put("y", place.Y));
        }
    }

    // Not echoed: the sender's client has shown the decal already.
    void Spray(ClientView view, Fields fields)
    {
        var place = fields.Place("px", "py");
        foreach (var other in broadcaster.Views.Where(other => other != view))
            other.Tell("decal", new Fields(2).Put("px", place.X).Put("py", place.Y));
    }
}
