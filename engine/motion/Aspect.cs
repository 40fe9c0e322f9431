namespace Engine;

/// What an animation changes of an object.
public enum Aspect
{
    /// Distance from its own place, to the right.
    X,

    /// Distance from its own place, upwards.
    Y,

    /// Times its own size.
    Scale,

    /// Degrees from its own angle.
    Angle,
    Alpha,

    /// Its own activity: shown above 0.5.
    Active,
}
