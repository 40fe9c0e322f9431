using System.Numerics;

namespace Quorvale.Battlefield;

// A whole battle, from the first wave to the fall of a core. It goes on by steps and knows no clock: the same seed and the same orders
// end the same.
sealed class Battle
{
    public const float StepTime = 0.05f;

    // Shots and auras have numbers of their own, far from those of the units.
    const int FirstShow = 1_000_000;

    readonly List<Unit> units = [];
    readonly Dictionary<int, Unit> unitsById = [];
    readonly PriorityQueue<Action, (float Time, int Order)> due = new();
    readonly Crowd crowd = new();
    int steps,
        actions,
        lastId,
        shows = FirstShow;

    public Battle(BattleRules rules, BattleMap map, BattlePlan plan, uint seed)
    {
        (Rules, Map, Plan, Dice) = (rules, map, plan, new(seed));
        Sides = [new(this, 0), new(this, 1)];
        Buildings.Put(this);
        foreach (var side in Sides)
            side.Enter();
        Waves = new(this);
        Waves.Begin();
        if (!plan.IsSingleLane)
            new Wilds(this).Begin();
    }

    public BattleRules Rules { get; }
    public BattleMap Map { get; }
    public BattlePlan Plan { get; }
    public Dice Dice { get; }

    // Seconds since the battle began.
    public float Time { get; private set; }

    public Side[] Sides { get; }
    public Waves Waves { get; }

    // All that live, and legends that will come back.
    public IReadOnlyList<Unit> Units => units;

    public int? Winner { get; private set; }

    // Whoever wants to know what can't be seen from the units alone.
    public IAudience? Audience { get; set; }

    public Unit? Find(int id) => unitsById.GetValueOrDefault(id);

    public void Add(Unit unit)
    {
        unit.Id = ++lastId;
        units.Add(unit);
        unitsById.Add(unit.Id, unit);
    }

    public int NewShow() => shows++;

    public void After(float seconds, Action action) => due.Enqueue(action, (Time + seconds, actions++));

    public void Every(float seconds, Action action)
    {
        After(seconds, Again);

        void Again()
        {
            action();
            After(seconds, Again);
        }
    }

    public void Step()
    {
        Time = ++steps * StepTime;
        while (Winner == null && due.TryPeek(out var action, out var when) && when.Time <= Time)
        {
            due.Dequeue();
            action();
        }
        // who joins now takes the first step next time
        for (int i = 0, count = units.Count; i < count && Winner == null; i++)
            units[i].Step();
        crowd.Part(units, Map.Ground);
        units.RemoveAll(Leave);
    }

    public void End(int winner) => Winner ??= winner;

    // Units within the radius of a place, their bodies included.
    public IEnumerable<Unit> Around(Vector2 place, float radius) =>
        units.Where(unit => unit.IsAlive && Ellipse.Distance(place, unit.Place) <= radius + unit.Radius);

    bool Leave(Unit unit)
    {
        if (unit.IsGone)
            unitsById.Remove(unit.Id);
        return unit.IsGone;
    }
}
