// The attack button, which picks its target automatically.
public sealed partial class ControlInterface
{
    // Seconds between repeats of the attack order.
    const float AttackRetryInterval = 0.1f;

    // True until the attack begins or the player walks away.
    bool hasIssuedAnAttackCommandAndAwaitingATarget;
    /// <summary>
    /// While true, Steer skips its own JoystickUpdate, whose zero direction would stop the walk,
    /// and ContinueAttacking looks for a target again on each call. Steering by hand clears it.
    /// </summary>
    bool isMovingTowardsCloseTarget;

    static UserInterface Player => UserInterface.instance!;

    void Attack()
    {
        if (!unit.Exists())
            return;
        AttackATargetInRange(unit);
        rangeIndicator.FlashRangeAroundUnit(unit);
    }

    /// <summary>
    /// Steer calls this after moving the legend, so it sees this frame's goal.
    /// </summary>
    void ContinueAttacking(Unit unit)
    {
        if (unit.IsInAttackAnimation())
            hasIssuedAnAttackCommandAndAwaitingATarget = false;
        if (WasPressed(Keys.Space))
            Attack();
        else if (isMovingTowardsCloseTarget)
            AttackATargetInRange(unit);
        var mark = Player.unitControlEffect;
        // A goal that is neither the legend's place nor ownGoal came from the server, such as the
        // approach to a clicked enemy. The mark then stays although its target is still out of
        // range.
        bool isOnItsWay = unit.serverGoalPosition != unit.position && unit.serverGoalPosition != ownGoal;
        if (mark.CurrentTarget is { } target && (!IsFoe(target) || !unit.IsInRange(target) && !isOnItsWay && !mark.IsNew))
            mark.ClearTarget();
    }

    /// <summary>
    /// A held key repeats the whole attack, including the range flash. Without it, only a pending
    /// order is sent again.
    /// </summary>
    void KeepTryingToAttackIfDidntHaveTarget()
    {
        if (!Owner.IsActive) // timers keep firing while no legend is controlled
            return;
        if (IsHeld(Keys.Space))
            Attack();
        else if (hasIssuedAnAttackCommandAndAwaitingATarget && unit.Exists())
            AttackATargetInRange(unit);
    }

    // Attacks a target in range, or else walks towards a nearby one.
    void AttackATargetInRange(Unit unit)
    {
        // Cleared on each try and set again only if the walk goes on, so it ends once a target is
        // in range or no near foe is left.
        isMovingTowardsCloseTarget = false;
        if (FindTarget(unit) is { } target)
        {
            hasIssuedAnAttackCommandAndAwaitingATarget = true;
            Player.unitControlEffect.CreateAttackTargetArrows(target);
            unit.ControlCommandAttackTarget(target.id);
        }
        else if (FindNearest(unit) is { } near && unit.IsInCloseRange(near) && IsInSight(unit.position, near.position))
        {
            isMovingTowardsCloseTarget = true;
            JoystickUpdate(unit, (near.position - unit.position).Unit);
        }
    }

    static Unit? FindTarget(Unit unit)
    {
        // Starting from the marked target keeps it on a tie. With 300 health, a marked creep stays
        // against another with 300, but loses to one with 200 or to a legend in range.
        var choice = Player.unitControlEffect.CurrentTarget is { } last && IsFoe(last) && unit.IsInRange(last) ? last : null;
        foreach (var other in Game.instance!.units.Values)
            if (IsFoe(other) && unit.IsInRange(other) && IsBetter(other, choice))
                choice = other;
        return choice;
    }

    // Prefers legends, then the lowest health. A tower also replaces a creep that was found first.
    static bool IsBetter(Unit unit, Unit? choice) =>
        choice == null
        || (unit.isChampion == choice.isChampion ? unit.IsTower() && !choice.IsTower() || unit.health < choice.health : unit.isChampion);

    /// <summary>
    /// Measures to the edge of the body: a foe 5 away with radius 2 counts as 3 and beats one 4
    /// away with radius 0.5. There is no distance limit here; the caller checks that.
    /// </summary>
    static Unit? FindNearest(Unit unit)
    {
        Unit? nearest = null;
        float least = float.PositiveInfinity;
        foreach (var other in Game.instance!.units.Values)
            if (IsFoe(other) && Vector2.Distance(unit.position, other.position) - other.bodyRadius is var distance && distance < least)
                (nearest, least) = (other, distance);
        return nearest;
    }

    static bool IsFoe(Unit unit) => unit.Exists() && !unit.isDead && !unit.Hidden && !unit.isOwnedByUser && unit.CanBeHarmed;

    /// <summary>
    /// Only the "Boundaries" layer stops the ray, so forests that Boundaries puts in the "Water"
    /// layer do not block it.
    /// </summary>
    static bool IsInSight(Vector2 from, Vector2 to) => Colliders.Ray(from, to - from, Vector2.Distance(from, to), "Boundaries") == null;
}
