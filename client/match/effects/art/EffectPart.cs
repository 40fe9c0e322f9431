// A part of an effect in effects.json, which becomes one cloud of particles. In that file y points down and angles run clockwise.
sealed class EffectPart
{
    // Particle lifetimes vary by this fraction.
    const float LifeVariation = 0.2f;

    // Seconds a "pop" particle takes to reach full size, and the factor by which it overshoots.
    const float PopTime = 0.2f,
        PopOvershoot = 1.15f;

    /// <summary>
    /// Must hold at least one name, since EffectArt.Create reads the first for the layer and the
    /// object's name.
    /// </summary>
    public required string[] Sprites { get; set; }
    public int Count { get; set; } = 1;
    /// <summary>
    /// Seconds between two particles. At 0 there is no rate, and all of Count come out in one
    /// burst.
    /// </summary>
    public float Every { get; set; }
    public float Delay { get; set; }
    /// <summary>
    /// Seconds, varied by LifeVariation unless the particle is alone. SettingsFor turns 0 into an
    /// endless life.
    /// </summary>
    public required float Life { get; set; }
    public float[] At { get; set; } = [0, 0];
    public float Area { get; set; }
    /// <summary>
    /// Straight up, because y points down in the file. SettingsFor negates it to 90.
    /// </summary>
    public float Dir { get; set; } = -90;
    public float Spread { get; set; } = 360;
    public float[] Speed { get; set; } = [0, 0];
    public float Drag { get; set; }
    public float Gravity { get; set; }
    public float[] Turn { get; set; } = [0, 0];
    public float Spin { get; set; }
    public bool Along { get; set; }
    public float[] Size { get; set; } = [1, 1];
    public float[] Alpha { get; set; } = [1, 0];
    public float Hold { get; set; } = 0.5f;
    public float[]? Orbit { get; set; }
    public string? Tint { get; set; }
    public bool Pop { get; set; }
    public bool Low { get; set; }

    // Takes the colour of the caster's side.
    public bool HasSideTint => Tint == "side";

    // Seconds until the part's last particle is gone.
    public float FullLife => Delay + Count * Every + Life * (1 + LifeVariation);

    public float LargestSize => MathF.Max(Size[0], Size[1]);

    /// <summary>
    /// The file's y axis and angles run opposite to the game's, so Dir, Turn, Spin and Gravity
    /// change sign here; EffectArt.Create does the same for At.
    /// </summary>
    public ParticleSettings SettingsFor(bool isLasting, bool isLocal)
    {
        // A stream loops until it is stopped. A lone particle keeps its exact Life and the spin
        // direction from the file, while several vary in both.
        bool isStream = isLasting && Every > 0,
            isAlone = Count == 1 && !isStream;
        // With Count 4 and Every 0.1, Rate is 10 and Duration 0.45; the extra half interval leaves
        // room for the last particle. A stream needs a cap that covers all particles alive at
        // once: Life 1 and Every 0.25 give (int)4.8 + 2 = 6.
        return new()
        {
            Pictures = [.. Sprites.Select(EffectArt.PictureOf)],
            UnitsPerUnit = EffectArt.UnitsPerUnit,
            Delay = Delay,
            Rate = Every > 0 ? 1 / Every : 0,
            Duration = Every * (isStream ? 1 : Count + 0.5f),
            Loops = isStream,
            Bursts = Every > 0 ? [] : [(0, Count, Count)],
            Most = isStream ? (int)(Life * (1 + LifeVariation) / Every) + 2 : Count,
            Life =
                Life == 0 ? float.PositiveInfinity
                : isAlone ? Life
                : (Life * (1 - LifeVariation), Life * (1 + LifeVariation)),
            Speed = (Speed[0], Speed[1]),
            Direction = -Dir,
            Spread = Spread,
            Area = new(Area, Area * Game.ELLIPSE_RATIO),
            Angle = (-Turn[0], -Turn[1]),
            Spin = -Spin,
            SpinsBothWays = !isAlone,
            IsAlong = Along,
            Drag = Drag,
            Gravity = new(0, -Gravity),
            Orbit = Orbit == null ? null : (Orbit[0], Orbit[1]),
            Color = Tint != null && !HasSideTint ? Tint : Color.White,
            SizeOverLife = Pop ? PopCurve(Size[0], Size[1], PopTime / Life) : EaseOutCurve(Size[0], Size[1]),
            ColorOverLife = Fading(Alpha[0], Alpha[1], Hold),
            IsLocal = isLocal,
        };
    }

    /// <summary>
    /// Changes quickly at first and slowly towards the end, sampled at seven points. From 1 to 3,
    /// it has already reached 3 - 2 * 0.25 = 2.5 at half its life.
    /// </summary>
    static Curve EaseOutCurve(float from, float to)
    {
        var curve = new Curve();
        for (int i = 0; i <= 6; i++)
        {
            float left = 1 - i / 6f;
            curve.Add(1 - left, to + (from - to) * left * left);
        }
        return curve;
    }

    /// <summary>
    /// `popped` is a share of the life, so Life must exceed PopTime for the keys to stay in order.
    /// With Life 1 they lie at 0, 0.12, 0.2 and 1.
    /// </summary>
    static Curve PopCurve(float from, float to, float popped) =>
        new()
        {
            { 0, 0 },
            { popped * 0.6f, from * PopOvershoot },
            { popped, from },
            { 1, to },
        };

    /// <summary>
    /// `hold` is the share of the life during which the first opacity stays. White leaves the hue
    /// to Color, so only the opacity changes here.
    /// </summary>
    static Gradient Fading(float from, float to, float hold) =>
        new()
        {
            { 0, Color.White.Fade(from) },
            { hold, Color.White.Fade(from) },
            { 1, Color.White.Fade(to) },
        };
}
