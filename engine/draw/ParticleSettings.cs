namespace Engine;

/// <summary>How a cloud of particles is born, moves and fades. Lengths are game units, times seconds, angles degrees. Clones share it: to change one cloud, give it <c>Settings with { … }</c>.</summary>
public sealed record ParticleSettings : IShared
{
    /// <summary>Taken in turn; a plain dot without any.</summary>
    public Picture[] Pictures { get; init; } = [];

    /// <summary>How often each particle changes to the next picture in a second.</summary>
    public float PictureRate { get; init; }

    /// <summary>Drawing units of the pictures that make one game unit.</summary>
    public float UnitsPerUnit { get; init; } = 160;

    /// <summary>How long it gives birth; then, if it loops, from the start again.</summary>
    public float Duration { get; init; } = 1;
    public bool Loops { get; init; }
    public float Delay { get; init; }

    /// <summary>Particles a second.</summary>
    public float Rate { get; init; }

    /// <summary>Born at once at these times.</summary>
    public (float At, int Fewest, int Most)[] Bursts { get; init; } = [];
    public int Most { get; init; } = 200;

    /// <summary>With <c>float.PositiveInfinity</c> they stay until it is stopped.</summary>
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

    /// <summary>Where they fly: 0 is right, 90 up, as the object is turned. Those born at once share the spread evenly.</summary>
    public float Direction { get; init; } = 90;
    public float Spread { get; init; } = 360;

    /// <summary>Half width and height of the place of birth.</summary>
    public Vector2 Area { get; init; }

    /// <summary>Points along its way instead of at its angle.</summary>
    public bool IsAlong { get; init; }

    /// <summary>They lose e^(−drag) of their own speed a second. What gravity adds is not braked.</summary>
    public float Drag { get; init; }
    public Vector2 Gravity { get; init; }

    /// <summary>Instead of flying they circle the object, which must carry them with it.</summary>
    public (float Radius, float Seconds)? Orbit { get; init; }

    public Gradient? ColorOverLife { get; init; }
    public Curve? SizeOverLife { get; init; }

    /// <summary>They move with their object instead of staying behind.</summary>
    public bool IsLocal { get; init; }
}
