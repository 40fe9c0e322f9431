// The game's logo, with a highlight that can sweep across it.
sealed class Logo : Component
{
    const string Drawing = "art/stage/logo.svg";

    // Matches the "login" figure that replaces it: scale and height above the centre on a screen 1080 pixels high.
    const float Scale = 0.55f,
        Height = 205,
        Unit = 720 / 1080f;

    // Brightens pixels near a slanted line. `light` holds the x at which it meets the screen's bottom edge, and its width.
    const string ShineShader = """
        uniform vec4 light;
        void main() {
            pixel = texture(picture, uv) * color;
            float away = (gl_FragCoord.x - 0.4 * gl_FragCoord.y - light.x) / light.y;
            pixel.rgb += pixel.a * 0.75 * exp(-away * away);
        }
        """;

    readonly Image image = new(Drawing) { IsTouchable = false };

    public static SceneObject Create()
    {
        var logo = new Logo();
        var box = logo.image.Picture!.Box;
        var size = box.Size * Scale * Unit;
        return new("Logo", Place.Center(0, (box.Center.Y * Scale + Height) * Unit, size.X, size.Y)) { logo, logo.image };
    }

    public bool IsReady => image.Picture!.IsReady;

    // The logo is the slowest part of the first frame, so rasterising it starts while the window is still opening.
    public static void DrawAhead(int screenHeight) =>
        Background.Run(() => ArtCache.Fill(SvgFile.Open(Resources.Find(Drawing)!)!, DensityFor(screenHeight)));

    static float DensityFor(float screenHeight) => Scale * screenHeight / 1080;

    protected override void Created() => image.Picture!.Prepare(DensityFor(Host.Current.ScreenSize.Y));

    // Positions the highlight: 0 is left of the logo, 1 right of it.
    public void Shine(float progress)
    {
        if (progress is <= 0 or >= 1)
        {
            image.Material = null;
            return;
        }
        var rect = Owner.Rect;
        float width = 0.05f * rect.Width;
        var spot = Owner.ToWorld(new(float.Lerp(rect.Left - 3 * width, rect.Right + 3 * width, progress), rect.Center.Y, 0));
        image.Material ??= new(ShineShader);
        image.Material["light"] = new(spot.X - 0.4f * spot.Y, width * Owner.WorldScale.X, 0, 0);
    }
}
