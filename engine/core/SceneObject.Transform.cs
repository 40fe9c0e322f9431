/*
 * Keeps an object's position, angles and scale relative to its parent, and derives the world
 * matrix from them when it is asked for. The setters mark the object and its descendants as moved;
 * reading Matrix then recalculates it, along with stale ones above. World position, angle and
 * scale are worked out through the parents, and their setters convert back to local values. An
 * interface element takes its local x and y from its Place.
 */
namespace Engine;

/// <summary>Where an object is. Units are game units in the world and canvas units in the interface, y up, angles in degrees.</summary>
public sealed partial class SceneObject
{
    Vector3 localPosition,
        localAngles;
    Vector3 localScale = Vector3.One;
    Matrix4x4 world = Matrix4x4.Identity;
    /// <summary>
    /// True while world is out of date. The descendants are then marked too, since calculating a
    /// child's matrix also updates those above it; MarkMoved relies on this to stop early.
    /// </summary>
    bool isMoved = true;

    public Vector3 LocalPosition
    {
        get
        {
            if (place != null)
                Settle();
            return localPosition;
        }
        set
        {
            // The place determines x and y, so the change goes into its offset: moving from x 10
            // to 15 adds 5. Only z is kept from the field.
            if (place != null)
                place.Offset += new Vector2(value.X, value.Y) - new Vector2(LocalPosition.X, LocalPosition.Y);
            localPosition = value;
            MarkMoved();
        }
    }

    /// <summary>Rotation about x, y and z; z turns it on the screen, counter-clockwise.</summary>
    public Vector3 LocalAngles
    {
        get => localAngles;
        set
        {
            localAngles = value;
            MarkMoved();
        }
    }

    /// <summary>A negative x mirrors.</summary>
    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            localScale = value;
            MarkMoved();
        }
    }

    public float LocalAngle
    {
        get => localAngles.Z;
        set => LocalAngles = localAngles with { Z = value };
    }

    public Vector3 Position
    {
        get => Matrix.Translation;
        set
        {
            // If the parent's matrix has no inverse, as with a scale of zero, the object stays
            // where it is.
            if (parent == null)
                LocalPosition = value;
            else if (Matrix4x4.Invert(parent.Matrix, out var inverse))
                LocalPosition = Vector3.Transform(value, inverse);
        }
    }

    /// <summary>Rotation on the screen in the world.</summary>
    public float Angle
    {
        // Below a mirrored parent at 90, a local angle of 30 gives 90 − 30 = 60; the setter turns
        // 60 back into (60 − 90) · −1 = 30.
        get => parent == null ? localAngles.Z : parent.Angle + parent.Handedness * localAngles.Z;
        set => LocalAngle = parent == null ? value : (value - parent.Angle) * parent.Handedness;
    }

    // −1 in a mirrored space, where rotations are reversed.
    float Handedness => WorldScale is var scale && scale.X * scale.Y < 0 ? -1 : 1;

    public Vector3 WorldScale
    {
        get => parent == null ? localScale : parent.WorldScale * localScale;
        set
        {
            var above = parent?.WorldScale ?? Vector3.One;
            LocalScale = new(Over(value.X, above.X), Over(value.Y, above.Y), Over(value.Z, above.Z));
        }
    }

    static float Over(float value, float above) => above == 0 ? value : value / above;

    public float X => Position.X;
    public float Y => Position.Y;

    /// <summary>From this object's own space to the world's.</summary>
    public ref readonly Matrix4x4 Matrix
    {
        get
        {
            if (isMoved)
                UpdateMatrix();
            return ref world;
        }
    }

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, Matrix);

    public Vector3 ToLocal(Vector3 point) => Matrix4x4.Invert(Matrix, out var inverse) ? Vector3.Transform(point, inverse) : Vector3.Zero;

    void UpdateMatrix()
    {
        // Must come before isMoved is cleared, as Settle does nothing for an object that is not
        // marked.
        if (place != null)
            Settle();
        isMoved = false;
        var own = Matrix4x4.CreateScale(localScale);
        if (localAngles != Vector3.Zero)
            own *= Turn(localAngles);
        own.Translation = localPosition;
        world = parent == null ? own : own * parent.Matrix;
    }

    static Matrix4x4 Turn(Vector3 degrees)
    {
        const float toRadians = MathF.PI / 180;
        if (degrees.X == 0 && degrees.Y == 0)
            return Matrix4x4.CreateRotationZ(degrees.Z * toRadians);
        // about z first, then x, then y
        return Matrix4x4.CreateRotationZ(degrees.Z * toRadians)
            * Matrix4x4.CreateRotationX(degrees.X * toRadians)
            * Matrix4x4.CreateRotationY(degrees.Y * toRadians);
    }

    internal void MarkMoved()
    {
        if (isMoved)
            return;
        isMoved = true;
        foreach (var child in children)
            child.MarkMoved();
    }
}
