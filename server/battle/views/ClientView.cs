using System.Numerics;
using Engine;

namespace Quorvale.Battlefield;

// What one client is sent of the battle: only the units in the area that it looks at, and only their changes.
sealed class ClientView(Battle battle, Commander? viewer, string name, int playerId)
{
    // Units appear this far outside the visible area and disappear this much further out, so they don't flicker at the edge.
    const float Margin = 2,
        KeepMargin = 2;

    readonly Dictionary<int, SentState> known = [];
    readonly List<(string Command, Fields Fields)> waiting = [];
    Vector2 middle,
        reach;
    bool isLooking,
        isBegun;

    // None for spectators.
    public Commander? Viewer => viewer;
    public int? Side => viewer?.Side;
    public string Name => name;
    public int PlayerId => playerId;

    // What this client has to be told again.
    public Lasting? Lasting { get; set; }

    // The client has loaded and can receive the battle.
    public bool IsReady { get; set; }

    // The legend that this client was last told it steers.
    public Legend? Steered { get; set; }

    // The unit that its camera follows.
    public Unit? Followed
    {
        get;
        set
        {
            field = value;
            viewer?.Followed = value;
        }
    }

    public bool IsOnlyUnitsOnScreen { get; set; } = true;
    public bool IsAggregating { get; set; }

    // Sets the visible area. An empty size means that the client has dropped all its units.
    public void Look(Vector2 place, Vector2 size)
    {
        middle = place;
        reach = size / 2 + new Vector2(Margin);
        isLooking = size != default;
        if (!isLooking)
            known.Clear();
    }

    public bool Knows(Unit unit) => known.ContainsKey(unit.Id);

    public void Tell(string command, Fields fields)
    {
        if (isBegun)
            waiting.Add((command, fields));
    }

    public void Forget(Unit unit) => known.Remove(unit.Id);

    // Sends a unit in full again, for a client that has lost it.
    public void Repeat(Unit unit)
    {
        if (Knows(unit))
            Introduce(unit);
    }

    // Queues the commands for everything that has changed since the last call.
    public void Update()
    {
        if (!isBegun && IsReady)
            Begin();
        if (!isLooking || !isBegun)
            return;
        foreach (var unit in battle.Units)
        {
            if (known.TryGetValue(unit.Id, out var sent))
            {
                if (IsInSight(unit, KeepMargin))
                    new UnitUpdate(this, unit, sent).Run();
                else
                {
                    Forget(unit);
                    Tell("d", new Fields(1).Put("id", unit.Id));
                }
            }
            else if (!unit.IsGone && IsInSight(unit, 0))
                Introduce(unit);
        }
    }

    // The commands since the last call, in one bundle if the client takes them so.
    public IEnumerable<(string Command, Fields Fields)> Take()
    {
        var commands = waiting.ToList();
        waiting.Clear();
        if (!IsAggregating || commands.Count < 2)
            return commands;
        var list = new FieldList();
        foreach (var (command, fields) in commands)
            list.Add(new Fields(2).Put("c", command).Put("d", fields));
        return [("ag", new Fields(1).Put("a", list))];
    }

    bool IsInSight(Unit unit, float more)
    {
        if (!IsOnlyUnitsOnScreen || unit is Building || (unit is Legend && (Side == null || unit.Side == Side)))
            return true;
        var away = Vector2.Abs(unit.Place - middle);
        return away.X < reach.X + more && away.Y < reach.Y + more;
    }

    void Begin()
    {
        isBegun = true;
        var start = battle.Sides[Side ?? 0].Core.Place;
        Tell("start", new Fields(3).Put("side", Side ?? -1).Put("cameraStartX", start.X).Put("cameraStartY", start.Y));
        Tell("kda", Reports.Tallies(battle));
        foreach (var landmark in Lasting?.Landmarks.Concat(Lasting.Ruins) ?? [])
            Tell("nlm", landmark);
        foreach (var coin in battle.Loot.Of(viewer))
            Tell("goldToCollect", Reports.Gold(coin).Put("d", coin.Until - battle.Time));
        if (battle.Units.Any(unit => unit is Dragon { IsAwake: true }))
            Tell("ms", new Fields(1).Put("s", true));
        float wave = battle.Rules.Game.FirstWave - battle.Time;
        if (wave > 0 && !battle.Waves.IsHalted)
            Tell("sound", new Fields(2).Put("s", "swords-clang").Put("d", wave));
        if (Lasting?.Result is { } result)
            Tell("end", result);
    }

    void Introduce(Unit unit)
    {
        var sent = known[unit.Id] = new();
        Tell("u", Reports.Creation(unit, Side));
        new UnitUpdate(this, unit, sent).Begin();
        foreach (var aura in Lasting?.On(unit) ?? [])
            Tell("e", aura);
    }
}
