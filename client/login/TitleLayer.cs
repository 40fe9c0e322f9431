// A layer of the title picture. It drifts back and forth and shifts away from the pointer.
sealed class TitleLayer(Picture picture, Vector2 drift) : Component
{
    const float Period = 24;

    // Rasterised before all other pictures, as the player is already waiting for it.
    const int Priority = -1;

    readonly Group view = new();

    public bool IsReady => picture.IsReady;

    // x and y are how far the layer drifts; nearer layers drift further.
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
        view.Shift = drift * (MathF.Sin(MathF.Tau * Time.Real / Period) * Vector2.One - pointer / 2);
    }
}
