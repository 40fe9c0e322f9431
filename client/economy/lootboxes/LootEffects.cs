// The lights, sparks and dust of the vault. Lengths are canvas units, and a light's size is its radius.
static class LootEffects
{
    public const string Folder = "art/stage/loot";

    // The lid flies off this long after the explosion begins.
    const float LidDelay = 0.11f;

    /// <summary>
    /// Each brings its own glow. Where a `with` sets Color to one of these, it replaces the white
    /// of Shining as a whole, including the Glow of 0.5.
    /// </summary>
    static readonly Color gold = new(1, 0.8f, 0.32f, 1, 0.7f),
        cream = new(1, 0.97f, 0.85f, 1, 0.7f);

    // The size of a wave over its life: fast at first.
    public static readonly Curve Spreading = new()
    {
        { 0, 0.2f },
        { 0.15f, 0.55f },
        { 0.4f, 0.82f },
        { 1, 1 },
    };

    /// <summary>
    /// A size over a particle's life. It grows from nothing and shrinks back to nothing, so no
    /// glint pops in or out: one that lives 0.5 seconds is largest after 0.2.
    /// </summary>
    static readonly Curve twinkling = new()
    {
        { 0, 0 },
        { 0.4f, 1 },
        { 1, 0 },
    };

    /// <summary>
    /// Full strength for the first 40 percent of a life, then away to nothing. A ring of the
    /// explosion, which lives 0.6 seconds, begins to fade after 0.24.
    /// </summary>
    static readonly Gradient fadingOut = new()
    {
        { 0, Color.White },
        { 0.4f, Color.White },
        { 1, Color.Clear },
    };

    /// <summary>
    /// For particles that overlap without a break, as in a fire: each is strongest at half its life
    /// and invisible at both ends, so that the stream shows no beat.
    /// </summary>
    static readonly Gradient fadingInAndOut = new()
    {
        { 0, Color.Clear },
        { 0.5f, Color.White },
        { 1, Color.Clear },
    };

    /// <summary>
    /// Takes a bare name, without folder or ending: "ring" becomes "art/stage/loot/ring.svg".
    /// </summary>
    public static Picture PictureOf(string name) => Pictures.Get($"{Folder}/{name}.svg");

    /// <summary>
    /// Makes a new array at each read. These pictures come from EffectArt and not from Folder.
    /// </summary>
    public static Picture[] Smoke => [EffectArt.PictureOf("smoke-1"), EffectArt.PictureOf("smoke-2"), EffectArt.PictureOf("smoke-3")];

    // What all particles of light have in common.
    public static ParticleSettings Shining(string picture) =>
        new()
        {
            Pictures = [PictureOf(picture)],
            UnitsPerUnit = 100,
            Most = 64,
            Color = Color.White with { Glow = 0.5f },
            IsLocal = true,
        };

    // Wheels of light behind a revealed card. A new one fades in while the last fades out.
    public static SceneObject Rays(Place place) =>
        new("Rays", place)
        {
            new Particles(
                Shining("rays") with
                {
                    Bursts = [(0, 1, 1)],
                    Duration = 2,
                    Loops = true,
                    Life = 4,
                    Size = 270,
                    Angle = new(0, 360),
                    Spin = new(-16, -8),
                    ColorOverLife = new()
                    {
                        { 0, Color.Clear },
                        { 0.08f, Color.White.Fade(0.7f) },
                        { 0.5f, Color.White.Fade(0.6f) },
                        { 1, Color.Clear },
                    },
                }
            )
            {
                // Nothing is seen until the particles are told to play. From then on a wheel comes
                // every 2 seconds and lives for 4, so two overlap. The new one is at its brightest
                // after 0.08 × 4 = 0.32 seconds, just when the old one, past half its life, is
                // fading; a Life no longer than Duration would leave dark gaps.
                PlaysAtOnce = false,
            },
        };

    // Puffs that roll away to both sides of a platform's foot.
    public static SceneObject Dust(Place place)
    {
        // A single burst, with Most equal to its 16 puffs; raise both together, or the limit cuts
        // the burst. Spreading lets each puff begin at a fifth of its size and swell: one of 60
        // starts at 12 and is at 33 after 15 percent of its life.
        var puffs = new ParticleSettings
        {
            Pictures = Smoke,
            UnitsPerUnit = 100,
            Bursts = [(0, 16, 16)],
            Most = 16,
            Life = new(0.45f, 0.8f),
            Speed = new(900, 1300),
            Drag = 6.5f,
            Size = new(60, 92),
            Color = "#CDBDF2",
            ColorOverLife = fadingOut,
            SizeOverLife = Spreading,
            IsLocal = true,
        };
        // Like Rays, it waits to be played, so the puffs can be timed to an event instead of
        // appearing with the object.
        var dust = new SceneObject("Dust", place) { new Particles(puffs) { PlaysAtOnce = false } };
        dust.LocalScale = new(1, 0.55f, 1); // the floor is seen at a slant
        return dust;
    }

