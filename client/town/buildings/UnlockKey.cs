// A building's lock, its key and the shards. Positions are in game units.
static class UnlockKey
{
    // Canvas units per game unit.
    const float Size = 150;

    // Seconds from the start until the key is inserted, the lock bursts, and the animation ends.
    const float In = 0.45f,
        Burst = 1.5f,
        End = 2.4f;

    /// <summary>
    /// The parts come first because the animation component needs them, and the component comes
    /// before the "Unlock" state, which calls its methods at set times. The states address the
    /// parts by name, so renaming "Lock", "Open lock", "Key" or "Glow" here means renaming them in
    /// Rest and Unlock too.
    /// </summary>
    public static SceneObject Create()
    {
        var lockImage = Part("Lock", "lock", 1.2f, 1.55f);
        var openLock = Part("Open lock", "lock-open", 1.5f, 1.7f);
        var keyImage = Part("Key", "unlock-key", 0.72f, 1.17f);
        keyImage.Place!.Offset = new(0, -0.3f);
        var glow = Part("Glow", "light", 0.03f, 0.03f);
        var parts = new SceneObject("Shards") { new Particles(Shards) { PlaysAtOnce = false } };
        var shaker = new Shake { affectXAxis = true, magnitude = 0 };
        var motions = new Animator { Start = "Rest" };
        var animation = new BuildingUnlockedAnimation
        {
            motions = motions,
            shaker = shaker,
            glow = glow,
            keyImage = keyImage.Image,
            brokenParts = parts.Find<Particles>()!,
        };
        motions.States.Add(Rest());
        motions.States.Add(Unlock(animation));
        var made = new SceneObject("Unlocking", Place.Center(0, 30, 0, 0))
        {
            animation,
            motions,
            glow,
            new SceneObject("Shaking", Place.Center(0, 0)) { shaker, lockImage, openLock, keyImage },
            parts,
        };
        // Sizes above are in game units and become canvas units only here: the lock's width of 1.2
        // shows as 1.2 * 150 = 180.
        made.LocalScale = new(Size);
        return made;
    }

    /// <summary>
    /// The start state: the closed lock alone is visible. The other pictures exist already but are
    /// transparent until "Unlock" fades them in.
    /// </summary>
    static AnimatorState Rest() =>
        new("Rest")
        {
            { "Lock", Aspect.Alpha, 1 },
            { "Open lock", Aspect.Alpha, 0 },
            { "Key", Aspect.Alpha, 0 },
            { "Glow", Aspect.Alpha, 0 },
        };

    /// <summary>
    /// Each track gives its start and end value, then the easing and the seconds between which it
    /// runs. The key is opaque after 0.225 s and in place at 0.45 s; the glow then grows until 1.5
    /// s and is gone at 2.1 s. At 1.5 s the two locks swap within 0.02 s, so their tracks must keep
    /// the same times. No track hides the key; that moment belongs to the TurnOffKey call at the
    /// burst.
    /// </summary>
    static AnimatorState Unlock(BuildingUnlockedAnimation animation) =>
        new("Unlock", End)
        {
            { "Key", Aspect.Alpha, 0, 1, Ease.Out, 0, In / 2 },
            { "Key", Aspect.Y, -1.5f, 0, Ease.Out, 0, In },
            { "Glow", Aspect.Alpha, 0, 0.9f, Ease.Out, In, Burst },
            { "Glow", Aspect.Alpha, 0.9f, 0, Ease.Out, Burst, Burst + 0.6f },
            { "Lock", Aspect.Alpha, 1, 0, Ease.Linear, Burst, Burst + 0.02f },
            { "Open lock", Aspect.Alpha, 0, 1, Ease.Linear, Burst, Burst + 0.02f },
            { "Open lock", Aspect.Alpha, 1, 0, Ease.In, Burst + 0.3f, End },
            { "Open lock", Aspect.Y, 0, -1.6f, Ease.In, Burst, End },
            { In, animation.EnterTheShakeFam },
            { Burst, animation.TurnOffKey },
            { Burst, animation.StartDisolve },
            { End, animation.Finished },
        };

    /// <summary>
    /// Made once, with its picture, when the class's static fields are initialised; each call of
    /// Create passes on the same settings.
    /// </summary>
    static readonly ParticleSettings Shards = new()
    {
        Pictures = [TownMap.PictureOf("lock-shard")],
        UnitsPerUnit = 100,
        Bursts = [(0, 9, 9)],
        Life = new(0.7f, 1),
        Speed = new(2, 3.4f),
        Spin = new(200, 500),
        SpinsBothWays = true,
        Gravity = new(0, -6),
        IsLocal = true,
        ColorOverLife = new()
        {
            { 0, Color.White },
            { 0.7f, Color.White },
            { 1, Color.Clear },
        },
    };

    static SceneObject Part(string name, string piece, float width, float height) =>
        new(name, Place.Center(width, height)) { new Image(TownMap.PictureOf(piece)) { IsTouchable = false } };
}
