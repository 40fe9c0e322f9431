// The first tutorial.
public class GoblinLevel1 : LevelManager
{
    public bool hasScriptedTutorialEnded;
}
