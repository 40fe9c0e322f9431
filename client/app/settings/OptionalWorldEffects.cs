// Ornaments of the world that are there only while the player wants them.
public sealed class OptionalWorldEffects : Component
{
    public SceneObject? effectsParent;

    // Those that lie elsewhere.
    public SceneObject[] otherEffects = [];

    bool currentState = true;

    protected override void Step()
    {
        if (currentState == QuorvaleSettings.IsWorldEffectsOn())
            return;
        currentState = !currentState;
        effectsParent?.Active = currentState;
        foreach (var effect in otherEffects)
            effect.Active = currentState;
    }
}
