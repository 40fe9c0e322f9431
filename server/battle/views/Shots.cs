using System.Numerics;
using Engine;

namespace Quorvale.Battlefield;

// Sends the commands for attacks, spell casts and their projectiles.
sealed class Shots(Battle battle, Broadcaster broadcaster)
{
    const string Boomerang = "cardBoomerang",
        Roots = "treeRoots",
        Rabbit = "rabbit";

    readonly Rays rays = new(battle, broadcaster);

    public void Strike(Unit unit, Unit target, float duration, float damage)
    {
        if (unit is Tower { HasLaser: true } tower)
        {
            rays.Strike(tower, target, duration);
            return;
        }
        string? shot = unit.Effects.Has(EffectKind.ElvenArcherBurnActivated) ? "fireArrow" : unit.Rules.Projectile;
        broadcaster.Tell("a", Attack(unit, Aim.At(target), duration, damage, -1, shot), unit);
    }

    public void Cast(Unit unit, Spell spell, Aim aim)
    {
        var rules = spell.Rules;
        if (unit is Dragon)
            SweepFire(unit, rules, aim);
        aim = EndOf(unit, rules, aim);
        // the shot leaves after this share of the attack time
        float duration = rules.CastTime / unit.Rules.AttackStrikeTime;
        bool hasOwnWay = rules.Projectile is Boomerang or Roots || rules.Summons != null || rules.IsSetUp;
        broadcaster.Tell("a", Attack(unit, aim, duration, 0, spell.Slot, hasOwnWay ? null : rules.Projectile), unit);
        if (unit is Legend && CastMark.Of(unit, rules, aim) is { } mark)
            broadcaster.Tell("e", mark, unit);
        if (rules.Move == SpellMove.Blink && unit.Rules.Key == "magician")
            Trick(unit, MagicTrick.IntoRabbits);
        if (rules.Projectile == Boomerang)
            AfterWindUp(unit, rules, () => ThrowBoomerang(unit, aim.Place, rules));
        else if (rules.Projectile == Roots)
            AfterWindUp(unit, rules, () => GrowRoots(unit, aim));
        else if (rules.Projectile == Rabbit)
            AfterWindUp(unit, rules, () => ReleaseRabbits(unit, aim.Place, rules));
    }

    // Unless the caster falls or is stunned before.
    void AfterWindUp(Unit unit, SpellRules rules, Action release) =>
        battle.After(
            rules.CastTime,
            () =>
            {
                if (unit.IsAlive && !unit.IsHelpless)
                    release();
            }
        );

    // Only a targeted spell follows its target. A directional one flies to the end of its range.
    static Aim EndOf(Unit unit, SpellRules rules, Aim aim) =>
        rules.NeedsTarget ? aim
        : rules.IsDirectional ? new(new SpellArea(unit, rules, aim).End)
        : rules.CastType == CastType.Automatic && rules.Projectile != null ? new(new SpellArea(unit, rules, aim).Somewhere())
        : new(aim.Place);

    public void Shoot(Unit unit, string projectile, Vector2 place) =>
        broadcaster.Tell("up", Shot(battle.NewVisualId(), unit, projectile, place), unit);

    // It belongs to nobody any more, as the unit that has thrown it may be out of sight.
    public void Bounce(string projectile, Unit from, Unit to)
    {
        var shot = battle.Rules.Projectiles[projectile];
        var fields = new Fields(10)
            .Put("id", battle.NewVisualId())
            .Put("p", shot.Id)
            .Put("s", from.Id)
            .Put("t", to.Id)
            .Put("m", shot.Speed);
        broadcaster.Tell("p", fields.Put("sx", from.Place.X).Put("sy", from.Place.Y).Put("tx", to.Place.X).Put("ty", to.Place.Y), from);
    }

    // The dragon's fire moves from one end of its way to the other as long as it burns.
    void SweepFire(Unit dragon, SpellRules rules, Aim aim)
    {
        var (start, end) = new SpellArea(dragon, rules, aim).Way;
        var fields = new Fields(7).Put("id", dragon.Id).Put("x", start.X).Put("y", start.Y).Put("dx", end.X).Put("dy", end.Y);
        broadcaster.Tell("customUnitCommand", fields.Put("sd", rules.CastTime).Put("t", rules.Hits * rules.HitEvery), dragon);
    }

    // The boomerang flies out, bursts and returns.
    void ThrowBoomerang(Unit unit, Vector2 place, SpellRules rules)
    {
        const float stays = 1.04f;
        int id = battle.NewVisualId();
        float flight = battle.Rules.Projectiles[Boomerang].FlightOver(Vector2.Distance(unit.Place, place)),
            turns = flight + stays;
        broadcaster.Tell("up", Shot(id, unit, Boomerang, place).Put("rD", stays).Put("bR", rules.AffectRadius), unit);
        battle.After(turns, () => broadcaster.Tell("up", new Fields(2).Put("id", id).Put("nt", unit.Id), unit));
        battle.After(
            turns + flight,
            () =>
            {
                broadcaster.Tell("dp", new Fields(1).Put("id", id)); // also to those who have lost sight of the thrower
                Trick(unit, MagicTrick.Catch);
            }
        );
    }

    public void Trick(Unit unit, MagicTrick trick) =>
        broadcaster.Tell("customUnitCommand", new Fields(2).Put("id", unit.Id).Put("r", (int)trick), unit);

    // They reach each foe when it is struck.
    void GrowRoots(Unit unit, Aim aim)
    {
        const float delay = 0.9f; // the client adds it to the time of arrival
        float arrival = battle.Rules.Projectiles[Roots].FlightOver(Ellipse.Distance(unit.Place, aim.Place));
        var fields = new Fields(9).Put("type", "roots").Put("uID", unit.Id).Put("p", Roots).Put("px", unit.Place.X).Put("py", unit.Place.Y);
        fields.Put("tx", aim.Place.X).Put("ty", aim.Place.Y).Put("it", arrival - delay);
        broadcaster.Tell("cue", aim.Target == null ? fields : fields.Put("tID", aim.Target.Id), unit);
    }

    // Two more rabbits follow the first, one on each side of its path.
    void ReleaseRabbits(Unit unit, Vector2 place, SpellRules rules)
    {
        const float apart = 0.12f;
        var way = Vector2.Normalize(place - unit.Place) * rules.AffectRadius * 0.6f;
        var aside = new Vector2(-way.Y, way.X);
        battle.After(apart, () => Shoot(unit, Rabbit, place + aside));
        battle.After(2 * apart, () => Shoot(unit, Rabbit, place - aside));
    }

    Fields Shot(int id, Unit unit, string projectile, Vector2 place)
    {
        var shot = battle.Rules.Projectiles[projectile];
        return new Fields(13)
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
            .Put("m", shot.Speed);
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
