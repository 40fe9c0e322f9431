namespace Quorvale.Battlefield;

// One of the two armies: who leads it, its legends, and what still stands of its buildings.
sealed class Side
{
    readonly Battle battle;
    readonly List<Tower> towers = [];
    float killedAt = float.NegativeInfinity;

    public Side(Battle battle, int index)
    {
        this.battle = battle;
        Index = index;
        Plan = battle.Plan.Sides[index];
        Commanders = [.. Plan.Commanders.Select(plan => new Commander(plan, index))];
        Commander[] people = [.. Commanders.Where(commander => commander.IsHuman)];
        foreach (var one in people)
            one.Partners = people;
        Captain = new(battle, this);
    }

    public int Index { get; }
    public SidePlan Plan { get; }
    public Side Other => battle.Sides[1 - Index];

    public Commander[] Commanders { get; }
    public Captain Captain { get; }
    public List<Legend> Legends { get; } = [];

    // Without the core.
    public IReadOnlyList<Tower> Towers => towers;
    public Core Core { get; private set; } = null!;

    public int Deaths { get; set; }
    public int DragonsBeaten { get; set; }
    public int TowersLost { get; private set; }

    // A back tower is down, and the core can be reached.
    public bool HasOpenBase { get; private set; }

    // Kills in quick succession.
    public int Multikill { get; private set; }

    public Lane Lane(string name) => battle.Map.Lanes[battle.Plan.IsSingleLane || !battle.Map.Lanes.ContainsKey(name) ? "mid" : name];

    public void Put(Tower tower)
    {
        battle.Add(tower);
        if (tower is Core core)
            Core = core;
        else
            towers.Add(tower);
    }

    public void Enter()
    {
        foreach (var plan in Plan.Legends)
        {
            var legend = Add(plan);
            legend.Growth.Reach(battle.Plan.StartLevel);
            legend.Commander.Receive(battle.Rules.Game.StartGold * battle.Plan.StartLevel);
        }
        battle.Every(1, Earn);
        Captain.Begin();
        new CommanderSpells(battle, this).Begin();
    }

    public Legend Add(LegendPlan plan)
    {
        var legend = new Legend(battle, plan, this, Legends.Count);
        Legends.Add(legend);
        battle.Add(legend);
        return legend;
    }

    // Removes all of the side's legends from the battle.
    public void Clear()
    {
        foreach (var legend in Legends)
        {
            legend.Effects.Clear();
            legend.Vanish();
            legend.Directives.Steering.End();
            battle.Listener?.OnSteeringChanged(legend);
        }
        Legends.Clear();
    }

    // Forgets all losses and gains.
    public void Recover()
    {
        HasOpenBase = false;
        TowersLost = Deaths = DragonsBeaten = 0;
    }

    public void Lose(Tower tower)
    {
        HasOpenBase |= !tower.IsFront;
        if (towers.Remove(tower))
            TowersLost++;
    }

    // Gives all living legends an effect. `use` holds its duration in seconds and its amount.
    public void Give(EffectKind kind, float[] use)
    {
        foreach (var legend in Legends.Where(legend => legend.IsAlive))
            legend.Effects.Add(kind, use[0], use[1]);
    }

    public void CountKill()
    {
        const float quickly = 10;
        Multikill = battle.Time - killedAt <= quickly ? Multikill + 1 : 1;
        killedAt = battle.Time;
    }

    void Earn()
    {
        foreach (var legend in Legends)
            legend.Commander.Earn(battle.Rules.Game.GoldPerSecond);
    }
}
