/// A part of the title picture. It appears as soon as it is drawn and the part behind it is there, and drifts to and fro.
sealed class TitleLayer : Component
{
    const float Period = 24,
        FadeSeconds = 0.4f;

    readonly Picture picture;
    readonly Vector2 way;
    readonly TitleLayer? behind;
    readonly Group view;

    TitleLayer(Picture picture, Vector2 way, TitleLayer? behind)
    {
        (this.picture, this.way, this.behind) = (picture, way, behind);
        view = new() { Alpha = picture.IsReady ? 1 : 0 };
    }

    /// The nearer it is, the farther it goes.
    public static SceneObject Create(string name, float x, float y, SceneObject? behind = null)
    {
        var picture = Pictures.Get($"art/stage/{name}.svg");
        var part = new TitleLayer(picture, new(x, y), behind?.Find<TitleLayer>());
        var layer = Backdrop.Layer(picture);
        layer.Add(part.view);
        layer.Add(part);
        return layer;
    }

    protected override void Activated() => picture.Prepare(Host.Current.ScreenSize.Y / 1080);

    protected override void Step()
    {
        if (picture.IsReady && behind is not { view.Alpha: < 1 })
            view.Alpha = MathF.Min(view.Alpha + Time.RealStep / FadeSeconds, 1);
        var screen = Host.Current.ScreenSize;
        var pointer = Vector2.Clamp(Input.PointerPosition / screen * 2 - Vector2.One, -Vector2.One, Vector2.One);
        view.Shift = way * (MathF.Sin(MathF.Tau * Time.Real / Period) * Vector2.One - pointer / 2);
    }
}
