using Quorvale.Api.Model;

// The small map: who is where, and which part of the battlefield is on the screen. A touch takes the camera there.
public class MiniMap : Component
{
    // Real seconds between two calls for help that others hear.
    const float minPingTime = 3;

    // What it shows of the world.
    public required Box area;

    public required MiniMapNotifications miniMapNotifications;

    // Round what is on the screen.
    public required Polyline screenFocusDisplay;

    // For talk among players.
    public required SceneObject chatButton,
        warningButton;

    bool shouldShowCommunication;
    float lastPingTime = float.NegativeInfinity;

    // Where a place of the battlefield lies on the map, from its middle.
    public Vector2 ToMap(Vector2 place) => (place - area.Center) / area.Size * Owner.Size;

    public Vector2 ToBattlefield(Vector2 spot) => area.Center + spot / Owner.Size * area.Size;

    protected override void FirstStep() => shouldShowCommunication = Game.match is { } match && Match.IsOtherUsersInMatch(match);

    protected override void Step()
    {
        if (Game.match?.Level != null)
            chatButton.Active = warningButton.Active = shouldShowCommunication && !Game.IsSpectating();
    }

    // The camera has moved by then.
    protected override void LateStep()
    {
        if (Camera.Main is not { } camera)
            return;
        var (low, high) = (ToMap(camera.Region.Min), ToMap(camera.Region.Max));
        screenFocusDisplay.SetPoints(low, new(low.X, high.Y), high, new(high.X, low.Y), low);
    }

    public void Touch(Press press)
    {
        if (UserInterface.instance is not { } player || player.IsInterfaceLocked())
            return;
        player.LetGo();
        player.SelectUnit(null, justFollow: false, forceControlToEnd: true);
        CameraController.instance?.SetPosition(ToBattlefield(press.In(Owner)));
    }

    public void NewMapNotification(Vector2 position, Color? color = null) =>
        miniMapNotifications.NewPing(ToMap(position), color ?? Palette.Gold);

    // The icons go by the units themselves.
    public void UpdateMiniMapEntries(int id, Vector2 position, Color color) { }

    // Calls the others to the selected unit.
    public void AssistancePing()
    {
        if (UserInterface.instance is not { selectedUnit: { } unit } player)
        {
            Log.Info("No selected unit to ask for assistance");
            return;
        }
        var user = unit.GetControlingUserProfile();
        string name = user is { HasSetUsername: true, Username.Length: > 0 } ? user.Username : unit.unitName ?? "";
        Game.instance?.NewPingNotification(unit.position, Palette.Gold, $"{name} {Localization.Localize("is requesting assistance!")}");
        if (Time.Real - lastPingTime <= minPingTime)
            return;
        lastPingTime = Time.Real;
        player.RequestHelpPing(name, unit.position);
    }
}
