using System.Numerics;

namespace Quorvale.Battlefield;

// A spell in its slot: when it can be cast, and what it costs.
sealed class Spell(Unit owner, SpellRules rules, int slot)
{
    // The slot number that the client uses for the legend spell.
    public const int LegendSlot = -2;

    // Extra range, since players aim at where a target was a moment ago.
    const float AllowedMiss = 0.8f;

    float readyAt;
    SpellCast? currentCast;

    // A channelled spell that has not ended yet.
    public bool IsHeld => currentCast is { IsHeld: true };

    public SpellRules Rules => rules;
    public int Slot => slot;

    public float Cooldown => rules.Cooldown * (1 - owner.Stats[Stat.Cooldown]);
    public float TimeLeft => MathF.Max(0, readyAt - owner.Battle.Time);

    // The first spell is always unlocked.
    public bool IsUnlocked => slot == 0 || owner.Level >= rules.UnlockLevel;

    // False while the caster is stunned or silenced.
    public bool IsEnabled => !owner.IsHelpless && !owner.Effects.Has(EffectKind.Silence);

    public bool IsReady => IsUnlocked && IsEnabled && TimeLeft == 0 && owner.Mana >= rules.ManaCost && owner.IsAlive && !owner.IsBusy;

    public bool Reaches(Aim aim, float more = 0) =>
        rules.CastType == CastType.Automatic
        || rules.IsDirectional
        || Ellipse.Distance(owner.Place, aim.Place) <= rules.Range + (aim.Target?.Radius ?? 0) + more;

    // The place, moved towards the caster if it is out of range.
    public Vector2 Within(Vector2 place)
    {
        float far = Ellipse.Distance(owner.Place, place);
        return far <= rules.Range ? place : Vector2.Lerp(owner.Place, place, rules.Range / far);
    }

    public bool Suits(Unit target) =>
        target.IsAlive
        && target is not Building
        && !target.IsHiddenFrom(owner.Side)
        && rules.TargetType switch
        {
            TargetType.Enemy => target.IsFoeOf(owner),
            TargetType.Ally => !target.IsFoeOf(owner),
            _ => true,
        };

    public bool Cast(Aim aim)
    {
        if (!IsReady || !Reaches(aim, AllowedMiss) || (aim.Target != null ? !Suits(aim.Target) : rules.NeedsTarget))
            return false;
        owner.Reveal();
        owner.Mana -= rules.ManaCost;
        readyAt = owner.Battle.Time + Cooldown;
        owner.Movement.Stop();
        owner.Face(aim.Place);
        owner.BusyUntil = owner.Battle.Time + rules.CastTime;
        owner.MarkChanged();
        currentCast = new(owner, this, aim);
        currentCast.Begin();
        return true;
    }

    // Ends a channelled spell.
    public void Release() => currentCast?.LetGo();

    // Turns a channelled spell to another unit.
    public void Redirect(Unit target)
    {
        if (IsHeld && Suits(target) && Reaches(Aim.At(target)))
            currentCast!.Redirect(target);
    }

    public void Hasten(float seconds)
    {
        readyAt -= seconds;
        owner.MarkChanged();
    }
}
