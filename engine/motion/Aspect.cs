namespace Engine;

/// <summary>The property of an object that an animation changes.</summary>
public enum Aspect
{
    /// <summary>Horizontal offset from the rest position.</summary>
    X,

    /// <summary>Vertical offset from the rest position, y up.</summary>
    Y,

    /// <summary>A factor on the original size.</summary>
    Scale,

    /// <summary>Degrees added to the original angle.</summary>
    Angle,
    Alpha,

    /// <summary>The object is active while the value is above 0.5.</summary>
    Active,
}
