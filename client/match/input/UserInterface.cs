// What the player watches, steers and orders during a match. The server decides what comes of it.
public sealed partial class UserInterface : Component
{
    // Seconds between two questions where the legends under orders are going.
    const float PathPause = 0.5f;

    public static UserInterface? instance;

    // Whose card and items are shown.
    public Unit? selectedUnit
    {
        get => field.Exists() ? field : null;
        private set;
    }

    // With whom the camera goes.
    public Unit? followUnit
    {
        get => field.Exists() ? field : null;
        private set;
    }

    // The legend in the player's hand.
    public Unit? controlUnit
    {
        get => field.Exists() ? field : null;
        private set;
    }

    // Stays while the server replaces the legend's object; -1 for none.
    public int controlUnitId = -1;

    // Whose view a spectator follows, by user key.
    public string? followPlayer;

    // The only legend that may be watched, -1 for none.
    int lockUnitId = -1;

    public readonly ControlTap unitControlEffect = new();
    public required ScrollView gameViewScrollRect;
    public RespawnBubbleTimer? respawnWorldTimer;
    public LegendPathsMiniMap? legendPath;
    public PointAtInterface? pointAtInterface;

    public bool isHidingTowerTargetIndicator;
    public bool hideLaneChangeNotifications;
    public bool isShowingUsernameAboveLegends = true;

    // Game time since the match was loaded, 0 for never.
    public float lastTimeBoughtItem;

    // Game time.
    public float lastTimeCheered;

    float lastPathRequestTime;
    Vector2 playerFollowVelocity;

    public bool IsControllingUnit() => controlUnit != null;

    // The view is not the player's to move.
    public bool IsInterfaceLocked() => lockUnitId != -1 || cameraPans.Count > 0;

    // -1 lets go of the view.
    public void LockToLegend(int id)
    {
        ClearCameraPans();
        lockUnitId = id;
    }

    protected override void Created() => instance = this;

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }

    protected override void Step()
    {
        if (!Game.instance.Exists())
            return;
        FollowPlayerView();
        if (controlUnit == null && Game.FindUnit(controlUnitId) is { } replaced)
            SetControlUnit(replaced);
        if (lockUnitId != -1 && Game.FindUnit(lockUnitId) is { } locked && locked != selectedUnit)
            SelectUnit(locked, justFollow: true, forceControlToEnd: true);
        PlayCameraPans();
        AskForPaths(Game.instance);
        gameViewScrollRect.Enabled = !IsInterfaceLocked();
        var controls = Hud.instance?.controlInterface;
        controls?.Owner.Active = IsControllingUnit();
        if (controlUnit is not { } steered)
            return;
        followUnit = steered;
        controls?.Steer(); // before the units' own steps, so that it moves in this very frame
    }

    // A spectator sees what a player sees.
    void FollowPlayerView()
    {
        if (followPlayer == null || !Game.IsSpectating() || !Game.instance!.playerCameraFocusData.TryGetValue(followPlayer, out var focus))
            return;
        var unit = Game.FindUnit(focus.selectedFollowUnitId);
        if (unit != followUnit)
            SelectUnit(unit, justFollow: true, forceControlToEnd: true);
        if (unit == null && CameraController.instance is { } camera)
            camera.SetPosition(Smooth.Follow(camera.Place, focus.cameraPosition, ref playerFollowVelocity, 0.5f, Time.Step, topSpeed: 100));
    }

    void AskForPaths(Game game)
    {
        if (Time.Real - lastPathRequestTime <= PathPause)
            return;
        lastPathRequestTime = Time.Real;
        foreach (var legend in game.legendsOwnedByUser.Values)
            if (legend.Exists() && legend.IsInObjective())
                SFSManager.Send("path", new Fields(1).Put("id", legend.id));
    }
}
