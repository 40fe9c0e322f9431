// The animations of the vault. Each starts when its element appears.
static class LootMotions
{
    // How large the box is when it bursts.
    public const float SwollenScale = 1.14f;

    // The box lands with a bounce and swells until it bursts.
    public static Animator Swelling() =>
        Playing(
            new("Swell", 1.1f)
            {
                { "", Aspect.Scale, 0.82f, 1, Ease.Overshoot, 0, 0.22f },
                { "", Aspect.Scale, 1, SwollenScale, Ease.In, 0.22f },
                { "Charge", Aspect.Scale, 0.7f, 1.2f },
                { "Charge", Aspect.Alpha, 0.35f, 1 },
            }
        );

    // A card leaps forward out of white light and settles on its platform.
    public static Animator Reveal() =>
        Playing(
            new("Reveal", 0.55f)
            {
                { "", Aspect.Scale, 0.9f, 1.22f, Ease.Out, 0, 0.12f },
                { "", Aspect.Scale, 1.22f, 1, Ease.Overshoot, 0.2f },
                { "", Aspect.Y, 0, 26, Ease.Out, 0, 0.12f },
                { "", Aspect.Y, 26, 0, Ease.Smooth, 0.2f, 0.42f },
                { "Flash", Aspect.Alpha, 1, 0, Ease.Smooth, 0.04f, 0.3f },
            }
        );

    public static Animator Pop(float delay = 0) => Playing(new("Pop", delay + 0.25f) { { "", Aspect.Scale, 0, 1, Ease.Overshoot, delay } });

    public static Animator Floating() =>
        Playing(
            new("Float", 2.4f, loops: true) { { "", Aspect.Y, -4, 5, Ease.Smooth, 0, 1.2f }, { "", Aspect.Y, 5, -4, Ease.Smooth, 1.2f } }
        );

    public static Animator FadeIn(float seconds) => Playing(new("Fade", seconds) { { "", Aspect.Alpha, 0, 1, Ease.Out } });

    // At its brightest when the lid flies off.
    public static Animator Flash() =>
        Playing(new("Flash", 0.6f) { { "", Aspect.Alpha, 0, 1, Ease.In, 0, 0.14f }, { "", Aspect.Alpha, 1, 0, Ease.Out, 0.14f } });

    // It starts from the opacity that the frame has, so that the vault does not blink between its two menus.
    public static Animator Frame() =>
        new()
        {
            IsInRealTime = true,
            States =
            {
                new("OpenMenu", 0.2f) { { "", Aspect.Alpha, 1, Ease.Out } },
                new("CloseMenu", 0.12f) { { "", Aspect.Alpha, 0, Ease.In } },
            },
        };

    static Animator Playing(AnimatorState state) => new() { Start = state.Name, States = { state } };
}
