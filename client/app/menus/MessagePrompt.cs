/// The one message that waits for the player.
public class MessagePrompt : OverlayContentMenu
{
    public static void ShowMessage(string message, Picture? imageToShow = null, Action? buttonAction = null) { }

    public static void ShowQueuedMessage() { }
}
