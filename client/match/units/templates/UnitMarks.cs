// Builds the marks around a unit: health bar, target mark, shadow and tap area.
static class UnitMarks
{
    // As a multiple of the shadow's width.
    const float RingSize = 1.32f;

    public static SceneObject HealthBar(float height) =>
        new SceneObject("Health Bar") { new HealthBar(), new StatusBarScaler() }.At(0, height);

    // The mark under a targeted unit.
    public static SceneObject Target(float shadowRadius)
    {
        float size = 2.2f * shadowRadius;
        var mark = new SceneObject("Mark") { EffectArt.Sprite("mark-target"), new ScalePulse(0.05f, 0.8f) };
        mark.LocalScale = new(size, size * Game.ELLIPSE_RATIO, 1);
        mark.LocalPosition = new(0, 0, 1);
        mark.Active = false;
        var display = new TargetingDisplay { targetShadow = mark, display = TargetingDisplay.TargetDisplayType.Shadow };
        return new SceneObject("Target") { display, mark };
    }

    // The shadow ellipse, with radius 1, and the selection ring.
    public static SceneObject Shadow()
    {
        var ellipse = EffectArt.Sprite("shadow");
        var ring = EffectArt.Sprite("mark-chosen");
        var round = new SceneObject("Ring") { ring };
        // it lies on the ground like all marks, which are less flat than shadows
        round.LocalScale = new(RingSize, RingSize * Game.ELLIPSE_RATIO / Game.SHADOW_ELLIPSE_RATIO, 1);
        var shape = new DisplayToShadowEllipse();
        return new SceneObject("Shadow")
        {
            shape,
            new ShadowManager
            {
                dtse = shape,
                shadowBase = ellipse,
                shadowRing = ring,
            },
            ellipse,
            round,
        };
    }

    // Has size 1×1 until a unit scales it to its body.
    public static SceneObject UnitSelectCanvas() =>
        new("UnitSelectCanvas", Place.Center(1, 1)) { new Canvas(CanvasKind.World), new TouchArea(), new Button(), new EventPassthrough() };
}
