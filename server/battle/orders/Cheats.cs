using Engine;

namespace Quorvale.Battlefield;

// The developers' commands. They are ignored unless the battle allows cheats.
sealed class Cheats(Battle battle)
{
    const float Gold = 1000;

    // Returns the name of the command if it was carried out.
    public string? Take(Fields fields)
    {
        if (!battle.Plan.AllowsCheats)
            return null;
        // "sandbox" and "debugCommand" name it "c", "level" names it "m"
        string? name = fields.Text(fields.Has("c") ? "c" : "m");
        switch (name)
        {
            case "creeps":
                battle.Waves.IsHalted = !fields.Bool("creeps");
                break;
            case "stance":
                foreach (var legend in battle.Sides.SelectMany(side => side.Legends))
                    legend.Directives.Be(Stance.Aggressive);
                break;
            case "legends":
                Replace(battle.Sides[0], fields.List("good"));
                Replace(battle.Sides[1], fields.List("bad"));
                break;
            case "reset":
                foreach (var creep in battle.Units.OfType<Creep>())
                    creep.Vanish();
                break;
            case "levelup" or "levelUpChampions":
                foreach (var legend in battle.Sides[0].Legends)
                    legend.Growth.Reach(legend.Level + 1);
                break;
            case "gold":
                foreach (var commander in battle.Sides[0].Commanders)
                    commander.Earn(Gold);
                break;
            case "winCheat":
                Raze(battle.Sides[1]);
                break;
            case "resetCooldowns":
                foreach (var spell in battle.Sides[0].Legends.SelectMany(legend => legend.Spells))
                    spell.Hasten(spell.TimeLeft);
                break;
            default:
                return null;
        }
        return name;
    }

    // Front towers first, then back towers, then the core, since each row protects the next.
    static void Raze(Side side)
    {
        foreach (var tower in side.Towers.OrderByDescending(tower => tower.IsFront).Append(side.Core).ToList())
            tower.Harm(tower.FullHealth, DamageType.Pure, null);
    }

    void Replace(Side side, FieldList legends)
    {
        const int most = 5;
        side.Clear();
        for (int i = 0; i < Math.Min(legends.Count, most); i++)
        {
            var wish = legends.Object(i);
            string kind = wish.Text("type") ?? "";
            if (!battle.Rules.Units.TryGetValue(kind, out var rules) || rules.IsChampion != 1)
                throw new FieldException($"\"{kind}\" is no legend");
            var legend = side.Add(new($"trial-{side.Index}-{i}", rules.Name, kind, "mid"));
            legend.Growth.Reach(wish.Int("level") + 1);
            legend.Directives.Be(
                wish.Text("stance") switch
                {
                    "DEFENSIVE" => Stance.Defensive,
                    "AGRESSIVE" => Stance.Aggressive,
                    _ => Stance.Neutral,
                }
            );
            var items = wish.List("items");
            for (int item = 0; item < Math.Min(items.Count, battle.Rules.Game.InventorySlots); item++)
                if (battle.Rules.Item(items.Int(item)) is { } itemRules)
                    legend.Bag.Receive(itemRules);
        }
    }
}