    // The calm light behind a box that waits to be opened.
    public static SceneObject Halo(Place place) => new("Halo", place) { Wheel(290, gold.Fade(0.4f), 8), Twinkles(new(170, 150), 4) };

    // The light that breaks out of a shaking box.
    public static SceneObject Charge(Place place) =>
        new("Charge", place)
        {
            Wheel(380, gold.Fade(0.8f), 50),
            Wheel(280, cream.Fade(0.7f), -80),
            new SceneObject("Sparks", Place.Center(0, 0))
            {
                new Particles(
                    Shining("twinkle") with
                    {
                        Loops = true,
                        Rate = 50,
                        Life = new(0.5f, 0.8f),
                        Speed = new(380, 620),
                        Drag = 1.5f,
                        Size = new(12, 26),
                        Color = gold,
                        OtherColor = cream,
                        SizeOverLife = twinkling,
                    }
                ),
            },
        };

    /// <summary>
    /// Takes a radius, while the place needs the full width, hence the doubling: 290 gives a square
    /// of 580. The sign of `speed` is the direction, and Charge uses 50 and -80 to turn its two
    /// wheels against each other. The image is not touchable because a wheel also lies within the
    /// card of a loot box, where it would catch presses meant for the button.
    /// </summary>
    static SceneObject Wheel(float radius, Color color, float speed) =>
        new("Wheel", Place.Center(2 * radius, 2 * radius))
        {
            new Image(PictureOf("rays")) { Color = color, IsTouchable = false },
            new Turning(speed),
        };

    // A flash that fills the screen, a shock wave, streaks, and sparks that sink slowly.
    public static SceneObject Explosion(Place place) =>
        new("Explosion", place)
        {
            new Particles(
                Shining("ring") with
                {
                    Bursts = [(0, 1, 1), (0.1f, 1, 1)],
                    Delay = LidDelay,
                    Life = 0.6f,
                    Size = 760,
                    Color = gold.Fade(0.55f),
                    SizeOverLife = Spreading,
                    ColorOverLife = fadingOut,
                }
            ),
            new Particles(
                Shining("streak") with
                {
                    Bursts = [(0, 36, 36)],
                    Delay = LidDelay,
                    Life = new(0.35f, 0.6f),
                    Speed = new(1300, 2600),
                    Drag = 3,
                    Size = new(80, 170),
                    IsAlong = true,
                    Color = gold,
                    OtherColor = cream,
                    ColorOverLife = fadingOut,
                }
            ),
            new Particles(
                Shining("twinkle") with
                {
                    Bursts = [(0, 64, 64)],
                    Delay = LidDelay,
                    Life = new(1, 2.2f),
                    Speed = new(400, 2000),
                    Drag = 3.4f,
                    Gravity = new(0, -110),
                    Size = new(10, 26),
                    Spin = new(40, 220),
                    SpinsBothWays = true,
                    Color = gold,
                    OtherColor = cream,
                    ColorOverLife = fadingOut,
                }
            ),
            new SceneObject("Flash", Place.Center(2000, 1200))
            {
                new Image { Color = cream.Fade(0.32f), IsTouchable = false },
                LootMotions.Flash(),
            },
        };

    // Glints that come and go within `area`, half its width and height, so many a second.
    public static SceneObject Twinkles(Vector2 area, float rate, Place? place = null) =>
        new("Twinkles", place ?? Place.Center(0, 0))
        {
            new Particles(
                Shining("twinkle") with
                {
                    Loops = true,
                    Rate = rate,
                    Life = new(0.6f, 1),
                    Area = area,
                    Size = new(10, 20),
                    Spin = 40,
                    Color = cream,
                    SizeOverLife = twinkling,
                }
            ),
        };

    // The flicker and the embers of a torch.
    public static SceneObject Fire(Place place)
    {
        // Shining is used for its common settings only. The "twinkle" named here is never seen,
        // because Pictures is replaced at once by the town map's soft light.
        var glow = Shining("twinkle") with
        {
            Pictures = [TownMap.PictureOf("light")],
            Loops = true,
            Rate = 9,
            Life = new(0.3f, 0.7f),
            Speed = new(10, 50),
            Spread = 40,
            Size = new(36, 64),
            Color = new(1, 0.55f, 0.15f, 0.3f, 1),
            ColorOverLife = fadingInAndOut,
        };
        // Starts from the glow, so it keeps that picture, the spread, the looping and the fading,
        // and a change to those above changes the embers too. They are fewer a second but smaller,
        // faster and longer-lived. At most about 9 × 0.7 = 6 glows and 5 × 1.5 = 8 embers are
        // alive at once, far below the limit of 64 from Shining.
        var embers = glow with { Rate = 5, Life = new(0.8f, 1.5f), Speed = new(45, 85), Area = new(10, 6), Size = new(4, 7), Color = gold };
        return new("Fire", place) { new Particles(glow), new Particles(embers) };
    }
}
