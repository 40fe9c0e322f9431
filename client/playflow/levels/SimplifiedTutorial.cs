// A tutorial without scripted steps in the interface: the usual tips, and a few commands of the server.
public class SimplifiedTutorial : ConductedLevel
{
    protected override void FirstStep()
    {
        Log.Debug("Initialize simplified tutorial");
        SwitchFog(false);
        ShowRightPanel(false);
    }
}
