// A story character who speaks to the player.
public class StoryMessage : Component
{
    public enum Mood
    {
        NEUTRAL,
        SHOCK,
        SMILE,
        SMIRK,
    }

    public static void ClearAll() { }

    public static void QueueMessage(string message, string? sound, float duration, Mood mood, float delay, bool forceShow) { }
}
