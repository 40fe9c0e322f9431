// The attack button finds its target itself.
public sealed partial class ControlInterface
{
    // Seconds until the order is given again.
    const float AttackRetryPause = 0.1f;

    // Until the blow begins, or the player walks away.
    bool hasIssuedAnAttackCommandAndAwaitingATarget;
    bool isMovingTowardsCloseTarget;

    static UserInterface Player => UserInterface.instance!;

    void Attack()
    {
        if (!unit.Exists())
            return;
        AttackATargetInRange(unit);
        rangeIndicator.FlashRangeAroundUnit(unit);
    }

    void GoOnAttacking(Unit unit)
    {
        if (unit.IsInAttackAnimation())
            hasIssuedAnAttackCommandAndAwaitingATarget = false;
        if (Input.WasPressed(Keys.Space))
            Attack();
        else if (isMovingTowardsCloseTarget)
            AttackATargetInRange(unit);
        var mark = Player.unitControlEffect;
        bool isOnItsWay = unit.serverGoalPosition != unit.position && unit.serverGoalPosition != ownGoal;
        if (mark.CurrentTarget is { } target && (target.isDead || !unit.IsInRange(target) && !isOnItsWay && !mark.IsNew))
            mark.ClearTarget();
    }

    void KeepTryingToAttackIfDidntHaveTarget()
    {
        if (!Owner.IsActive) // timed calls go on while no legend is in hand
            return;
        if (Input.IsHeld(Keys.Space))
            Attack();
        else if (hasIssuedAnAttackCommandAndAwaitingATarget && unit.Exists())
            AttackATargetInRange(unit);
    }

    // Strikes who is in reach, or else walks up to who is close.
    void AttackATargetInRange(Unit unit)
    {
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
        var choice = Player.unitControlEffect.CurrentTarget is { } last && IsFoe(last) && unit.IsInRange(last) ? last : null;
        foreach (var other in Game.instance!.units.Values)
            if (IsFoe(other) && unit.IsInRange(other) && IsBetter(other, choice))
                choice = other;
        return choice;
    }

    // Legends before all others, then the weakest. A tower is also better than a creep that was found first.
    static bool IsBetter(Unit unit, Unit? choice) =>
        choice == null
        || (unit.isChampion == choice.isChampion ? unit.IsTower() && !choice.IsTower() || unit.health < choice.health : unit.isChampion);

    static Unit? FindNearest(Unit unit)
    {
        Unit? nearest = null;
        float least = float.PositiveInfinity;
        foreach (var other in Game.instance!.units.Values)
            if (IsFoe(other) && Vector2.Distance(unit.position, other.position) - other.bodyRadius is var far && far < least)
                (nearest, least) = (other, far);
        return nearest;
    }

    static bool IsFoe(Unit unit) => unit.Exists() && !unit.isDead && !unit.Hidden && !unit.isOwnedByUser;

    static bool IsInSight(Vector2 from, Vector2 to) => Colliders.Ray(from, to - from, Vector2.Distance(from, to), "Boundaries") == null;
}
