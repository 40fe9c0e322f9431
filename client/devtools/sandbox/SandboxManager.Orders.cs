// What the sandbox's buttons tell the game server.
public sealed partial class SandboxManager
{
    public void ConfirmButton()
    {
        SyncLegendData();
        legendMenu.CloseAnimation();
    }

    void SyncLegendData()
    {
        Hud.instance?.hudUnitSelectMenu?.Clear(); // its cards fill again when the new legends come
        Send("legends", new Fields(3).Put("good", ListOf(goodLegends)).Put("bad", ListOf(badLegends)));
    }

    static FieldList ListOf(List<Legend> side) => side.Aggregate(new FieldList(), (list, legend) => list.Add(legend.ToSFSObject()));

    public void ToggleCreeps()
    {
        isCreepsEnabled = !isCreepsEnabled;
        toggleCreepsText.Text = isCreepsEnabled ? "Disable Creeps" : "Enable Creeps";
        Send("creeps", new Fields(2).Put("creeps", isCreepsEnabled));
    }

    public void AggressiveButton() => Send("stance", new Fields(2).Put("stance", "aggressive"));

    public void Reset()
    {
        Send("reset", new Fields(1));
        UserInterface.instance?.SelectUnit(null, justFollow: false, forceControlToEnd: true); // or the camera would stay with it
        CameraController.instance?.SetPosition(default);
    }

    static void Send(string action, Fields data) => SFSManager.Send("sandbox", data.Put("c", action));
}
