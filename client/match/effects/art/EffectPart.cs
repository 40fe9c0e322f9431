// Converts a part of an effect in effects.json to particle settings. In that file y points down and angles run clockwise.
static class EffectPart
{
    // Particle lifetimes vary by this fraction.
    const float LifeVariation = 0.2f;

    // Seconds a "pop" particle takes to reach full size, and the factor by which it overshoots.
    const float PopTime = 0.2f,
        PopOvershoot = 1.15f;

    // The tint of parts that take the colour of the caster's side.
    public const string Side = "side";

    public static ParticleSettings Read(Json part, bool isLasting, bool isLocal)
    {
        int count = (int)Number(part["count"], 1);
        float every = part["every"].Number,
            life = part["life"].Number,
            area = part["area"].Number;
        bool isStream = isLasting && every > 0,
            isAlone = count == 1 && !isStream;
        var turn = Pair(part["turn"], 0, 0);
        var size = Pair(part["size"], 1, 1);
        var orbit = part["orbit"];
        return new()
        {
            Pictures = [.. part["sprites"].Items.Select(s => EffectArt.PictureOf(s.Text!))],
            UnitsPerUnit = EffectArt.UnitsPerUnit,
            Delay = part["delay"].Number,
            Rate = every > 0 ? 1 / every : 0,
            Duration = every * (isStream ? 1 : count + 0.5f),
            Loops = isStream,
            Bursts = every > 0 ? [] : [(0, count, count)],
            Most = isStream ? (int)(life * (1 + LifeVariation) / every) + 2 : count,
            Life =
                life == 0 ? float.PositiveInfinity
                : isAlone ? life
                : (life * (1 - LifeVariation), life * (1 + LifeVariation)),
            Speed = Pair(part["speed"], 0, 0),
            Direction = -Number(part["dir"], -90),
            Spread = Number(part["spread"], 360),
            Area = new(area, area * Game.ELLIPSE_RATIO),
            Angle = (-turn.From, -turn.To),
            Spin = -part["spin"].Number,
            SpinsBothWays = !isAlone,
            IsAlong = part["along"].IsTrue,
            Drag = part["drag"].Number,
            Gravity = new(0, -part["gravity"].Number),
            Orbit = orbit.Exists ? (orbit[0].Number, orbit[1].Number) : null,
            Color = part["tint"].Text is { } tint and not Side ? tint : Color.White,
            SizeOverLife = part["pop"].IsTrue ? PopCurve(size.From, size.To, PopTime / life) : EaseOutCurve(size.From, size.To),
            ColorOverLife = Fading(Pair(part["alpha"], 1, 0), Number(part["hold"], 0.5f)),
            IsLocal = isLocal,
        };
    }

    // Seconds until the part's last particle is gone.
    public static float LifeOf(Json part) =>
        part["delay"].Number + Number(part["count"], 1) * part["every"].Number + part["life"].Number * (1 + LifeVariation);

    public static float LargestSize(Json part)
    {
        var (from, to) = Pair(part["size"], 1, 1);
        return MathF.Max(from, to);
    }

    static float Number(Json value, float otherwise) => value.Exists ? value.Number : otherwise;

    static (float From, float To) Pair(Json pair, float from, float to) => pair.Exists ? (pair[0].Number, pair[1].Number) : (from, to);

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

    static Curve PopCurve(float from, float to, float popped) =>
        new()
        {
            { 0, 0 },
            { popped * 0.6f, from * PopOvershoot },
            { popped, from },
            { 1, to },
        };

    static Gradient Fading((float From, float To) opacity, float hold) =>
        new()
        {
            { 0, Color.White.Fade(opacity.From) },
            { hold, Color.White.Fade(opacity.From) },
            { 1, Color.White.Fade(opacity.To) },
        };
}
