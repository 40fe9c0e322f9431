using Quorvale.Api.Model;

// A level's own scripting on the client, on top of the rules of every match.
public class LevelManager : Component
{
    public static void LoadLevel(Level? level) { }

    public static void SendLevelMessage(string message, float throttleEvery) { }

    // Whether gameplay tips may be shown.
    public virtual bool AreTipsEnabled() => true;

    public virtual void ProcessCommand(Fields data) { }
}
