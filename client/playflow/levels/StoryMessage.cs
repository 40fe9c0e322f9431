// The herald, who tells the player in a match what to do next.
public class StoryMessage : Component
{
    public static void ClearAll() { }

    // `checkBoxAction` gets the check box's new value. The message closes as soon as `autoCloseIf` is true.
    public static void QueueMessage(
        string? message,
        string? sound,
        float duration = 3,
        float delay = 0,
        bool forceShow = true,
        bool hitOkayToDismiss = false,
        bool hasCheckBox = false,
        string? pointAtInterfaceTarget = null,
        Action<bool>? checkBoxAction = null,
        Func<bool>? autoCloseIf = null
    ) { }
}
