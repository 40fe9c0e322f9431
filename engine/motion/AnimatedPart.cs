/*
 * Gives animation rows one way to read and write a property by its `Aspect`, whatever kind of
 * object is behind it. The indexer passes shift, scale and alpha to private properties, which use
 * the `Group` if there is one and otherwise the object itself. Values are relative to the
 * transform recorded in the constructor, except for alpha, colour and activity.
 */
namespace Engine;

// An object that an animator changes. An interface element is moved, scaled and faded through its `Group`, which leaves layout and hit
// testing alone; a world object is changed relative to its initial transform.
sealed class AnimatedPart
{
    public readonly string Path;
    readonly SceneObject part;
    readonly Group? group;
    readonly Shape? shape;
    readonly Sprite? sprite;
    /// <summary>
    /// Recorded once and not updated, so later writes start from these values and do not add up.
    /// </summary>
    readonly Vector3 place,
        size;
    readonly float angle;

    public AnimatedPart(string path, SceneObject part)
    {
        Path = path;
        this.part = part;
        place = part.LocalPosition;
        size = part.LocalScale;
        angle = part.LocalAngle;
        shape = part.Find<Shape>();
        sprite = part.Find<Sprite>();
        // Only objects with a `Place` get a group; for others `group` stays null, which selects
        // the fallbacks below.
        if (part.Place != null)
            group = part.Find<Group>() ?? part.Add<Group>();
    }

    public float this[Aspect aspect]
    {
        get =>
            aspect switch
            {
                Aspect.X => Shift.X,
                Aspect.Y => Shift.Y,
                Aspect.Scale => Scale,
                Aspect.Angle => part.LocalAngle - angle,
                Aspect.Alpha => Alpha,
                _ => part.Active ? 1 : 0,
            };
        set
        {
            switch (aspect)
            {
                case Aspect.X:
                    Shift = Shift with { X = value };
                    break;
                case Aspect.Y:
                    Shift = Shift with { Y = value };
                    break;
                case Aspect.Scale:
                    Scale = value;
                    break;
                case Aspect.Angle:
                    part.LocalAngle = angle + value;
                    break;
                case Aspect.Alpha:
                    Alpha = value;
                    break;
                case Aspect.Active:
                    // Interpolated values become a switch here: a row from 0 to 1 activates the
                    // object once its eased value passes one half.
                    part.Active = value > 0.5f;
                    break;
            }
        }
    }

    public Color Color
    {
        // The shape wins if both exist, though the setter changes both. With neither, white is
        // read and writing does nothing.
        get => shape?.Color ?? sprite?.Color ?? Color.White;
        set
        {
            shape?.Color = value;
            sprite?.Color = value;
        }
    }

    Vector2 Shift
    {
        get => group?.Shift ?? (part.LocalPosition - place).AsVector2();
        set
        {
            // Keeps the current Z, so that depth may change during an animation.
            if (group != null)
                group.Shift = value;
            else
                part.LocalPosition = new(place.AsVector2() + value, part.LocalPosition.Z);
        }
    }

    float Scale
    {
        // X stands for all axes: an initial 2 that is now 3 reads as 1.5. An initial 0 would
        // divide by zero, so it reads as 0.
        get => group?.Scale ?? (size.X == 0 ? 0 : part.LocalScale.X / size.X);
        set
        {
            if (group != null)
                group.Scale = value;
            else
                part.LocalScale = size * value;
        }
    }

    float Alpha
    {
        get => group?.Alpha ?? Color.A;
        set
        {
            if (group != null)
                group.Alpha = value;
            else
                Color = Color with { A = value };
        }
    }
}
