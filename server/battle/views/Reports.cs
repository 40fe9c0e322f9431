using System.Numerics;
using Engine;
using Quorvale.Api.Model;

namespace Quorvale.Battlefield;

// Builds the fields of the commands that describe units. Each value must have exactly the type that the client reads.
static class Reports
{
    // The flags that every "u" command must repeat while they last; the client clears a flag that is missing.
    public static Fields State(Unit unit, int? side)
    {
        var fields = new Fields().Put("id", unit.Id);
        if (unit is Legend { Recall.IsRunning: true })
            fields.Put("teleporting", true);
        if (unit is Legend { IsEmoting: true })
            fields.Put("emote", true);
        if (unit.IsHiddenFrom(side) || !StaysInPlace(unit) && unit.Battle.Sight.IsCovered(unit, side))
            fields.Put("hidden", true);
        return fields;
    }

    // Buildings and monsters are seen through fog, since everybody knows where they are, but not how they fare.
    public static bool IsInSight(Unit unit, int? side) => !StaysInPlace(unit) || !unit.Battle.Sight.IsCovered(unit, side);

    static bool StaysInPlace(Unit unit) => unit is Building || unit.Side == Unit.Neutral;

    // Moves the unit to its position without walking.
    public static Fields Moved(Unit unit, int? side) => State(unit, side).Put("x", unit.Place.X).Put("y", unit.Place.Y).Put("l", 0.1f);

    // Creates the unit on a client of the given side. The side is null for spectators, who see both sides' portraits.
    public static Fields Creation(Unit unit, int? side)
    {
        var fields = State(unit, side)
            .Put("prefab", unit.Rules.Prefab)
            .Put("class", unit.Rules.Class ?? unit.Rules.Key)
            .Put("name", unit.Name)
            .Put("tm", unit.Side)
            .Put("o", unit.Side == side)
            .Put("x", unit.Place.X)
            .Put("y", unit.Place.Y)
            .Put("px", unit.Place.X)
            .Put("py", unit.Place.Y)
            .Put("l", 0.1f)
            .Put("d", unit.Facing)
            .Put("w", unit.Speed)
            .Put("h", unit.Health)
            .Put("r", Regeneration(unit))
            .Put("m", unit.FullHealth)
            .Put("v", IsInSight(unit, side));
        switch (unit)
        {
            case Legend legend:
                fields.Put("key", legend.Key).Put("ma", legend.Mana).Put("mm", legend.FullMana);
                fields.Put("showPortrait", side == null || legend.Side == side);
                break;
            case Tower tower:
                fields.Put("cr", tower.Spot.ColliderRadius);
                if (tower is not Core)
                    fields.Put("modifier", tower.Spot.Modifier);
                break;
            case Barracks barracks:
                fields.Put("cr", barracks.Spot.ColliderRadius);
                break;
            case Turret turret:
                fields.Put("pk", ((Legend)turret.Owner).Key);
                break;
        }
        return fields;
    }

    // Puts up a landmark that reminds of the unit.
    public static Fields Landmark(Unit unit, string prefab, Vector2 place) =>
        new Fields(4).Put("id", unit.Battle.NewVisualId()).Put("prefab", prefab).Put("x", place.X).Put("y", place.Y);

    // What clients let it gain by themselves. Of all buildings they do so for the cores only.
    public static float Regeneration(Unit unit) =>
        unit is Building and not Core
            ? 0
            : unit.Stats[Stat.HealthRegen]
                + (unit is Legend { IsAtHome: true } ? unit.FullHealth * unit.Battle.Rules.Game.BaseRegenerationShare : 0);

    public static Fields Stats(Unit unit)
    {
        var stats = unit.Stats;
        var fields = new Fields(32)
            .Put("id", unit.Id)
            .Put("n", unit.Name)
            .Put("l", unit.Level - 1)
            .Put("h", (int)unit.FullHealth)
            .Put("m", (int)unit.Mana)
            .Put("mm", (int)stats[Stat.Mana])
            .Put("mr", stats[Stat.ManaRegen])
            .Put("o", (int)(stats[Stat.Armor] + unit.Effects.Armor))
            .Put("p", (int)(stats[Stat.MagicResist] + unit.Effects.Armor))
            .Put("a", 1 / unit.AttackSpeed) // seconds from blow to blow
            .Put("d", stats[Stat.AttackDamage])
            .Put("s", unit.Speed)
            .Put("ap", stats[Stat.AbilityPower]);
        if (unit is Dragon { Pose: { } pose })
            fields.Put("ao", pose).Put("as", 1f).Put("al", pose is Dragon.Sleep or Dragon.Beaten);
        if (unit is Legend legend)
            AddLegend(fields, legend);
        return fields;
    }

