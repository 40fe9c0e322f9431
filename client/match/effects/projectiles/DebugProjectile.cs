// Never seen and never arrives: it only shows developers where the server sends a projectile.
public sealed class DebugProjectile : Projectile
{
    public Vector3 currentTargetPosition;
    public Unit? targetUnit;

    protected override void Step()
    {
        currentTargetPosition = new(endPosition, 0);
        targetUnit = Game.FindUnit(targetUnitId) ?? targetUnit;
    }
}
