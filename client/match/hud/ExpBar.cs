/// A legend's way to its next level.
public class ExpBar : Component
{
    public float goalXP;
}
