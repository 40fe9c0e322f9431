/// The same for a joint that is known by name.
public sealed class FollowNamedSkeletonBone : FollowSkeletonBone
{
    public string boneName = "";
    public Figure? skeletalAnimation;

    public Vector3 CurrentPosition => Owner.Position;

    protected override void FirstStep()
    {
        if (skeletalAnimation.Exists())
            Setup(boneName, skeletalAnimation);
    }

    public void Setup(string boneToAttachTo, Figure newAnim)
    {
        (boneName, skeletalAnimation) = (boneToAttachTo, newAnim);
        var bone = newAnim.Skeleton.FindBone(boneToAttachTo);
        if (bone == null)
            Log.WarnOnce($"No bone found to attach: {boneToAttachTo}");
        Setup(bone, newAnim.Owner);
    }
}
