// The fire from the dragon's mouth. It reaches to the burning ground and stays aimed at it.
public sealed class DragonBreath : Component
{
    // Divides the distance to give the particles' speed.
    const float distanceEqualizer = 2.1f;

    public required Particles[] pSystems;

    // Tongues of flame at the mouth, which only face left or right, and the jet.
    public required SceneObject fireSpikes,
        mainFire;

    SceneObject? groundFire;

    public void Setup(SceneObject onGroundFire, Figure s)
    {
        Owner.Find<FollowNamedSkeletonBone>()?.Setup("launch", s);
        groundFire = onGroundFire;
        AimFire();
        SetDistance(Way.Length(), s.Owner.WorldScale.X < 0 ? -1 : 1);
    }

    Vector2 Way => groundFire.Exists() ? (groundFire.Position - Owner.Position).AsVector2() : Vector2.UnitX;

    // `flip` is -1 when the dragon faces left.
    void SetDistance(float distance, int flip)
    {
        FlameDistance.Stretch(pSystems, distance, distanceEqualizer);
        fireSpikes.LocalScale = new(flip, 1, 1);
    }

    protected override void Step() => AimFire();

    void AimFire()
    {
        if (groundFire.Exists())
            mainFire.LocalAngle = MathF.Atan2(Way.Y, Way.X) * 180 / MathF.PI;
    }
}
