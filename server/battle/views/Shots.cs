using System.Numerics;
using Engine;

namespace Quorvale.Battlefield;

/// Tells of blows, of the gestures of spells and of what flies from them.
sealed class Shots(Battle battle, Herald herald)
{
    const string Boomerang = "cardBoomerang";

    public void Strike(Unit unit, Unit target, float duration, float damage) =>
        herald.Tell("a", Attack(unit, Aim.At(target), duration, damage, -1, unit.Rules.Projectile), unit);

    public void Cast(Unit unit, Spell spell, Aim aim)
    {
        if (unit is Dragon)
            herald.Tell("customUnitCommand", new Fields(3).Put("id", unit.Id).Put("x", aim.Place.X).Put("y", aim.Place.Y), unit);
        // the shot leaves after this share of the attack time
        float duration = spell.Rules.CastTime / unit.Rules.AttackStrikeTime;
        bool isThrown = spell.Rules.Projectile == Boomerang;
        string? shot = isThrown || spell.Rules.Summons != null ? null : spell.Rules.Projectile;
        herald.Tell("a", Attack(unit, aim, duration, 0, spell.Slot, shot), unit);
        if (isThrown)
            Throw(unit, aim.Place, spell.Rules);
    }

    public void Shoot(Unit unit, string projectile, Vector2 place) => herald.Tell("up", Shot(battle.NewShow(), unit, projectile, place, 0), unit);

    /// Out, a burst, and home again.
    void Throw(Unit unit, Vector2 place, SpellRules rules)
    {
        const float stays = 1.04f;
        int id = battle.NewShow();
        float flight = battle.Rules.Projectiles[Boomerang].FlightOver(Vector2.Distance(unit.Place, place)), turns = rules.CastTime + flight + stays;
        herald.Tell("up", Shot(id, unit, Boomerang, place, rules.CastTime).Put("rD", stays).Put("bR", rules.AffectRadius), unit);
        battle.After(turns, () => herald.Tell("up", new Fields(2).Put("id", id).Put("nt", unit.Id), unit));
        battle.After(turns + flight, () => herald.Tell("dp", new Fields(1).Put("id", id), unit));
    }

    Fields Shot(int id, Unit unit, string projectile, Vector2 place, float delay)
    {
        var shot = battle.Rules.Projectiles[projectile];
        return new Fields(14)
            .Put("id", id)
            .Put("p", shot.Id)
            .Put("uID", unit.Id)
            .Put("s", unit.Id)
            .Put("t", -1)
            .Put("sx", unit.Place.X)
            .Put("sy", unit.Place.Y)
            .Put("tx", place.X)
            .Put("ty", place.Y)
            .Put("d", 0)
            .Put("m", shot.Speed)
            .Put("l", delay);
    }

    Fields Attack(Unit unit, Aim aim, float duration, float damage, int animation, string? projectile)
    {
        var fields = new Fields(12)
            .Put("s", unit.Id)
            .Put("t", aim.Target?.Id ?? -1)
            .Put("d", (int)damage)
            .Put("sx", unit.Place.X)
            .Put("sy", unit.Place.Y)
            .Put("tx", aim.Place.X)
            .Put("ty", aim.Place.Y)
            .Put("as", duration)
            .Put("id", animation);
        if (projectile == null)
            return fields;
        int kind = battle.Rules.Projectiles[projectile].Id;
        // legends bring their own shots, the others share theirs
        return unit is Legend ? fields.Put("up", kind).Put("uID", unit.Id) : fields.Put("p", kind);
    }
}
