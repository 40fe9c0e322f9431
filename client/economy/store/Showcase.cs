/// <summary>A product's picture on a coloured ground. It floats, and comes forward while the pointer is on its card.</summary>
public sealed class Showcase : Component
{
    public const string Blue = "rare",
        Violet = "epic",
        Gold = "legendary";

    const float FloatHeight = 2.5f,
        FloatSeconds = 3.2f,
        HoverScale = 1.07f,
        HoverSeconds = 0.12f;

    // After the town's own pictures.
    const int PicturePriority = 8;

    // So that neighbours do not float in step.
    readonly float phase = DecorDice.Share;

    public required Image ground,
        displayImage;
    public required Group motion;

    Button? card;
    float hover;

    public static SceneObject Create(Place place)
    {
        var showcase = new Showcase
        {
            ground = Kit.Piece($"card-back-{Blue}"),
            displayImage = new() { KeepsAspect = true, IsTouchable = false },
            motion = new(),
        };
        var rays = Kit.Rays(Place.Center(2 * place.Size.Y, 2 * place.Size.Y), speed: 6, Color.White.Fade(0.45f));
        return new("Showcase", place)
        {
            showcase,
            showcase.ground,
            new SceneObject("Inside", Place.Fill(Space.Tiny, Space.Tiny, Space.Tiny, Space.Tiny))
            {
                new Clip(),
                rays,
                new SceneObject("Picture", Place.Fill()) { showcase.motion, showcase.displayImage },
            },
        };
    }

    /// <summary>Rasterises the products' pictures in the background, so that the store does not open with empty showcases.</summary>
    public static void PreparePictures(float width)
    {
        foreach (var picture in Resources.List("art/stage/store").Select(Pictures.Get))
            _ = picture.Prepare(width * Interface.Scale / picture.Size.X, PicturePriority);
    }

    /// <summary>A ground against which the product's picture stands out.</summary>
    public static string GroundOf(Product product) =>
        product.Kind == ProductKind.Subscription ? Blue
        : PackNames.Says(product.Name, "gems") ? Violet
        : Gold;

    public void Show(Picture? picture, string color)
    {
        displayImage.Picture = picture;
        ground.Picture = Kit.PieceNamed($"card-back-{color}");
    }

    protected override void FirstStep() => card = Owner.FindAbove<Button>();

    protected override void Step()
    {
        bool isPointedAt = card?.State is WidgetState.Hover or WidgetState.Pressed;
        hover = Math.Clamp(hover + (isPointedAt ? 1 : -1) * Time.RealStep / HoverSeconds, 0, 1);
        motion.Scale = float.Lerp(1, HoverScale, Ease.Smooth(hover));
        motion.Shift = new(0, FloatHeight * MathF.Sin(MathF.Tau * (Time.Real / FloatSeconds + phase)));
    }
}
