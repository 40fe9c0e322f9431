// Says what a part of the town is, as long as that is not too far from the middle of the view.
public sealed class TownTextOverlay : Component
{
    // In canvas units: what it keeps to the sides of the screen, and what its tip keeps to the top, where the player's own things are.
    const float SideRoom = 12,
        TopRoom = 154;

    public string textToDisplay = "";

    // Distances from the middle of the view; 1 is its edge. Beyond the larger one it fades, over the way between the two.
    public float centerCircleWhereAlwaysVisible = 0.3f,
        centerCircleWhereInVisible = 0.7f;

    // How it moves against the camera.
    public float parallax = -0.03f;

    // What it speaks of.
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

    Vector2 KeepInView(Box view, Vector2 place)
    {
        float unit = Owner.WorldScale.X,
            reach = MathF.Max(0, view.Width / 2 - (plate.Size.X / 2 + SideRoom) * unit);
        return new(Math.Clamp(place.X, view.Center.X - reach, view.Center.X + reach), MathF.Min(place.Y, view.Top - TopRoom * unit));
    }

    float VisibilityRatio(Camera camera)
    {
        var way = (focusPosition - camera.Region.Center) / camera.Region.Size * 2;
        float beyond = way.Length() - centerCircleWhereInVisible;
        return Math.Clamp(1 - beyond / (centerCircleWhereInVisible - centerCircleWhereAlwaysVisible), 0, 1);
    }
}
