/// Asks players now and then how they like the game.
public class RateAndReviewManager : Component
{
    public void Setup() { }
}
