// Keeps an object on a joint of a figure.
public class FollowSkeletonBone : Component
{
    // Turns with it too.
    public bool followRotation;

    // Beside the joint; mirrored with the figure.
    public Vector3 seperation;

    SceneObject? f;
    Bone? bone;

    // From now on, in this frame already. `follow` carries the figure.
    public virtual void Setup(Bone? followBone, SceneObject follow)
    {
        (bone, f) = (followBone, follow);
        Step();
    }

    protected override void Step()
    {
        if (bone == null || !f.Exists())
            return;
        Owner.Position = f.ToWorld(new(bone.Position, 0)) + seperation * f.WorldScale.X;
        if (!followRotation)
            return;
        var (sin, cos) = MathF.SinCos(bone.Angle * MathF.PI / 180);
        var way = Vector3.TransformNormal(new(cos, sin, 0), f.Matrix);
        Owner.Angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
    }
}
