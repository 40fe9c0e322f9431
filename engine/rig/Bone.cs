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

    static Vector2 ToUnits(in Matrix3x2 place) => new Vector2(place.M31, -place.M32) / RigModel.UnitsPerUnit;

    static float AngleOf(in Matrix3x2 place) => MathF.Atan2(-place.M12, place.M11) * (180 / MathF.PI);
}
