// Throws coins or gems out of a card and lets them bounce and come to rest around its platform. Lengths are canvas units.
sealed class SpilledTreasure(Particles particles, float height) : Component
{
    const float Gravity = 1900,
        Bounce = 0.38f,
        Grip = 0.35f,
        RestingSpeed = 90;

    // Half the width and depth of the floor around the platform.
    static readonly Vector2 floor = new(150, 30);

    readonly Picture lyingCoin = LootEffects.PictureOf("coin-3");

    public static Picture[] Gem => [LootEffects.PictureOf("gem")];

    // A coin's tumble, and the same at half the speed.
    public static Picture[][] Coins => [Tumble(1, 2, 3, 4, 3, 2), Tumble(1, 1, 2, 2, 3, 3, 4, 4, 3, 3, 2, 2)];

    static Picture[] Tumble(params int[] steps) => [.. steps.Select(step => LootEffects.PictureOf($"coin-{step}"))];

    // `place` is on the floor; the pieces start `height` above it.
    public static SceneObject Create(Place place, float height)
    {
        var particles = new Particles(
            new()
            {
                UnitsPerUnit = 80,
                Most = 100,
                Life = 600, // they are paused long before
                Speed = new(600, 900),
                Spread = 19,
                Area = new(40, 20),
                Size = new(32, 42),
                Spin = new(90, 400),
                SpinsBothWays = true,
                IsLocal = true,
            }
        );
        place.Offset += new Vector2(0, height);
        return new("Treasure", place)
        {
            particles,
            new SpilledTreasure(particles, height),
            new LootboxParticleCleanUp { particles = particles },
        };
    }

    protected override void LateStep()
    {
        if (particles.IsPaused)
            return;
        foreach (ref var piece in particles.Alive)
        {
            float ground = GroundBelow(piece);
            if (piece.Position.Y > ground)
            {
                piece.Velocity.Y -= Gravity * Time.Step;
                continue;
            }
            piece.Position.Y = ground;
            if (piece.Velocity.Y < -RestingSpeed)
                piece.Velocity *= new Vector2(Grip, -Bounce);
            else
                Rest(ref piece);
        }
    }

    // The floor is seen at a slant: what lies in front of the platform is lower than what lies beside it.
    float GroundBelow(in Particle piece)
    {
        float across = MathF.Min(1, MathF.Abs(piece.Position.X) / floor.X),
            scatter = piece.Size % 1 * 20 - 10; // taken from the random size, so that it is constant for each piece
        return scatter - height - floor.Y * MathF.Sqrt(1 - across * across);
    }

    // Stops a piece and lays a coin flat. The coin tumbles with its age, so the age is held at 0.
    void Rest(ref Particle piece)
    {
        piece.Velocity = default;
        piece.Spin = 0;
        if (Array.IndexOf(particles.Settings.Pictures, lyingCoin) is not (>= 0 and int lying))
            return;
        piece.Angle = 0;
        piece.Age = 0;
        piece.Picture = lying;
    }
}
