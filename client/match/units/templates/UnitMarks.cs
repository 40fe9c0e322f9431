/// What units have round their figure.
static class UnitMarks
{
    public static SceneObject HealthBar(float height) =>
        new SceneObject("Health Bar") { new HealthBar(), new StatusBarScaler() }.At(0, height);

    /// Under whoever the player aims at.
    public static SceneObject Target(float shadowRadius)
    {
        float size = 2.2f * shadowRadius;
        var mark = new SceneObject("Mark") { EffectArt.Sprite("mark-target"), new Breathing(0.05f, 0.8f) };
        mark.LocalScale = new(size, size * Game.ELLIPSE_RATIO, 1);
        mark.LocalPosition = new(0, 0, 1);
        mark.Active = false;
        var display = new TargetingDisplay { targetShadow = mark, display = TargetingDisplay.TargetDisplayType.Shadow };
        return new SceneObject("Target") { display, mark };
    }

    /// The ellipse on the ground, 1 to each side, and the ring of the chosen.
    public static SceneObject Shadow()
    {
        var ellipse = EffectArt.Sprite("shadow");
        var ring = EffectArt.Sprite("mark-chosen");
        ring.Color = "#FFD35C";
        var shape = new DisplayToShadowEllipse();
        return new SceneObject("Shadow")
        {
            shape,
            new ShadowManager { dtse = shape, shadowBase = ellipse, shadowRing = ring },
            ellipse,
            new SceneObject("Ring") { ring },
        };
    }

    /// One unit wide and high until a unit fits it to its body.
    public static SceneObject UnitSelectCanvas() =>
        new("UnitSelectCanvas", Place.Center(1, 1)) { new Canvas(CanvasKind.World), new TouchArea(), new Button(), new EventPassthrough() };
}
