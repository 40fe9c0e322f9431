namespace Engine;

/// <summary>A skeletal figure in the interface, standing on the element's pivot. It animates in real time.</summary>
public sealed class FigureImage(string model, string? skin = null) : Shape
{
    // Canvas units per game unit, chosen so that drawings appear at their designed size.
    const float Unit = RigModel.UnitsPerUnit * 720 / 1080;

    public Skeleton Skeleton => field ??= new(RigModels.Get(model), skin);

    /// <summary>Where a bone is in the world of the canvas.</summary>
    public Vector3 PositionOf(Bone bone) => Owner.ToWorld(new(bone.Position * Unit, 0));

    protected internal override void Step() => Skeleton.Advance(Time.RealStep);

    protected internal override void Draw(Painter painter) => Draw(painter, 1, Matrix3x2.Identity);

    // Draws with the opacity and transform of the enclosing groups.
    internal void Draw(Painter painter, float opacity, in Matrix3x2 motion) =>
        Skeleton.Draw(painter, Matrix4x4.CreateScale(Unit) * Owner.Matrix, Color.Fade(opacity), motion);
}
