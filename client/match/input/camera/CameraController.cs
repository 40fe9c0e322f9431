// The match camera. It follows the watched unit, or moves as the player drags the map.
public sealed partial class CameraController : SingleComponent<CameraController>
{
    // The lag behind a walking unit in seconds, and the speed limits in game units per second.
    const float FollowSeconds = 1 / 6f,
        NORMAL_MAX_FOLLOW_SPEED = 99999,
        GENTLE_MAX_FOLLOW_SPEED = 20;

    // Wider screens show more at the sides instead of less at the top and bottom.
    const float WidestAspect = 16 / 9f;

    // How far an open shop shifts the view, in interface units: the legend stands in the middle of what the shop and an item's details
    // leave free.
    const float ShopShift = 320;

    // What the legend keeps between itself and the shop at the battlefield's right end, where the view cannot shift as far.
    const float RoomBesideShop = 80;

    // Both are on a child object, so that shaking does not affect this object's position.
    public required Camera camera;
    public required Shake shaker;

    // Widths of the view in game units.
    public float screenWidthInGameUnits = 13.51304f;
    public float screenWidthInGameUnitsWhenControllingLegend = 12;
    public float screenWidthInGameUnitsWhenNotControllingLegend = 13.8f;

    // Seconds to zoom between those two widths.
    public float defaultInterpolationBetweenControlAndNoControl = 0.2f;

    // The level sets the width, whether or not a legend is controlled.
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
        Register();
        currentScreenWidthInGameUnits = desiredScreenWithInGameUnits = screenWidthInGameUnits;
        gameViewScrollRect.Changed = GameViewScrolled;
    }

    protected override void FirstStep()
    {
        Zoom();
        Every(LookInterval, LookForClearView);
    }

    // After the units have moved.
    protected override void LateStep()
    {
        Zoom();
        FocusCameraOnLockedUnit();
        SendScreenUpdate();
    }

    public void SetScreenWidthInGameUnits(float width, float seconds)
    {
        desiredScreenWithInGameUnits = width;
        interpolationTime = seconds;
    }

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
            width = desiredScreenWithInGameUnits; // smoothing alone would never reach it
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
        var goal = unit.position + ShiftForFight();
        if (CommandWheel.instance is { } wheel && wheel.IsShowing())
            goal.Y = (goal.Y + wheel.Owner.Y) / 2;
        bool isShopping = CommandHud.instance?.IsShopping() == true;
        float unitOfInterface = Interface.Scale / camera.PixelsPerUnit;
        if (isShopping)
            goal.X += ShopShift * unitOfInterface;
        goal = WithinBounds(goal);
        if (isShopping) // in the right base that leads beyond the battlefield
            goal.X = MathF.Max(goal.X, unit.position.X + (ShopScreen.Reach + RoomBesideShop) * unitOfInterface - camera.Region.Width / 2);
        var place = Smooth.Follow(Place, goal, ref currentVelocity, FollowSeconds, Time.RealStep, cameraMaxFollowSpeed);
        gameViewScrollRect.Position = ShareOf(place);
        Owner.Position = new(place, Owner.Position.Z);
    }

    // Shakes for `duration` seconds, by up to `magnitude` game units.
    public void Shake(float duration, float magnitude)
    {
        shaker.duration = duration;
        shaker.ChangeShake(magnitude);
    }

    // Full strength within the radius, fading to nothing at twice the radius.
    public void Shake(float duration, float magnitude, Vector2 epicenter, float radius)
    {
        float distance = Vector2.Distance(Place, epicenter);
        if (distance <= 2 * radius)
            Shake(duration, distance <= radius ? magnitude : magnitude * (2 - distance / radius));
    }
}
