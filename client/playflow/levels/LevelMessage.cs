// Shows a level's messages to the player.
public class LevelMessage : Component
{
    public void ShowMessage(string? message, bool requiresConfirmationToDismiss) { }
}
