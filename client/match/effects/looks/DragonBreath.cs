// Stretches a jet of fire from the dragon's mouth to the burning ground. Unscaled, the art is `UsualLength` long.
public sealed class DragonBreath : Component
{
    const float UsualLength = 2.2f;

    SceneObject? groundFire;

    public void Setup(SceneObject onGroundFire, Figure s)
    {
        Owner.Find<FollowNamedSkeletonBone>()?.Setup("launch", s);
        groundFire = onGroundFire;
        Step();
    }

    protected override void Step()
    {
        if (!groundFire.Exists())
            return;
        var way = (groundFire.Position - Owner.Position).AsVector2();
        Owner.Angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        Owner.LocalScale = new(way.Length() / UsualLength);
    }
}
