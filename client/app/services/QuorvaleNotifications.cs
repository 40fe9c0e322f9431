/// Tells the player, also outside the game, when a training is over.
public class QuorvaleNotifications : Component
{
    public static void RefreshTrainingNotifications() { }
}
