using System.Numerics;

namespace Quorvale.Battlefield;

// One cast of a spell, from the wind-up to its last hit.
sealed class SpellCast(Unit caster, Spell spell, Aim aim)
{
    // Hits closer together than this many seconds each show a projectile; slower ones share a single one.
    const float QuickSuccession = 0.45f;

    readonly Battle battle = caster.Battle;
    readonly SpellRules rules = spell.Rules;
    readonly SpellHit spellHit = new(caster, spell.Rules);
    bool isStopped,
        isBrief,
        isOver;
    Turret? turret;
    Aura? beam;

    // Fixed at the first hit; later hits use the same area.
    SpellArea area = null!;

    // A channelled spell is held until it is let go or has run its time.
    public bool IsHeld => rules.IsContinuous && !isStopped && !isBrief && !isOver;

    public void Begin()
    {
        // clients learn of a dash from its movement, not from a cast
        if (rules.Move != SpellMove.Dash)
            battle.Listener?.OnCast(caster, spell, aim);
        battle.After(rules.CastTime, Release);
    }

    // Ends a channelled spell. If it is released before it has started, it still hits once.
    public void LetGo()
    {
        if (beam == null)
            isBrief = rules.IsContinuous;
        else
            Stop();
    }

    public void Redirect(Unit target)
    {
        if (target == aim.Target)
            return;
        aim = Aim.At(target);
        if (beam == null)
            return;
        area = new(caster, rules, aim);
        battle.Listener?.OnAuraEnded(beam);
        beam = new(battle.NewVisualId(), rules.Key, target, caster);
        battle.Listener?.OnAuraStarted(beam);
    }

    void Stop()
    {
        isStopped = true;
        if (beam == null)
            return;
        battle.Listener?.OnAuraEnded(beam);
        beam = null;
        foreach (var use in rules.Self)
            caster.Effects.End(use.Effect);
    }

    void Release()
    {
        if (!caster.IsAlive || caster.IsHelpless)
        {
            isOver = true;
            return;
        }
        foreach (var use in rules.Self)
            spellHit.Give(caster, use);
        switch (rules.Move)
        {
            case SpellMove.Dash:
                Dash();
                break;
            case SpellMove.Leap:
                var landing = battle.Map.Ground.Reach(caster.Place, aim.Place);
                // a short leap takes as long as a far one, like the figure's movement
                float share = MathF.Max(0.01f, Vector2.Distance(caster.Place, Landing.Near(landing, caster)) / rules.Range);
                caster.Movement.Rush(landing, rules.MoveSpeed * share, () => Start(new(landing)), spell);
                break;
            case SpellMove.Blink:
                battle.Listener?.OnAreaEffect(caster, "vanished", caster.Place, 1, 0);
                caster.Place = battle.Map.Ground.Reach(
                    caster.Place,
                    aim.Target is { } target ? Behind(target) : Landing.Near(aim.Place, caster)
                );
                battle.Listener?.OnTeleport(caster, isRecall: false);
                // it strikes where it was aimed, although the caster comes down beside those who stand there
                Start(rules.NeedsTarget ? aim with { Place = caster.Place } : aim);
                break;
            default:
                battle.After(Flight(caster, rules, FirstStruck()), () => Start(aim));
                break;
        }
    }

    // Goes as far as the first foe, or past all of them and hits each as it comes by.
    void Dash()
    {
        area = new(caster, rules, aim);
        var to = area.End;
        var foes = area.Foes().ToList();
        if (!rules.StopsAtFirst)
            foreach (var foe in foes)
                battle.After(Vector2.Distance(caster.Place, foe.Place) / rules.MoveSpeed, () => Pass(foe));
        else if (foes.MinBy(caster.DistanceTo) is { } first)
            to = Vector2.Lerp(
                caster.Place,
                to,
                Math.Clamp((caster.DistanceTo(first) - Separation.Room(caster, first)) / rules.Range, 0, 1)
            );
        caster.Movement.Rush(battle.Map.Ground.Reach(caster.Place, to), rules.MoveSpeed, rules.StopsAtFirst ? Hit : null, spell);
    }

    void Pass(Unit foe)
    {
        if (!caster.IsAlive || !area.Foes().Contains(foe))
            return;
        spellHit.Harm(foe);
        if (rules.Push > 0)
            spellHit.Move(foe, foe.Place + area.Aside(foe) * rules.Push);
    }

