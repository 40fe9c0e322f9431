namespace Engine;

/// <summary>A skeletal figure in the world, standing at the object's position. A negative x scale makes it face left.</summary>
public sealed class Figure(string model, string? skin = null) : Drawable
{
    public Skeleton Skeleton => field ??= new(RigModels.Get(model), skin);

    /// <summary>Multiplies the colours; its opacity fades the figure as one.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Where a bone is in the world.</summary>
    public Vector3 PositionOf(Bone bone) => Owner.ToWorld(new(bone.Position, 0));

    public override Box Bounds => Skeleton.Model.Box.Placed(Owner.Matrix);

    /// <summary>Where its face is in the world while it stands.</summary>
    public Box Face => Skeleton.Model.Face.Placed(Owner.Matrix);

    protected internal override void Step() => Skeleton.Advance(Time.Step);

    protected internal override void Draw(Painter painter) => Skeleton.Draw(painter, Owner.Matrix, Color);
}
