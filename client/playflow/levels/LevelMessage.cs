// What a level tells the player.
public class LevelMessage : Component
{
    public void ShowMessage(string? message, bool requiresConfirmationToDismiss) { }
}
