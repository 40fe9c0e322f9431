namespace Engine;

/// <summary>What an animation changes of an object.</summary>
public enum Aspect
{
    /// <summary>Distance from its own place, to the right.</summary>
    X,

    /// <summary>Distance from its own place, upwards.</summary>
    Y,

    /// <summary>Times its own size.</summary>
    Scale,

    /// <summary>Degrees from its own angle.</summary>
    Angle,
    Alpha,

    /// <summary>Its own activity: shown above 0.5.</summary>
    Active,
}
