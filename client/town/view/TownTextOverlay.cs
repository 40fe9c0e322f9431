// A label for a part of the town. It is there while that part is near the centre of the view.
public sealed class TownTextOverlay : Component
{
    // In canvas units: the margin to the screen's sides, and from the label's tip to the top, where the HUD is.
    const float SideMargin = 12,
        TopMargin = 154;

    // A label pushed this far from its place by the screen's side fades out, before it covers its neighbour.
    const float FarthestPush = 70;

    const float SecondsToMakeWay = 0.3f;

    public string textToDisplay = "";

    // Distances from the view's centre, where 1 is its edge. The fade starts at the larger one and is as long as their difference.
    public float centerCircleWhereAlwaysVisible = 0.3f,
        centerCircleWhereInVisible = 0.7f;

    // Parallax factor, as in `TownParallax`.
    public float parallax = -0.03f;

    // The position of what it labels.
    public required Vector2 focusPosition;

    public required Label text;
    public required SceneObject plate;

    readonly Group look = new();
    Vector3 originalPosition;

    // Fades between 1 and 0. It is 0 while a new legend is welcomed, whose face the label would cover, and while the labelled part of the
    // town is too far from the middle. It never stays in between, however far the player has scrolled.
    float presence = 1;

    protected override void Created()
    {
        originalPosition = Owner.Position;
        Owner.Add(look);
    }

    protected override void Activated()
    {
        SetText(); // the language may have changed while a menu covered the town
        LanguageSelectMenu.OnLanguageChanged += SetText;
    }

    protected override void Deactivated() => LanguageSelectMenu.OnLanguageChanged -= SetText;

    public void SetText() => text.Text = Localization.Localize(textToDisplay).ToUpperInvariant();

    protected override void LateStep()
    {
        if (Camera.Main is not { } camera)
            return;
        var place = originalPosition + (originalPosition - camera.Owner.Position) * parallax;
        Owner.Position = new(KeepInView(camera.Region, place.AsVector2()), originalPosition.Z);
        float push = MathF.Abs(Owner.X - place.X) / Owner.WorldScale.X,
            visibility = VisibilityRatio(camera);
        bool makesWay = push > FarthestPush || visibility < 1 || YouReceivedManager.instance is { IsShowing: true };
        presence = Math.Clamp(presence + (makesWay ? -1 : 1) * Time.RealStep / SecondsToMakeWay, 0, 1);
        look.Alpha = presence * visibility;
        look.BlocksInput = look.Alpha > 0;
    }

    Vector2 KeepInView(Box view, Vector2 place)
    {
        float unit = Owner.WorldScale.X,
            reach = MathF.Max(0, view.Width / 2 - (plate.Size.X / 2 + SideMargin) * unit);
        return new(Math.Clamp(place.X, view.Center.X - reach, view.Center.X + reach), MathF.Min(place.Y, view.Top - TopMargin * unit));
    }

    float VisibilityRatio(Camera camera)
    {
        var offset = (focusPosition - camera.Region.Center) / camera.Region.Size * 2;
        float beyond = offset.Length() - centerCircleWhereInVisible;
        return Math.Clamp(1 - beyond / (centerCircleWhereInVisible - centerCircleWhereAlwaysVisible), 0, 1);
    }
}
