// Keeps an element on a bone of a figure in the interface.
public sealed class UITrackSkeletonBone : Component
{
    public required FigureImage skeleton;
    public required string boneName;

    Bone? bone;

    protected override void FirstStep() => bone = skeleton.Skeleton.FindBone(boneName);

    protected override void LateStep()
    {
        if (bone != null)
            Owner.Position = skeleton.PositionOf(bone);
    }
}
