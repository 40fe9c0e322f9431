/// One fill of a health bar.
public class HealthBarDisplay : Component
{
    public Image? bar;
}
