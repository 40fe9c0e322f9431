/// The parts of a health bar.
public class HealthBarComponents : Component
{
    public HealthBarDisplay? manaBar;
    public ExpBar? expBar;
}
