namespace Engine;

/// <summary>A joint of a figure, or a named point attached to one.</summary>
/// <remarks>Values are in the local space of the figure's object: game units, y up, degrees counter-clockwise.</remarks>
public sealed class Bone
{
    readonly Skeleton skeleton;
    readonly int number;

    internal Bone(Skeleton skeleton, int number)
    {
        this.skeleton = skeleton;
        this.number = number;
    }

    public string Name => skeleton.Model.Joints[number].Name;

    public Vector2 Position => ToUnits(skeleton.Joint(number));

    public float Angle => AngleOf(skeleton.Joint(number));

    public Vector2 Scale
    {
        get
        {
            var joint = skeleton.Joint(number);
            float across = new Vector2(joint.M11, joint.M12).Length();
            return new(across, across == 0 ? 0 : joint.GetDeterminant() / across);
        }
    }

    /// <summary>Relative to the parent bone.</summary>
    public Vector2 LocalPosition => ToUnits(Local);

    public float LocalAngle => AngleOf(Local);

    Matrix3x2 Local
    {
        get
        {
            int parent = skeleton.Model.Joints[number].Parent;
            if (parent < 0 || !Matrix3x2.Invert(skeleton.Joint(parent), out var inverse))
                return skeleton.Joint(number);
            return skeleton.Joint(number) * inverse;
        }
    }

    static Vector2 ToUnits(in Matrix3x2 place) => new Vector2(place.M31, -place.M32) / RigModel.UnitsPerUnit;

    static float AngleOf(in Matrix3x2 place) => MathF.Atan2(-place.M12, place.M11) * (180 / MathF.PI);
}
