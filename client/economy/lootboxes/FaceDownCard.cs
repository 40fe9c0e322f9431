// The card that hovers over a platform until the reveal. It glows in the platform's colour and jolts at every change.
sealed class FaceDownCard : Component
{
    // It rises out of the platform once that has landed.
    const float RiseDelay = 0.3f,
        RiseSeconds = 0.35f,
        RiseDistance = 140;

    const float Size = 0.86f,
        JoltGrowth = 0.06f,
        JoltDegrees = 4;

    // Rates per second. The glow eases towards a new colour, because the first ones change so fast that it would flicker.
    const float JoltDecay = 11,
        GlowEasing = 14;

    public required Image glow;
    public required Group motion;

    Color color;
    float shownAt,
        jolt,
        side = 1;

    public static SceneObject Create(Place place)
    {
        var card = new FaceDownCard
        {
            glow = new(TownMap.PictureOf("light")) { IsTouchable = false },
            motion = new(),
        };
        return new("Face down", place)
        {
            card,
            card.motion,
            new SceneObject("Glow", Place.Fill(-120, -130, -120, -130)) { card.glow },
            new SceneObject("Back", Place.Fill()) { new Image(LootEffects.PictureOf("card-back")) },
        };
    }

    // `strength` is from 0 to 1.
    public void Jolt(Color next, float strength)
    {
        color = next with { Glow = 0.4f };
        jolt = strength;
        side = -side;
    }

    protected override void Activated()
    {
        shownAt = Time.Now;
        Move();
    }

    protected override void LateStep() => Move();

    void Move()
    {
        float age = Time.Now - shownAt,
            risen = Ease.Overshoot(Math.Clamp((age - RiseDelay) / RiseSeconds, 0, 1));
        motion.Scale = risen * (Size + JoltGrowth * jolt);
        motion.Shift = new(0, RiseDistance * (risen - 1) + 5 * MathF.Sin(4 * age));
        Owner.LocalAngle = side * JoltDegrees * jolt;
        glow.Color = Color.Mix(glow.Color, color, 1 - MathF.Exp(-GlowEasing * Time.Step));
        jolt *= MathF.Exp(-JoltDecay * Time.Step);
    }
}
