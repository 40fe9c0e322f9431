// Keeps an object on a bone that is looked up by name.
public sealed class FollowNamedSkeletonBone : FollowSkeletonBone
{
    public string boneName = "";
    public Figure? skeletonAnimation;

    public Vector3 CurrentPosition => Owner.Position;

    /// <summary>
    /// Serves objects whose figure was assigned beforehand; without one, nothing is followed until
    /// Setup is called.
    /// </summary>
    protected override void FirstStep()
    {
        if (skeletonAnimation.Exists())
            Setup(boneName, skeletonAnimation);
    }

    public void Setup(string boneToAttachTo, Figure newAnim)
    {
        boneName = boneToAttachTo;
        skeletonAnimation = newAnim;
        // An unknown name only logs a warning. The base class then gets null, and its Step leaves
        // the object where it is.
        var bone = newAnim.Skeleton.FindBone(boneToAttachTo);
        if (bone == null)
            Log.WarnOnce($"No bone found to attach: {boneToAttachTo}");
        Setup(bone, newAnim.Owner);
    }
}
