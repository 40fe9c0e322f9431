// From the launch to the target.
public partial class Projectile
{
    // Depth by which it is drawn before a unit on the same ground.
    const float InFront = 0.001f;

    // So near to its end it is there.
    const float Arrived = 0.001f;

    // Steepness of the nose at the start of an arc, as a share of a game unit for each sixtieth of a second.
    const float Tilt = 1 / 18f;

    protected override void Step()
    {
        launchDelay -= Time.Step;
        if (launchDelay > 0)
        {
            if (Game.FindUnit(sourceUnitId) == null)
                Remove(false);
            return;
        }
        if (!hasLaunched)
            Launch();
        Fly();
        if (timeTraveledFor > timeToDestroyAfter)
            Remove(false);
        timeTraveledFor += Time.Step;
    }

    // What it flies in this frame.
    protected virtual void Fly()
    {
        var target = Game.FindUnit(targetUnitId);
        if (target != null)
            endPosition = target.Owner.Position.AsVector2() + ranEndPos;

        var left = endPosition - position;
        var way = Pace(left.Unit);
        position = way.Length() * Time.Step + Arrived < left.Length() ? position + way * Time.Step : endPosition;
        if (shouldFlipAxis)
            Owner.LocalScale = Owner.LocalScale with { X = MathF.Abs(Owner.LocalScale.X) * (way.X < 0 ? 1 : -1) };

        float whole = Game.AdjustForEclipseRatio(endPosition - startPosition).Length(),
            done = Game.AdjustForEclipseRatio(position - startPosition).Length();
        if (whole == 0 && done == 0)
        {
            Remove(false); // there is no way to fly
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

    // Game units a second in this direction. The ground is seen at a slant.
    protected virtual Vector2 Pace(Vector2 direction) => Game.AdjustForEclipseRatio(direction * moveSpeed);

    // Over the ground, after this share of the way.
    protected virtual float Height(float share, float landing) =>
        startingZ + share * (landing - startingZ) + (hasProjectileArc ? share * (1 - share) : 0);

    protected void PlaceAt(float height) =>
        Owner.Position = new(position.X, position.Y + height, position.Y * Game.Z_LAYERING_MULTIPLICATION_FACTOR - InFront);

    void Launch()
    {
        hasLaunched = true;
        SetStartingPosition();
        Show(true);
        trail?.Active = true;
    }

    // At its source's weapon, wherever that is by now.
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
