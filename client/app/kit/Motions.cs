/// <summary>The animations with which menus open and close.</summary>
static class Motions
{
    /// <summary>The window fades in and grows with a slight overshoot.</summary>
    public static Animator Window() =>
        new()
        {
            IsInRealTime = true,
            States =
            {
                new("OpenMenu", 0.2f)
                {
                    { "Window", Aspect.Scale, 0.92f, 1, Ease.Overshoot },
                    { "", Aspect.Alpha, 0, 1, Ease.Out, 0, 0.12f },
                },
                new("CloseMenu", 0.12f) { { "Window", Aspect.Scale, 0.94f, Ease.In }, { "", Aspect.Alpha, 0, Ease.In } },
            },
        };

    /// <summary>The content slides in below a fixed header.</summary>
    public static Animator Screen() =>
        new()
        {
            IsInRealTime = true,
            States =
            {
                new("OpenMenu", 0.25f)
                {
                    { "", Aspect.Alpha, 0, 1, Ease.Out, 0, 0.12f },
                    { "Content", Aspect.X, 40, 0, Ease.Out },
                    { "Content", Aspect.Alpha, 0, 1, Ease.Out },
                },
                new("CloseMenu", 0.12f) { { "", Aspect.Alpha, 0, Ease.In } },
            },
        };

    /// <summary>For badges and rewards.</summary>
    public static Animator Pop() =>
        new()
        {
            IsInRealTime = true,
            States =
            {
                new("Pop", 0.25f)
                {
                    { "", Aspect.Scale, 0, 1.15f, Ease.Out, 0, 0.15f },
                    { "", Aspect.Scale, 1.15f, 1, Ease.Smooth, 0.15f },
                },
            },
        };
}
