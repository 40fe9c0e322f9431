// Fire from the dragon's mouth to the ground that burns. Its jet is made for a certain length.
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
