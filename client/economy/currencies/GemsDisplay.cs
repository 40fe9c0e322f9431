// The player's coins, gems and legend tokens at the town's upper edge.
public class GemsDisplay : Component
{
    public static void UpdateGems() { }
}
