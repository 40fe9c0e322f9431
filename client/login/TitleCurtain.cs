// A dark cover with turning rays behind the logo. It hides the title picture until all its layers are ready, then fades out.
sealed class TitleCurtain(TitleLayer[] layers, SceneObject rays) : Component
{
    const float LiftSeconds = 0.6f,
        LongestStep = 0.05f, // the frame in which the pictures arrive is slow and would skip most of the fade
        GlowSeconds = 0.5f,
        DegreesPerSecond = 8,
        RayStrength = 0.25f;

    readonly Group view = new();
    float glow;

    public static SceneObject Create(params TitleLayer[] layers)
    {
        var light = new Image("art/effects/level-burst.svg") { IsTouchable = false, Color = Color.Clear };
        var rays = new SceneObject("Wheel", Place.Center(0, 190, 1500, 1500)) { light };
        var curtain = new TitleCurtain(layers, rays);
        return new("Curtain", Place.Fill())
        {
            curtain,
            curtain.view,
            new Image { Color = Palette.Night },
            rays,
        };
    }

    bool IsDrawn => Array.TrueForAll(layers, layer => layer.IsReady);

    // Later scenes start without the cover, as the pictures are ready by then.
    protected override void Created() => view.Alpha = IsDrawn ? 0 : 1;

    protected override void Step()
    {
        glow = MathF.Min(glow + Time.RealStep / GlowSeconds, 1);
        rays.Image.Color = Color.White.Fade(RayStrength * glow);
        rays.LocalAngle = -DegreesPerSecond * Time.Real;
        if (IsDrawn)
            view.Alpha = MathF.Max(view.Alpha - MathF.Min(Time.RealStep, LongestStep) / LiftSeconds, 0);
        Owner.Active = view.Alpha > 0;
    }
}
