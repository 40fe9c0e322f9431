using Quorvale.Battlefield;

namespace Tests;

// The client against a real battle on the real map, step by step and with a delay between the two.
public abstract class BattleTest : MatchTest
{
    // How many battle steps a message takes to arrive.
    const int Delay = 1;

    readonly Queue<(string Command, Fields Fields)[]> up = [],
        down = [];
    ClientView view = null!;
    Orders orders = null!;

    private protected Battle Battle { get; private set; } = null!;

    // The steered legend, as the server has it and as the player sees it.
    private protected Legend Real { get; private set; } = null!;
    protected Unit Seen => Game.FindUnit(Real.Id)!;

    // How far the two are apart.
    protected float Drift => Vector2.Distance(Real.Place, Seen.position);

    // Called after every frame.
    protected Action? Watch { get; set; }

    // Starts a battle of the player's only legend against one that stays in its base.
    protected void Begin(string kind, Vector2 place)
    {
        Tuner.Load(Battlefields.Tuning);
        Enter();
        Battle = new(Battlefields.Rules, Battlefields.Map, new() { Sides = [Side("me", kind), Side("other", "ogre")], StartLevel = 5 }, 1);
        Battle.Waves.IsHalted = true;
        var broadcaster = new Broadcaster(Battle);
        Battle.Listener = broadcaster;
        orders = new(Battle, broadcaster);
        broadcaster.Join(view = new(Battle, Battle.Sides[0].Commanders[0], "Me", 1) { IsReady = true, IsOnlyUnitsOnScreen = false });
        Real = Battle.Sides[0].Legends[0];
        Foe = Battle.Sides[1].Legends[0];
        Foe.Directives.Steering.Begin(Foe.Commander);
        Real.Directives.Steering.Begin(Real.Commander);
        Real.Place = place;
        Play(1);
        UserInterface.instance!.ControlUnit(Seen);
        Play(1);
        Assert.Same(Seen, UserInterface.instance.controlUnit);
    }

    // Does not move by itself.
    private protected Legend Foe { get; private set; } = null!;

    static SidePlan Side(string player, string kind) =>
        new() { Commanders = [new(player, player, true)], Legends = [new(player, kind, kind, "mid", LegendSpell: "blink")] };

    protected void Play(float seconds, params Keys[] held)
    {
        foreach (var key in held)
            Host.KeyDown(key);
        for (float end = Battle.Time + seconds - 0.001f; Battle.Time < end; )
            Step();
        foreach (var key in held)
            Host.KeyUp(key);
    }

    void Step()
    {
        for (int frame = 0; frame < 3; frame++)
        {
            Host.Frame(Battle.StepTime / 3);
            Watch?.Invoke();
        }
        foreach (var (command, fields) in Carry(up, Heard()))
            orders.Take(view, command, fields);
        Battle.Step();
        view.Update();
        Server.Say("t", new Fields().Put("t", Battle.Time)); // the client would drop a silent connection
        foreach (var (command, fields) in Carry(down, [.. view.Take()]))
            Game.instance!.ProcessCommand(command, fields);
    }

    static (string, Fields)[] Carry(Queue<(string, Fields)[]> line, (string, Fields)[] sent)
    {
        line.Enqueue(sent);
        return line.Count > Delay ? line.Dequeue() : [];
    }

    (string, Fields)[] Heard()
    {
        SFSManager.Send("mark", new()); // once this has arrived, all earlier messages have too
        Waiting.Await(() => Server.Heard.Any(heard => heard.Command == "mark"));
        var heard = Server.Heard.Where(heard => heard.Command is "u" or "c").ToArray();
        Server.Heard.Clear();
        return heard;
    }
}
