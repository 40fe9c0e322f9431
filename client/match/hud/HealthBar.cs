/// Floats over a unit.
public class HealthBar : Component
{
    /// <summary>
    /// Can be null, so check it before reaching for the mana or experience bar.
    /// </summary>
    public HealthBarComponents? healthBarComponents;

    public void FixOrientation() { }

    public void ReceivedNewObjectiveInfo() { }

    public void ScaleHealthBar(bool isTween) { }

    public void SetUpHealthBar() { }

    public void UpdateStatusEffects() { }
}
