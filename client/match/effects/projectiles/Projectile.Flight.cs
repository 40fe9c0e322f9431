// Launch and flight.
public partial class Projectile
{
    // Depth offset that draws it in front of a unit at the same position.
    const float InFront = 0.001f;

    // Within this distance it has arrived.
    const float ArrivalDistance = 0.001f;

    // How far the nose points up at the start of an arc, in game units per sixtieth of a second.
    const float Tilt = 1 / 18f;

    protected override void Step()
    {
        launchDelay -= Time.Step;
        if (launchDelay > 0)
        {
            if (Game.FindUnit(sourceUnitId) is not { } source || IsInterrupted(source))
                Remove(false);
            return;
        }
        Launch();
        Fly();
        if (timeTraveledFor > timeToDestroyAfter)
            Remove(false);
        timeTraveledFor += Time.Step;
    }

    protected bool IsInterrupted(Unit source) => isSpell && (source.isDead || source.IsStunned());

    // Moves it by one frame.
    protected virtual void Fly()
    {
        var target = Game.FindUnit(targetUnitId);
        if (target != null)
            endPosition = target.Owner.Position.AsVector2() + ranEndPos;

        var left = endPosition - position;
        var way = Pace(left.Unit);
        position = way.Length() * Time.Step + ArrivalDistance < left.Length() ? position + way * Time.Step : endPosition;
        if (shouldFlipAxis)
            Owner.LocalScale = Owner.LocalScale with { X = MathF.Abs(Owner.LocalScale.X) * (way.X < 0 ? 1 : -1) };

        float whole = Game.AdjustForEclipseRatio(endPosition - startPosition).Length(),
            done = Game.AdjustForEclipseRatio(position - startPosition).Length();
        if (whole == 0 && done == 0)
        {
            Remove(false); // start and end are the same point
            return;
        }
        float share = whole == 0 ? 1 : MathF.Min(done / whole, 1);
        PlaceAt(Height(share, target?.projectileTargetHeight ?? endZ));
        if (shouldRotate)
        {
            float nose = targetUnitId == -1 ? 0 : (1 - 2 * share) * Tilt;
            Owner.Angle = MathF.Atan2(way.Y / 60 + nose, way.X / 60) * 180 / MathF.PI;
        }
        Impact(target, share);
    }

    // The velocity in this direction, corrected for the ground's perspective.
    protected virtual Vector2 Pace(Vector2 direction) => Game.AdjustForEclipseRatio(direction * moveSpeed);

    // The height above the ground after this fraction of the distance.
    protected virtual float Height(float share, float landing) =>
        startingZ + share * (landing - startingZ) + (hasProjectileArc ? share * (1 - share) : 0);

    protected void PlaceAt(float height) =>
        Owner.Position = new(position.X, position.Y + height, position.Y * Game.Z_LAYERING_MULTIPLICATION_FACTOR - InFront);

    protected void Launch()
    {
        if (rendSet)
            return;
        rendSet = true;
        SetStartingPosition();
        Show(true);
        trail?.Active = true;
    }

    // Starts at the current position of the source unit's weapon.
    void SetStartingPosition()
    {
        sourceUnit = Game.FindUnit(sourceUnitId);
        if (sourceUnit == null)
            return;
        var foot = sourceUnit.Owner.Position;
        startPosition = foot.AsVector2();
        var weapon = sourceUnit.GetWeaponLaunchPoint();
        if (weapon == default)
            return;
        startPosition = position = startPosition with { X = weapon.X };
        startingZ = weapon.Y - foot.Y;
    }
}