    static void AddLegend(Fields fields, Legend legend)
    {
        fields
            .Put("ailane", legend.Directives.Lane)
            .Put("aistance", (int)legend.Directives.Stance)
            .Put("aihome", legend.Directives.Objective?.Kind == ObjectiveKind.ReturnToBase)
            .Put("px", legend.Growth.Progress)
            .Put("sp", Spells(legend));
        if (legend.LegendSpell is { } own)
            fields.Put("su", Spell(own, own.Rules.Id));
        // the client's shop timer
        if (legend.RestLeft > 0)
            fields.Put("bc", legend.RestLeft).Put("bct", legend.RestTime);
    }

    public static FieldList Spells(Legend legend) =>
        legend.Spells.Aggregate(new FieldList(), (list, spell) => list.Add(Spell(spell, spell.Slot)));

    static Fields Spell(Spell spell, int id) =>
        new Fields(5)
            .Put("id", id)
            .Put("c", spell.Cooldown)
            .Put("t", spell.TimeLeft)
            .Put("m", spell.Rules.ManaCost)
            .Put("e", spell.IsEnabled);

    public static Fields Effects(Unit unit)
    {
        var list = new FieldList();
        foreach (var effect in unit.Effects.Active.Take(Match.StatusSlots))
        {
            var fields = new Fields(5)
                .Put("id", unit.Battle.Rules.Effects[effect.Kind].Id)
                .Put("d", effect.Time)
                .Put("t", effect.Time - (effect.Until - unit.Battle.Time));
            if (effect.Kind == EffectKind.TreeEntWisps)
                fields.Put("w", (int)effect.Amount).Put("i", $"{effect.Amount:0}");
            list.Add(fields);
        }
        return new Fields(2).Put("id", unit.Id).Put("e", list);
    }

    public static Fields Items(Legend legend)
    {
        var list = new FieldList();
        foreach (var item in legend.Bag.Items)
            list.Add(new Fields(2).Put("id", item.Rules.Id).Put("p", item.IsUsable));
        return new Fields(2).Put("id", legend.Id).Put("i", list);
    }

    public static Fields Objective(Legend legend) =>
        new Fields(3)
            .Put("id", legend.Id)
            .Put("t", legend.Directives.Objective?.Kind.ToString() ?? "None")
            .Put("target", legend.Directives.Objective?.Target?.Id ?? 0);

    public static Fields Gold(Coin coin) =>
        new Fields(5).Put("id", coin.Id).Put("gold", (int)coin.Gold).Put("x", coin.Place.X).Put("y", coin.Place.Y);

    // Every legend's kills, deaths and assists.
    public static Fields Tallies(Battle battle)
    {
        var list = new FieldList();
        foreach (var legend in battle.Sides.SelectMany(side => side.Legends))
        {
            var tally = legend.Tally;
            list.Add(new Fields(4).Put("key", legend.Key).Put("k", tally.Kills).Put("d", tally.Deaths).Put("a", tally.Assists));
        }
        return new Fields(1).Put("champions", list);
    }

    public static Fields Respawn(Legend legend) => new Fields(2).Put("id", legend.Id).Put("t", legend.RisesAt - legend.Battle.Time);

    public static Fields Control(Legend legend) => new Fields(2).Put("c", legend.Key).Put("id", legend.Directives.Steering.By?.Key ?? "");

    // Asks the side that has beaten the dragon whether to slay or to capture it, or takes the question back.
    public static Fields Fate(Unit dragon, bool isOpen) =>
        new Fields(2).Put("id", dragon.Id).Put("f", isOpen ? "EnableSlayOrCapturePanel" : "DisableSlayOrCapturePanel");

    public static Fields Walks(Unit unit, bool can) => new Fields(2).Put("id", unit.Id).Put("w", can);
}
