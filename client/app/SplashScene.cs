// The first scene: the game's name lands on the title picture.
static class SplashScene
{
    // Seconds.
    const float Landing = 0.3f,
        End = 2;

    /// <summary>
    /// Shared by `Create`, which makes the sparks, and `Motion`, which moves them, so that each
    /// light has its tracks.
    /// </summary>
    const int Sparks = 12;

    public static IEnumerable<SceneObject> Create()
    {
        yield return new SceneObject("Camera") { new Camera { Background = Palette.Night } };
        var logo = Logo.Create();
        var lights = Backdrop.Create(Light("Rays", "level-burst", 620), Light("Ring", "ring-shock", 620));
        for (int i = 0; i < Sparks; i++)
            lights.Add(Light("Spark" + i, "spark", 56));
        var title = new SceneObject("Title", Place.Fill()) { TitlePicture.Create(), lights };
        title.Active = false; // shown after the logo
        // Must exist before `Motion` runs, because the animation takes the logo's shine and the
        // `LoadScene` callback from it.
        var splash = new SplashScreen { logo = logo.Find<Logo>()!, title = title };
        // The animator has to sit on the same object as `splash`, because `PlaySplash` looks it up
        // through `Owner`.
        yield return new SceneObject("Splash") { new Canvas(), splash, Motion(splash), title, Backdrop.Create(logo) };
    }

    // A light behind the middle of the logo.
    static SceneObject Light(string name, string picture, float size) =>
        new(name, Place.Center(0, 200, size, size)) { new Image($"art/effects/{picture}.svg") { IsTouchable = false } };

    /// <summary>
    /// Tracks name their targets, so "Title", "Rays", "Ring" and "Spark0" onward must match the
    /// names given in `Create`.
    /// </summary>
    static Animator Motion(SplashScreen splash)
    {
        // Until `Landing`, at 0.3 s, only the logo moves; then its rebound, the title's jolt and
        // the lights start together. The entry at `End` opens the next scene at 2 s, after the
        // last motion, the shine, has finished at 1.6 s.
        var animation = new AnimatorState(SplashScreen.Animation, End)
        {
            { "Logo", Aspect.Scale, 1.5f, 1, Ease.In, 0, Landing },
            { "Logo", Aspect.Y, -70, 0, Ease.In, 0, Landing },
            { "Logo", Aspect.Scale, 0.93f, 1, Ease.Elastic, Landing, Landing + 0.6f },
            { "Title", Aspect.Y, -8, 0, Ease.Elastic, Landing, Landing + 0.6f },
            { "Rays", Aspect.Scale, 0, 1.5f, Ease.Out, Landing, Landing + 0.7f },
            { "Rays", Aspect.Angle, 0, -25, Ease.Out, Landing, Landing + 0.7f },
            { "Rays", Aspect.Alpha, 1, 0, Ease.In, Landing, Landing + 0.7f },
            { "Ring", Aspect.Scale, 0, 1.8f, Ease.Out, Landing, Landing + 0.5f },
            { "Ring", Aspect.Alpha, 0.8f, 0, Ease.Linear, Landing, Landing + 0.5f },
            { splash.logo.Shine, 0, 1, Ease.Smooth, 1, 1.6f },
            { End, splash.LoadScene },
        };
        for (int i = 0; i < Sparks; i++)
        {
            // The half step turns 12 sparks to 15°, 45° and so on up to 345°, so none flies
            // straight along an axis.
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.5f) / Sparks);
            // Even sparks fly the full distance and end at 1.1 s; odd ones fly three quarters of
            // it and end at 1.025 s.
            float far = i % 2 == 0 ? 1 : 0.75f,
                end = Landing + 0.5f + 0.3f * far;
            string spark = "Spark" + i;
            // The unequal factors for X and Y spread the sparks over a flat ellipse: spark 0 ends
            // near 415 across and 54 in Y.
            animation.Add(spark, Aspect.X, 0, 430 * cos * far, Ease.Out, Landing, end);
            animation.Add(spark, Aspect.Y, 0, 210 * sin * far, Ease.Out, Landing, end);
            animation.Add(spark, Aspect.Scale, 0, 1, Ease.Out, Landing, Landing + 0.1f);
            // Takes over where the growing track stops, at 0.4 s and scale 1, and reaches zero
            // just as the flight ends.
            animation.Add(spark, Aspect.Scale, 1, 0, Ease.In, Landing + 0.1f, end);
        }
        return new() { IsInRealTime = true, States = { animation } };
    }
}
