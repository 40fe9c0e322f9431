namespace Engine;

/// How a cloud of particles is born, moves and fades. Lengths are game units, times seconds, angles degrees.
/// Clones share it: to change one cloud, give it `Settings with { … }`.
public sealed record ParticleSettings : IShared
{
    /// Taken in turn; a plain dot without any.
    public Picture[] Pictures { get; init; } = [];

    /// How often each particle changes to the next picture in a second.
    public float PictureRate { get; init; }

    /// Drawing units of the pictures that make one game unit.
    public float UnitsPerUnit { get; init; } = 160;

    /// How long it gives birth; then, if it loops, from the start again.
    public float Duration { get; init; } = 1;
    public bool Loops { get; init; }
    public float Delay { get; init; }

    /// Particles a second.
    public float Rate { get; init; }

    /// Born at once at these times.
    public (float At, int Fewest, int Most)[] Bursts { get; init; } = [];
    public int Most { get; init; } = 200;

    /// With `float.PositiveInfinity` they stay until it is stopped.
    public FloatRange Life { get; init; } = 1;
    public FloatRange Speed { get; init; }
    public FloatRange Size { get; init; } = 1;
    public FloatRange Angle { get; init; }
    public FloatRange Spin { get; init; }

    /// Half of them spin the other way.
    public bool SpinsBothWays { get; init; }
    public Color Color { get; init; } = Color.White;

    /// With another colour each particle takes one between the two.
    public Color? OtherColor { get; init; }

    /// Where they fly: 0 is right, 90 up, as the object is turned. Those born at once share the spread evenly.
    public float Direction { get; init; } = 90;
    public float Spread { get; init; } = 360;

    /// Half width and height of the place of birth.
    public Vector2 Area { get; init; }

    /// Points along its way instead of at its angle.
    public bool IsAlong { get; init; }

    /// They lose e^(−drag) of their own speed a second. What gravity adds is not braked.
    public float Drag { get; init; }
    public Vector2 Gravity { get; init; }

    /// Instead of flying they circle the object, which must carry them with it.
    public (float Radius, float Seconds)? Orbit { get; init; }

    public Gradient? ColorOverLife { get; init; }
    public Curve? SizeOverLife { get; init; }

    /// They move with their object instead of staying behind.
    public bool IsLocal { get; init; }
}
