using System.Numerics;

namespace Quorvale.Battlefield;

// One battle, from the first wave to the fall of a core.
// It advances in fixed steps and reads no clock, so the same seed and the same orders always give the same result.
sealed class Battle
{
    public const float StepTime = 0.05f;

    // Ids of projectiles and auras start here, so that they never collide with those of units.
    const int FirstVisualId = 1_000_000;

    readonly List<Unit> units = [];
    readonly Dictionary<int, Unit> unitsById = [];
    readonly PriorityQueue<Action, (float Time, int Order)> due = new();
    readonly Separation separation = new();
    int steps,
        actions,
        lastId,
        nextVisualId = FirstVisualId;

    public Battle(BattleRules rules, BattleMap map, BattlePlan plan, uint seed)
    {
        Rules = rules;
        Map = map;
        Plan = plan;
        Dice = new(seed);
        Loot = new(this);
        Sight = new(this);
        Hazards = new(this);
        Sides = [new(this, 0), new(this, 1)];
        Buildings.Put(this);
        Buildings.AnnounceDecay(this);
        foreach (var side in Sides)
            side.Enter();
        Waves = new(this);
        Waves.Begin();
        Wild = new(this);
        if (!plan.IsSingleLane)
            Wild.Begin();
    }

    public BattleRules Rules { get; }
    public BattleMap Map { get; }
    public BattlePlan Plan { get; }
    public Dice Dice { get; }

    // Seconds since the battle began.
    public float Time { get; private set; }

    public Side[] Sides { get; }
    public Waves Waves { get; }
    public MonsterSpawner Wild { get; }
    public Loot Loot { get; }
    public Sight Sight { get; }
    public Hazards Hazards { get; }

    // All living units, and dead legends that will respawn.
    public IReadOnlyList<Unit> Units => units;

    public int? Winner { get; private set; }

    // Receives the events that can't be read from the units' state.
    public IBattleListener? Listener { get; set; }

    public Unit? Find(int id) => unitsById.GetValueOrDefault(id);

    public void Add(Unit unit)
    {
        unit.Id = ++lastId;
        units.Add(unit);
        unitsById.Add(unit.Id, unit);
    }

    public int NewVisualId() => nextVisualId++;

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
        // units added during this loop take their first step next time
        for (int i = 0, count = units.Count; i < count && Winner == null; i++)
            units[i].Step();
        separation.Apply(units, Map.Ground);
        units.RemoveAll(ForgetIfGone);
    }

    public void End(int winner) => Winner ??= winner;

    // Living units whose bodies reach into the radius around a place.
    public IEnumerable<Unit> Around(Vector2 place, float radius) =>
        units.Where(unit => unit.IsAlive && Ellipse.Distance(place, unit.Place) <= radius + unit.Radius);

    bool ForgetIfGone(Unit unit)
    {
        if (unit.IsGone)
            unitsById.Remove(unit.Id);
        return unit.IsGone;
    }
}
