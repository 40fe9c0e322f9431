// The second tutorial. The server's script shows the map when the player needs it.
public class GoblinTutorial2 : LevelManager
{
    protected override void FirstStep()
    {
        SwitchFog(false);
        ShowRightPanel(false);
    }

    protected override void Step() { }
}
