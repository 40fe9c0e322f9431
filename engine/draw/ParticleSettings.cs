namespace Engine;

/// <summary>How particles are emitted, move and fade. Lengths are game units, times seconds, angles degrees.</summary>
/// <remarks>Clones share the settings: to change one emitter, assign it <c>Settings with { … }</c>.</remarks>
public sealed record ParticleSettings : IShared
{
    /// <summary>Assigned to particles in turn; when empty, particles are plain dots.</summary>
    public Picture[] Pictures { get; init; } = [];

    /// <summary>Picture changes per second, for animated particles.</summary>
    public float PictureRate { get; init; }

    /// <summary>Drawing units of the pictures that make one game unit.</summary>
    public float UnitsPerUnit { get; init; } = 160;

    /// <summary>How long it emits, or the length of one cycle if it loops.</summary>
    public float Duration { get; init; } = 1;
    public bool Loops { get; init; }
    public float Delay { get; init; }

    /// <summary>Particles emitted per second.</summary>
    public float Rate { get; init; }

    /// <summary>Groups of particles emitted at once at the given times.</summary>
    public (float At, int Fewest, int Most)[] Bursts { get; init; } = [];
    public int Most { get; init; } = 200;

    /// <summary>With <c>float.PositiveInfinity</c> particles live until the emitter is stopped.</summary>
    public FloatRange Life { get; init; } = 1;
    public FloatRange Speed { get; init; }
    public FloatRange Size { get; init; } = 1;
    public FloatRange Angle { get; init; }
    public FloatRange Spin { get; init; }

    /// <summary>Half of them spin the other way.</summary>
    public bool SpinsBothWays { get; init; }
    public Color Color { get; init; } = Color.White;

    /// <summary>With another colour each particle takes one between the two.</summary>
    public Color? OtherColor { get; init; }

    /// <summary>The emission direction relative to the object: 0 is right, 90 up. A burst covers the spread evenly.</summary>
    public float Direction { get; init; } = 90;
    public float Spread { get; init; } = 360;

    /// <summary>Half the width and height of the emission area.</summary>
    public Vector2 Area { get; init; }

    /// <summary>Rotates each particle to its direction of travel, ignoring <c>Angle</c>.</summary>
    public bool IsAlong { get; init; }

    /// <summary>Speed is multiplied by e^(−drag) each second. Gravity is not affected.</summary>
    public float Drag { get; init; }
    public Vector2 Gravity { get; init; }

    /// <summary>Makes particles circle the object instead of flying. Needs <c>IsLocal</c>.</summary>
    public (float Radius, float Seconds)? Orbit { get; init; }

    public Gradient? ColorOverLife { get; init; }
    public Curve? SizeOverLife { get; init; }

    /// <summary>They move with their object instead of staying behind.</summary>
    public bool IsLocal { get; init; }
}
