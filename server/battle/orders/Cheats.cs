using Engine;

namespace Quorvale.Battlefield;

// The developers' commands. Only players of the battle can give them, and only where it allows cheats.
sealed class Cheats
{
    const float Gold = 1000;

    readonly Battle battle;
    readonly Thoughts thoughts;
    readonly Dictionary<string, Action<ClientView, Fields>> commands;

    public Cheats(Battle battle, Broadcaster broadcaster)
    {
        this.battle = battle;
        thoughts = new(battle, broadcaster);
        var sandbox = new Sandbox(battle);
        commands = new()
        {
            ["creeps"] = (_, fields) => battle.Waves.IsHalted = !fields.Bool("creeps"),
            ["stance"] = (_, _) => sandbox.Attack(),
            ["legends"] = (_, fields) => sandbox.Compose(fields.List("good"), fields.List("bad")),
            ["reset"] = (_, _) => sandbox.Reset(),
            ["levelup"] = (view, _) => LevelUp(Own(view)),
            ["levelUpChampions"] = (view, _) => LevelUp(Own(view)),
            ["gold"] = (view, _) => view.Viewer!.Earn(Gold),
            ["resetCooldowns"] = (view, _) => ResetCooldowns(Own(view)),
            ["winCheat"] = (view, _) => Raze(Own(view).Other),
            ["destroyTowerLeaders"] = (view, _) => FellLeaders(Own(view).Other),
            ["convertAllTowersToLasers"] = (_, _) => ConvertTowers(),
            ["setDebug"] = (view, fields) => thoughts.Tell(view, fields.Bool("isDebug")),
        };
    }

    public bool MayCheat(ClientView view) => battle.Plan.AllowsCheats && view.Viewer != null;

    // Returns the name of the command if it was carried out.
    public string? Take(ClientView view, Fields fields)
    {
        if (!MayCheat(view))
            return null;
        // "sandbox" and "debugCommand" name it "c", "level" names it "m"
        string name = fields.Text(fields.Has("c") ? "c" : "m") ?? "";
        if (name == "setFollowEntity") // comes with every selection, so it is not worth a word
            thoughts.Follow(view, battle.Find(fields.Int("id")));
        if (!commands.TryGetValue(name, out var command))
            return null;
        command(view, fields);
        return name;
    }

    Side Own(ClientView view) => battle.Sides[view.Viewer!.Side];

    static void LevelUp(Side side) => side.Legends.ForEach(legend => legend.Growth.Reach(legend.Level + 1));

    static void ResetCooldowns(Side side)
    {
        foreach (var spell in side.Legends.SelectMany(legend => legend.Spells))
            spell.Hasten(spell.TimeLeft);
    }

    // Front towers first, then back towers, then the core, since each row protects the next.
    static void Raze(Side side)
    {
        foreach (var tower in side.Towers.OrderByDescending(tower => tower.IsFront).Append(side.Core).ToList())
            Fell(tower);
    }

    // The first standing tower of each lane.
    static void FellLeaders(Side side)
    {
        foreach (var lane in side.Towers.GroupBy(tower => tower.Lane).ToList())
            Fell(lane.MaxBy(tower => tower.IsFront)!);
    }

    static void Fell(Tower tower)
    {
        tower.Fortify(0); // lessons protect theirs
        tower.Harm(tower.FullHealth, DamageType.Pure, null);
    }

    void ConvertTowers()
    {
        foreach (var tower in battle.Sides.SelectMany(side => side.Towers))
            tower.HasLaser = true;
    }
}
