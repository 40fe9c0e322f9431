// The particles that the magic chicken leaves behind.
static class MagicDust
{
    /// <summary>
    /// Both effects share this one gradient, so a change shows in both. Its positions are shares of
    /// a particle's life and not seconds: a spark that lives 1.5 seconds stays opaque for 1.05 and
    /// fades in the remaining 0.45, while one of 0.9 seconds starts to fade after 0.63.
    /// </summary>
    static readonly Gradient fading = new()
    {
        { 0, Color.White },
        { 0.7f, Color.White },
        { 1, Color.Clear },
    };

    // It rises high enough to be seen behind a stall.
    public static SceneObject Glitter() =>
        Create(
            new()
            {
                Pictures = PicturesOf("spark"),
                Loops = true,
                Rate = 8,
                Life = new(0.9f, 1.5f),
                Area = new(0.38f, 0.2f),
                Speed = new(0.35f, 0.8f),
                Spread = 30,
                Size = new(0.6f, 1.1f),
                SizeOverLife = new()
                {
                    { 0, 0 },
                    { 0.2f, 1 },
                    { 1, 0.2f },
                },
                ColorOverLife = fading,
            }
        );

    // For the moment in which the chicken is gone.
    public static SceneObject Burst() =>
        Create(
            new()
            {
                Pictures = PicturesOf("star", "spark", "confetti-1", "confetti-2", "confetti-3"),
                Delay = 0.26f,
                Bursts = [(0, 45, 45)],
                Life = new(0.7f, 1.5f),
                Speed = new(1.5f, 6),
                Drag = 2.6f,
                Gravity = new(0, -2.2f),
                Size = new(0.6f, 1.1f),
                Angle = new(0, 360),
                Spin = new(120, 420),
                SpinsBothWays = true,
                ColorOverLife = fading,
            }
        );

    /// <summary>
    /// Glitter and Burst differ only in the settings they pass. The layer and the height of 0.3
    /// above the parent's origin are set here for both.
    /// </summary>
    static SceneObject Create(ParticleSettings settings) =>
        new SceneObject("Magic dust") { new Particles(settings) { Layer = 1 } }.At(0, 0.3f);

    /// <summary>
    /// Takes one name or several and keeps their order. The pictures are looked up at once, when
    /// the settings are made.
    /// </summary>
    static Picture[] PicturesOf(params string[] names) => [.. names.Select(EffectArt.PictureOf)];
}
