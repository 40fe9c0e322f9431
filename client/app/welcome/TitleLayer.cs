/// A part of the title picture. It appears as soon as it is drawn, and drifts to and fro, the nearer the farther.
sealed class TitleLayer(Picture picture, Vector2 way) : Component
{
    const float Period = 24,
        FadeSeconds = 0.4f;

    public static SceneObject Create(string name, float x, float y)
    {
        var picture = PictureOf(name);
        var layer = Backdrop.Layer(picture);
        layer.Add(new Group { Alpha = 0 });
        layer.Add(new TitleLayer(picture, new(x, y)));
        return layer;
    }

    public static Task Prepare(string name) => Prepare(PictureOf(name));

    static Task Prepare(Picture picture) => picture.Prepare(Host.Current.ScreenSize.Y / 1080);

    static Picture PictureOf(string name) => Pictures.Get($"art/stage/{name}.svg");

    protected override void Activated() => Prepare(picture);

    protected override void Step()
    {
        var layer = Owner.Find<Group>()!;
        if (picture.IsReady)
            layer.Alpha = MathF.Min(layer.Alpha + Time.RealStep / FadeSeconds, 1);
        var screen = Host.Current.ScreenSize;
        var pointer = Vector2.Clamp(Input.PointerPosition / screen * 2 - Vector2.One, -Vector2.One, Vector2.One);
        layer.Shift = way * (MathF.Sin(MathF.Tau * Time.Real / Period) * Vector2.One - pointer / 2);
    }
}
