/// Ornaments of the world that are there only while the player wants them.
public sealed class OptionalWorldEffects : Component
{
    public required SceneObject effectsParent;
    public SceneObject[] otherEffects = [];

    protected override void Step()
    {
        bool isOn = QuorvaleSettings.IsWorldEffectsOn();
        effectsParent.Active = isOn;
        foreach (var effect in otherEffects)
            effect.Active = isOn;
    }
}
