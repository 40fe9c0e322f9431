// Keeps an object on a bone of a figure.
public class FollowSkeletonBone : Component
{
    public bool followRotation;

    // Offset from the bone; mirrored with the figure.
    public Vector3 seperation;

    SceneObject? f;
    Bone? bone;

    // Takes effect in the current frame. `follow` is the object that holds the figure.
    public virtual void Setup(Bone? followBone, SceneObject follow)
    {
        bone = followBone;
        f = follow;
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
