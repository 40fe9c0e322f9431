/*
 * Runs a spell on the battle's timers. Begin waits for the cast time, Release gives the caster its
 * own effects and moves it if the spell says so, and Start fixes the area, shows the effect, hits
 * once and books the remaining hits. Booked calls are not cancelled: each Hit checks isStopped and
 * the turret when its time comes. LetGo can come at any point, and beam tells it whether a held
 * spell has started.
 */
using System.Numerics;

namespace Quorvale.Battlefield;

// One casting of a spell, from the gesture to its last hit.
sealed class SpellWork(Unit caster, Spell spell, Aim aim)
{
    // Hits in quick succession are shots of their own; with slower ones a single shot goes on working.
    const float QuickSuccession = 0.45f;

    readonly Battle battle = caster.Battle;
    readonly SpellRules rules = spell.Rules;
    readonly SpellBlow blow = new(caster, spell.Rules);
    bool isStopped,
        isBrief;
    Turret? turret;
    Aura? beam;

    // Where it happens. Hits that follow stay there.
    SpellArea area = null!;

    public void Begin()
    {
        // a dash is told by its movement alone
        if (rules.Move != SpellMove.Dash)
            battle.Audience?.Casts(caster, spell, aim);
        battle.After(rules.CastTime, Release);
    }

    // Of a spell that is held. A mere click is not in vain: it works once.
    public void LetGo()
    {
        if (beam == null)
            isBrief = rules.IsContinuous;
        else
            Stop();
    }

    void Stop()
    {
        // Silences the hits still booked. A second call, such as the timer's after LetGo, finds no
        // beam and ends nothing twice.
        isStopped = true;
        if (beam == null)
            return;
        battle.Audience?.Ends(beam);
        beam = null;
        foreach (var use in rules.Self)
            caster.Effects.End(use.Effect);
    }

    void Release()
    {
        // A caster who dies or becomes helpless during the wind-up loses the cast here, before any
        // effect is given.
        if (!caster.IsAlive || caster.IsHelpless)
            return;
        foreach (var use in rules.Self)
            blow.Give(caster, use);
        switch (rules.Move)
        {
            case SpellMove.Dash:
                Dash();
                break;
            case SpellMove.Leap:
                var landing = battle.Map.Ground.Reach(caster.Place, aim.Place);
                caster.Legs.Rush(landing, rules.MoveSpeed, () => Start(new(landing)), spell);
                break;
            case SpellMove.Blink:
                battle.Audience?.Marks(caster, "vanished", caster.Place, 1, 0);
                caster.Place = battle.Map.Ground.Reach(caster.Place, aim.Target is { } target ? Behind(target) : aim.Place);
                battle.Audience?.Jumps(caster, isRecall: false);
                Start(aim with { Place = caster.Place });
                break;
            default:
                battle.After(Flight(), () => Start(aim));
                break;
        }
    }

    // Hits everybody on its way, or goes only as far as the first.
    void Dash()
    {
        // Must be set before the rush, since Hit reads it, and it remembers where the caster stood
        // at the start of the dash.
        area = new(caster, rules, aim);
        var to = area.End;
        // The line's end is Range away, so with range 6 a first foe at distance 3 gives 0.5 and
        // halves the way.
        if (rules.StopsAtFirst && area.Foes().MinBy(caster.DistanceTo) is { } first)
            to = Vector2.Lerp(caster.Place, to, MathF.Min(1, caster.DistanceTo(first) / rules.Range));
        caster.Legs.Rush(battle.Map.Ground.Reach(caster.Place, to), rules.MoveSpeed, Hit, spell);
    }

    void Start(Aim at)
    {
        area = new(caster, rules, at);
        if (rules.Summons is { } kind)
            battle.Add(turret = new Turret(battle, battle.Rules.Units[kind], caster, at.Place, rules.Lasts));
        // An object that lasts 8.5 seconds hits 8 times, at seconds 0 to 7. A held spell let go
        // during the wind-up gets one hit.
        var (hits, every) = rules.IsSetUp ? ((int)rules.Lasts, 1) : (isBrief ? 1 : rules.Hits, rules.HitEvery);
        if (area.IsZone)
            battle.Audience?.Marks(caster, rules.Key, area.Place, rules.AffectRadius, hits * every);
        else if (rules.ConeAngle > 0)
            battle.Audience?.Sprays(caster, rules.Key, at.Place, rules.Range);
        else if (rules.Projectile == null && !rules.IsContinuous)
            battle.Audience?.Touches(caster, rules.Key, at.Target ?? caster);
        // Set before the first Hit, which may already call Stop; the beam's end is then announced,
        // and no closing timer is booked below.
        if (rules.IsContinuous && at.Target is { } held)
            battle.Audience?.Begins(beam = new(battle.NewShow(), rules.Key, held, caster));
        Hit();
        for (int i = 1; i < hits; i++)
        {
            battle.After(i * every, Hit);
            // Sent early by its flight time, so that it lands with its hit: hit 3 at 0.2 second
            // steps and a flight of 0.25 leave at 0.35. The random place is drawn now, with or
            // without an audience.
            if (rules.Projectile is { } shot && every < QuickSuccession)
                Shoot(shot, area.Somewhere(), MathF.Max(0, i * every - Flight()));
        }
        if (beam != null)
            battle.After(hits * every, Stop);
    }

    void Hit()
    {
        // The range is measured to where the target stands now, with 2 to spare. This reads
        // aim.Target, so a held spell has to be cast at a unit.
        if (rules.IsContinuous && (!caster.IsAlive || caster.IsHelpless || !spell.Reaches(aim with { Place = aim.Target!.Place }, 2)))
            Stop();
        if (isStopped || turret is { IsAlive: false })
            return;
        // Foes are sorted by distance from the area's place, so a limit of one picks the nearest.
        // Friends are not limited.
        int most = rules.OneTarget ? 1 : int.MaxValue;
        if (rules.Harms)
            foreach (var foe in area.Foes().OrderBy(foe => Ellipse.Distance(area.Place, foe.Place)).Take(most).ToList())
            {
                if (turret != null)
                    battle.Audience?.Strikes(turret, foe, 1, 0);
                blow.Harm(foe);
            }
        if (rules.Helps)
            foreach (var friend in area.Friends().ToList())
                blow.Help(friend);
    }

    /// <summary>
    /// With radii 0.5 and 0.4 and a Facing of 1, this is 0.9 to the left of the target, so the two
    /// just touch.
    /// </summary>
    Vector2 Behind(Unit target) => target.Place - new Vector2((target.Radius + caster.Radius) * target.Facing, 0);

    void Shoot(string shot, Vector2 place, float delay) => battle.After(delay, () => battle.Audience?.Shoots(caster, shot, place));

    /// <summary>
    /// Zero for spells without a projectile, for summons and for placed objects, so nothing delays
    /// their start.
    /// </summary>
    float Flight() =>
        rules.Projectile is { } shot && rules.Summons == null && !rules.IsSetUp
            ? battle.Rules.Projectiles[shot].FlightOver(Ellipse.Distance(caster.Place, aim.Place))
            : 0;
}
