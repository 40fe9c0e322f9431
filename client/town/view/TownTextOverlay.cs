/// Says what a part of the town is, as long as that is not too far from the middle of the view.
public sealed class TownTextOverlay : Component
{
    /// In canvas units: what it keeps to the edges of the screen, its height above the tip, what the player's own things take
    /// of the upper edge on both sides, and the way on which it gives way to them.
    const float EdgeOfScreen = 12,
        Height = 56,
        HudHeight = 98,
        HudWidth = 526,
        Slope = 14;

    public string textToDisplay = "";

    /// Distances from the middle of the view; 1 is its edge. Beyond the larger one it fades, over the way between the two.
    public float centerCircleWhereAlwaysVisible = 0.3f,
        centerCircleWhereInVisible = 0.7f;

    /// How it moves against the camera.
    public float parallax = -0.03f;

    /// What it speaks of.
    public required Vector2 focusPosition;

    public required Label text;
    public required SceneObject plate;

    readonly Group look = new();
    Vector3 originalPosition;

    protected override void Created()
    {
        originalPosition = Owner.Position;
        Owner.Add(look);
        SetText();
    }

    protected override void Activated() => LanguageSelectMenu.OnLanguageChanged += SetText;

    protected override void Deactivated() => LanguageSelectMenu.OnLanguageChanged -= SetText;

    public void SetText() => text.Text = Localization.Localize(textToDisplay).ToUpperInvariant();

    protected override void LateStep()
    {
        if (Camera.Main is not { } camera)
            return;
        var place = originalPosition + (originalPosition - camera.Owner.Position) * parallax;
        Owner.Position = new(KeepInView(camera.Region, place.AsVector2()), originalPosition.Z);
        look.Alpha = VisibilityRatio(camera);
        look.BlocksInput = look.Alpha > 0;
    }

    /// Beside the middle it also has to stay below the player's own things.
    Vector2 KeepInView(Box view, Vector2 place)
    {
        float unit = Owner.WorldScale.X,
            half = plate.Size.X / 2 + EdgeOfScreen,
            side = MathF.Max(0, view.Width / unit / 2 - half),
            x = Math.Clamp((place.X - view.Center.X) / unit, -side, side),
            beside = Math.Clamp((MathF.Abs(x) - side + HudWidth + Slope) / Slope, 0, 1),
            top = float.Lerp(EdgeOfScreen, HudHeight, beside) + Height;
        return new(view.Center.X + x * unit, MathF.Min(place.Y, view.Top - top * unit));
    }

    float VisibilityRatio(Camera camera)
    {
        var way = (focusPosition - camera.Region.Center) / camera.Region.Size * 2;
        float beyond = way.Length() - centerCircleWhereInVisible;
        return Math.Clamp(1 - beyond / (centerCircleWhereInVisible - centerCircleWhereAlwaysVisible), 0, 1);
    }
}
