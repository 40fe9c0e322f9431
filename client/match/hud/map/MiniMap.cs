// The minimap: unit positions and the camera's view. Touching it moves the camera.
public class MiniMap : Component
{
    // The least time between two help pings sent to other players, in real seconds.
    const float minPingTime = 3;

    // The part of the world that the map covers.
    public required Box miniMapBounds;

    public required MiniMapNotifications miniMapNotifications;

    // The outline of the camera's view.
    public required Polyline screenFocusDisplay;

    // In a level these are hidden unless other players take part.
    public required SceneObject chatButton,
        warningButton;

    bool shouldShowCommunication;
    float lastPingTime = float.NegativeInfinity;

    // Converts a battlefield position to a map position, measured from the map's centre.
    public Vector2 ToMap(Vector2 place) => (place - miniMapBounds.Center) / miniMapBounds.Size * Owner.Size;

    public Vector2 ToBattlefield(Vector2 spot) => miniMapBounds.Center + spot / Owner.Size * miniMapBounds.Size;

    protected override void FirstStep() => shouldShowCommunication = Game.match is { } match && Match.IsOtherUsersInMatch(match);

    protected override void Step()
    {
        warningButton.Button.IsInteractable = UserInterface.instance?.selectedUnit != null; // it calls to a unit
        if (Game.match?.Level != null)
            chatButton.Active = warningButton.Active = shouldShowCommunication && !Game.IsSpectating();
    }

    // In the late step, so that the camera has already moved.
    protected override void LateStep()
    {
        if (Camera.Main is not { } camera)
            return;
        var (low, high) = (ToMap(camera.Region.Min), ToMap(camera.Region.Max));
        screenFocusDisplay.SetPoints(low, new(low.X, high.Y), high, new(high.X, low.Y), low);
    }

    public void Drag(Press press)
    {
        if (UserInterface.instance is not { } player || player.IsInterfaceLocked())
            return;
        player.followPlayer = null;
        player.LetGo();
        player.SelectUnit(null, justFollow: false, forceControlToEnd: true);
        CameraController.instance?.SetPosition(ToBattlefield(press.In(Owner)));
    }

    public void NewMapNotification(Vector2 position, Color? color = null) =>
        miniMapNotifications.NewPing(ToMap(position), color ?? Palette.Gold);

    // Nothing to do: the icons read the units' positions themselves.
    public void UpdateMiniMapEntries(int id, Vector2 position, Color color) { }

    // Pings for help at the selected unit.
    public void AssistancePing()
    {
        if (UserInterface.instance is not { selectedUnit: { } unit } player)
        {
            Log.Info("No selected unit to ask for assistance");
            return;
        }
        var user = unit.GetControlingUserProfile();
        string own = unit.unitName ?? "";
        string name =
            user is { HasSetUsername: true, Username.Length: > 0 } ? user.Username
            : unit.isChampion ? own
            : Localization.Localize(own);
        Game.instance?.NewPingNotification(unit.position, Palette.Gold, $"{name} {Localization.Localize("is requesting assistance!")}");
        if (Time.Real - lastPingTime <= minPingTime)
            return;
        lastPingTime = Time.Real;
        player.RequestHelpPing(name, unit.position);
    }
}
