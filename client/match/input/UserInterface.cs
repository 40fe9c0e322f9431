// The player's selection, control and orders during a match. The server decides their outcome.
public sealed partial class UserInterface : SingleComponent<UserInterface>
{
    // Seconds between requests for the paths of legends that have an objective.
    const float PathRequestInterval = 0.5f;

    // The unit whose card and items are shown.
    public Unit? selectedUnit
    {
        get => field.Exists() ? field : null;
        private set;
    }

    // The unit that the camera follows.
    public Unit? followUnit
    {
        get => field.Exists() ? field : null;
        private set;
    }

    // The legend that the player controls directly.
    public Unit? controlUnit
    {
        get => field.Exists() ? field : null;
        private set;
    }

    // Outlives `controlUnit` when the server replaces the legend's object; -1 for none.
    public int controlUnitId = -1;

    // User key of the player whose view a spectator follows, until the spectator chooses what to see.
    public string? followPlayer;

    // The legend that the camera is locked to; -1 for none.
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

    Unit? lastSteered
    {
        get => field.Exists() ? field : null;
        set;
    }

    // The legend that a walking key would take if it were alive and its player did not shop.
    Unit? awaited;

    float lastPathRequestTime;
    Vector2 playerFollowVelocity;

    public bool IsControllingUnit() => controlUnit != null;

    // While locked, the player cannot move the view.
    public bool IsInterfaceLocked() => lockUnitId != -1 || cameraPans.Count > 0;

    public void FollowPlayer(string userKey) => followPlayer = userKey;

    // -1 unlocks the view.
    public void LockToLegend(int id)
    {
        ClearCameraPans();
        lockUnitId = id;
    }

    protected override void Step()
    {
        if (!Game.instance.Exists())
            return;
        FollowPlayerView();
        if (followUnit is { isOwnedByUser: false, Hidden: true })
            SelectUnit(null, justFollow: true, forceControlToEnd: false);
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
        {
            TakeByKeys();
            return;
        }
        followUnit = steered;
        controls?.Steer(); // before the units step, so that the legend moves in this same frame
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
        if (Time.Real - lastPathRequestTime <= PathRequestInterval)
            return;
        lastPathRequestTime = Time.Real;
        foreach (var legend in game.legendsOwnedByUser.Values)
            if (legend.Exists() && legend.IsInObjective())
                SFSManager.Send("path", new Fields(1).Put("id", legend.id));
    }
}
