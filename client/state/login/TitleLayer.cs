// A part of the title picture. It drifts to and fro, and gives way to the pointer.
sealed class TitleLayer(Picture picture, Vector2 way) : Component
{
    const float Period = 24;

    // Before all other pictures: the player is looking at its place already.
    const int Priority = -1;

    readonly Group view = new();

    public bool IsReady => picture.IsReady;

    // The nearer it is, the farther it goes.
    public static SceneObject Create(string name, float x, float y)
    {
        var picture = Pictures.Get($"art/stage/{name}.svg");
        var part = new TitleLayer(picture, new(x, y));
        var layer = Backdrop.Layer(picture);
        layer.Add(part.view);
        layer.Add(part);
        return layer;
    }

    protected override void Activated() => picture.Prepare(Host.Current.ScreenSize.Y / 1080, Priority);

    protected override void Step()
    {
        var screen = Host.Current.ScreenSize;
        var pointer = Vector2.Clamp(Input.PointerPosition / screen * 2 - Vector2.One, -Vector2.One, Vector2.One);
        view.Shift = way * (MathF.Sin(MathF.Tau * Time.Real / Period) * Vector2.One - pointer / 2);
    }
}
