/// <summary>A burst of confetti and stars for small celebrations. Call <c>Play</c> on its <c>Particles</c>.</summary>
static class Confetti
{
    // Canvas units per unit of the particles.
    const float Scale = 100;

    static readonly string[] pictures = ["confetti-1", "star", "confetti-2", "confetti-3", "spark"];

    public static SceneObject Create(Place place)
    {
        // Speeds, sizes and gravity are in the particles' own units, which Scale turns into canvas
        // units: a speed of 2 to 8 becomes 200 to 800. The colour stays full for the first 70% of
        // a piece's life and then fades, so a piece that lives 1 s fades during its last 0.3 s.
        var burst = new ParticleSettings
        {
            Pictures = [.. pictures.Select(name => Pictures.Get($"art/effects/{name}.svg"))],
            Bursts = [(0, 24, 24), (0.1f, 20, 20)],
            Life = new(0.9f, 1.5f),
            Speed = new(2, 8),
            Size = new(0.7f, 1.1f),
            Angle = new(0, 360),
            Spin = new(120, 420),
            SpinsBothWays = true,
            Area = new(0.6f),
            Drag = 3,
            Gravity = new(0, -2.4f),
            IsLocal = true,
            ColorOverLife = new()
            {
                { 0, Color.White },
                { 0.7f, Color.White },
                { 1, Color.Clear },
            },
        };
        // Real time keeps the burst moving while game time is stopped.
        var confetti = new SceneObject("Confetti", place)
        {
            new Particles(burst) { PlaysAtOnce = false, IsInRealTime = true },
        };
        confetti.LocalScale = new(Scale);
        return confetti;
    }
}
