using Quorvale.Api.Model;

// What a level does beyond the rules of every match.
public class LevelManager : Component
{
    public static void LoadLevel(Level? level) { }

    public static void SendLevelMessage(string message, float throttleEvery) { }

    // Whether the player may be reminded of things.
    public virtual bool AreTipsEnabled() => true;

    public virtual void ProcessCommand(Fields data) { }
}
