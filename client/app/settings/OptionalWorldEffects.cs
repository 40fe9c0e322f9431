/// Ornaments of the world that are there only while the player wants them.
public sealed class OptionalWorldEffects : Component
{
    public required SceneObject[] effects;

    protected override void Step()
    {
        bool isOn = QuorvaleSettings.IsWorldEffectsOn();
        foreach (var effect in effects)
            effect.Active = isOn;
    }
}