    void Start(Aim at)
    {
        area = new(caster, rules, at);
        if (rules.Summons is { } kind)
            battle.Add(turret = new Turret(battle, battle.Rules.Units[kind], caster, at.Place, rules.Lasts));
        var (hits, every) = rules.IsSetUp ? ((int)rules.Lasts, 1) : (isBrief ? 1 : rules.Hits, rules.HitEvery);
        if (rules.Sweep > 0)
            Sweep(0);
        else if (area.IsZone)
            Spread(hits * every);
        else if (rules.ConeAngle > 0)
            battle.Listener?.OnConeEffect(caster, rules.Key, at.Place, rules.Range);
        else if (rules.Projectile == null && !rules.IsContinuous)
            battle.Listener?.OnUnitEffect(caster, rules.Key, at.Target ?? caster);
        if (rules.IsContinuous && at.Target is { } held)
        {
            beam = new(battle.NewVisualId(), rules.Key, held, caster);
            battle.Listener?.OnAuraStarted(beam);
        }
        Hit();
        for (int i = 1; i < hits; i++)
        {
            float share = (float)i / (hits - 1);
            battle.After(i * every, () => HitNext(share));
            if (rules.Projectile is { } shot && every < QuickSuccession)
                battle.After(MathF.Max(0, i * every - Flight(caster, rules, aim.Place)), () => Shoot(shot));
        }
        if (beam != null)
            battle.After(hits * every, Stop);
    }

    void HitNext(float share)
    {
        if (rules.Sweep > 0)
            Sweep(share);
        Hit();
    }

    // The effect stays a moment where the zone has been.
    void Sweep(float share)
    {
        area.Sweep(share);
        Spread(2 * rules.HitEvery);
    }

    // Clients see the zone, and computer players leave it.
    void Spread(float time)
    {
        battle.Listener?.OnAreaEffect(caster, rules.Key, area.Place, rules.AffectRadius, time);
        if (rules.Harms && turret == null)
            battle.Hazards.Add(caster, area.Place, rules.AffectRadius, time);
    }

    void Hit()
    {
        if (rules.IsContinuous && (!caster.IsAlive || caster.IsHelpless || !spell.Reaches(aim with { Place = aim.Target!.Place }, 2)))
            Stop();
        if (isStopped || turret is { IsAlive: false })
            return;
        int most = rules.OneTarget ? 1 : int.MaxValue;
        if (rules.Harms)
            foreach (var foe in area.Foes().OrderBy(foe => Ellipse.Distance(area.Place, foe.Place)).Take(most).ToList())
            {
                if (turret != null)
                    battle.Listener?.OnAttack(turret, foe, 1, 0);
                spellHit.Harm(foe);
            }
        if (rules.Helps)
            foreach (var friend in area.Friends().ToList())
                spellHit.Help(friend);
    }

    Vector2 Behind(Unit target) => target.Place - new Vector2(Separation.Room(caster, target) * target.Facing, 0);

    void Shoot(string shot)
    {
        // the first light leaves with the cast itself, and each later shot uses up one of those that circle the wand
        if (caster.Effects.Amount(EffectKind.TreeEntWisps) is > 1 and var lights)
            caster.Effects.Add(EffectKind.TreeEntWisps, 0, lights - 1);
        else
            caster.Effects.End(EffectKind.TreeEntWisps);
        var place = area.Somewhere(); // drawn even without a listener, so that the random numbers stay the same
        battle.Listener?.OnShot(caster, shot, place);
    }

    // A shot that flies on to the end of its range strikes as soon as it reaches somebody.
    Vector2 FirstStruck() =>
        rules.IsDirectional && rules.Hits == 1 && new SpellArea(caster, rules, aim).Foes().MinBy(caster.DistanceTo) is { } first
            ? first.Place
            : aim.Place;

    // Seconds from the end of the wind-up until the first shot arrives.
    public static float Flight(Unit caster, SpellRules rules, Vector2 place)
    {
        if (rules.Projectile is not { } shot || rules.Summons != null || rules.IsSetUp)
            return 0;
        // around the caster, foes are half the radius away on average
        float way = rules.CastType == CastType.Automatic ? rules.AffectRadius / 2 : Ellipse.Distance(caster.Place, place);
        return caster.Battle.Rules.Projectiles[shot].FlightOver(way);
    }
}
