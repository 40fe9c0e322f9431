/// <summary>Fills a screen of any shape with pictures drawn for 1920×1080 plus a margin.</summary>
/// <remarks>Narrow windows crop the sides, wide ones show more. Children scale with the window's height too.</remarks>
sealed class Backdrop : Component
{
    // The size of the pictures, in canvas units.
    static readonly Vector2 size = new(1760, 800);

    const float Height = 720;

    public static SceneObject Create(params SceneObject[] layers)
    {
        var backdrop = new SceneObject("Backdrop", Place.Center(size.X, size.Y)) { new Backdrop() };
        foreach (var layer in layers)
            backdrop.Add(layer);
        return backdrop;
    }

    public static SceneObject Layer(Picture picture) => new("Layer", Place.Fill()) { new Image(picture) };

    protected override void Activated() => Fill();

    protected override void LateStep() => Fill();

    void Fill()
    {
        var screen = Host.Current.ScreenSize / Interface.Scale; // in the first frame nothing is laid out yet
        float scale = MathF.Max(screen.Y / Height, screen.X / size.X);
        if (Owner.LocalScale.X != scale)
            Owner.LocalScale = new(scale);
    }
}
