// Warns when the game server answers slowly.
public sealed class NetworkIssuesPanel : Component
{
    public required SceneObject highLatencyPanel;

    // In milliseconds.
    public int highLatencyThreshold = 100;

    protected override void FirstStep()
    {
        Owner.Active = !Game.IsInTutorial();
        highLatencyPanel.Active = false;
    }

    public void SetPing(int ping) => highLatencyPanel.Active = ping > highLatencyThreshold;
}
