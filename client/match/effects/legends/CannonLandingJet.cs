// The jet on which a cannoneer comes down. It follows his cannon, but its glow stays where it was lit.
public sealed class CannonLandingJet : FollowSkeletonBone
{
    public required SceneObject glow;

    // From the bone to the glow.
    public Vector3 glowSeperation;

    Vector3 lit;

    public override void Setup(Bone? followBone, SceneObject follow)
    {
        base.Setup(followBone, follow);
        lit = Owner.Position + glowSeperation;
        glow.Position = lit;
    }

    protected override void Step()
    {
        base.Step();
        glow.Position = lit;
    }
}
