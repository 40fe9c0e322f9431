/// What the player selects, follows and steers during a match.
public partial class UserInterface : Component
{
    /// Orders travel to the game server by these names.
    public enum Commands
    {
        Top,
        Jungle,
        Mid,
        Bot,
        Defensive,
        Neutral,
        Aggressive,
        TargetEntity,
        TargetCamp,
        CancelObjective,
        None,
        OkayMessage,
        DefendNexus,
        Control,
        ControlPosition,
        ControlEnd,
        ControlAttack,
        ControlAttackTarget,
        ControlCast,
        ControlCastEnd,
        ControlCastSummoner,
        Teleport,
        CancelTeleport,
        ControlCastContinuous,
        Emote,
        Cheer,
        SlayDragon,
        CaptureDragon,
        ReturnHome,
    }

    public enum InterfaceModification
    {
        SHOW,
        HIDE,
        HIGHLIGHT,
        POINT_AT,
        DISABLED,
        ENABLED,
        POINT_AT_THUMB,
    }

    public static UserInterface? instance;

    public Unit? selectedUnit;
    public Unit? controlUnit;

    /// -1 for none.
    public int controlUnitId = -1;

    /// Whose view a spectator follows, by user key.
    public string? followPlayer;

    public LegendPathsMiniMap? legendPath;
    public PointAtInterface? pointAtInterface;
    public bool isHidingTowerTargetIndicator;
    public bool hideLaneChangeNotifications;
    public float lastTimeCheered;

    public bool IsControllingUnit() => controlUnit.Exists();

    public void AddCameraPan(CameraPan pan) { }

    public void ClearCameraPans() { }

    public void AddInterfaceModification(string element, InterfaceModification modification, bool sustain, float delay) { }

    public void ControlUnit(Unit? unit) { }

    public void ControlUnitTap(Vector2 position) { }

    public void SetControlUnit(int id) { }

    public void SelectUnit(Unit? unit, bool justFollow, bool forceControlToEnd) { }

    public void TappedUnit(Unit unit) { }

    public void LockToLegend(int id) { }

    public void HudButton(Commands command) { }

    public void SendCommandAnalytics(Commands command) { }
}
