// The eye over the battlefield. It follows the unit that the player watches, or goes where the player drags the map.
public sealed partial class CameraController : Component
{
    // Seconds by which it lags behind a walking unit, and game units a second that it may do.
    const float FollowSeconds = 1 / 6f,
        NORMAL_MAX_FOLLOW_SPEED = 99999,
        GENTLE_MAX_FOLLOW_SPEED = 20;

    // On wider screens more is seen beside, not less above and below.
    const float WidestAspect = 16 / 9f;

    // Game units over a unit's feet at which it looks: its health bar then stands below the news at the upper edge.
    const float EyeLevel = 0.6f,
        EyeLevelOfBuildings = 2;

    // Share of half the view's height by which an open shop pushes the legend aside.
    const float ShopShift = 0.8f;

    public static CameraController? instance;

    // On an object below this one, which can tremble by itself.
    public required Camera camera;
    public required Shake shaker;

    // Widths of the view in game units.
    public float screenWidthInGameUnits = 13.51304f;
    public float screenWidthInGameUnitsWhenControllingLegend = 12;
    public float screenWidthInGameUnitsWhenNotControllingLegend = 13.8f;

    // Seconds for the change between those two.
    public float defaultInterpolationBetweenControlAndNoControl = 0.2f;

    // The level decides on the width, whoever is steered.
    public bool isInCustomZoom;

    float currentScreenWidthInGameUnits,
        desiredScreenWithInGameUnits,
        interpolationTime,
        velocity;

    float cameraMaxFollowSpeed = NORMAL_MAX_FOLLOW_SPEED;
    Vector2 currentVelocity;
    Unit? lastFollowUnit;

    public Vector2 Place => Owner.Position.AsVector2();

    protected override void Created()
    {
        instance = this;
        currentScreenWidthInGameUnits = desiredScreenWithInGameUnits = screenWidthInGameUnits;
        gameViewScrollRect.Changed = GameViewScrolled;
    }

    protected override void FirstStep() => Zoom();

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }

    // After the units have moved.
    protected override void LateStep()
    {
        Zoom();
        FocusCameraOnLockedUnit();
        SendScreenUpdate();
    }

    public void SetScreenWidthInGameUnits(float width, float seconds) =>
        (desiredScreenWithInGameUnits, interpolationTime) = (width, seconds);

    void Zoom()
    {
        float width = Smooth.Follow(
            currentScreenWidthInGameUnits,
            desiredScreenWithInGameUnits,
            ref velocity,
            interpolationTime,
            Time.RealStep
        );
        if (MathF.Abs(width - desiredScreenWithInGameUnits) < 0.001f)
            width = desiredScreenWithInGameUnits; // else it would come nearer for ever
        currentScreenWidthInGameUnits = width;
        var screen = Host.Current.ScreenSize;
        camera.HalfHeight = HeightFor(width) / 2;
        if (width == desiredScreenWithInGameUnits && fitted != (width, screen))
            UpdateGameViewScrollRect();
    }

    static float HeightFor(float width) => width / MathF.Min(Host.Current.ScreenSize.X / Host.Current.ScreenSize.Y, WidestAspect);

    public void SetGentleFollow(bool isGentle) => cameraMaxFollowSpeed = isGentle ? GENTLE_MAX_FOLLOW_SPEED : NORMAL_MAX_FOLLOW_SPEED;

    public void ClearFollowVelocity() => currentVelocity = default;

    void FocusCameraOnLockedUnit()
    {
        var unit = UserInterface.instance?.followUnit;
        if (unit != lastFollowUnit)
            ClearFollowVelocity();
        lastFollowUnit = unit;
        if (unit == null)
            return;
        var goal = unit.position;
        if (CommandWheel.instance is { } wheel && wheel.IsShowing())
            goal.Y = (goal.Y + wheel.Owner.Y) / 2;
        else
            goal.Y += unit is Building ? EyeLevelOfBuildings : EyeLevel;
        if (CommandHud.instance?.IsShopping() == true)
            goal.X += camera.HalfHeight * ShopShift;
        SetPosition(Smooth.Follow(Place, goal, ref currentVelocity, FollowSeconds, Time.RealStep, cameraMaxFollowSpeed));
    }

    // Trembles for so many seconds, up to so many game units.
    public void Shake(float duration, float magnitude)
    {
        shaker.duration = duration;
        shaker.ChangeShake(magnitude);
    }

    // The farther from the epicentre, the less; from twice the radius on not at all.
    public void Shake(float duration, float magnitude, Vector2 epicenter, float radius)
    {
        float far = Vector2.Distance(Place, epicenter);
        if (far <= 2 * radius)
            Shake(duration, far < radius ? magnitude : magnitude * (2 - far / radius));
    }
}
