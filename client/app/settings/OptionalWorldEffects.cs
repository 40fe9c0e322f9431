// Shows or hides decorative world effects according to the player's setting.
public sealed class OptionalWorldEffects : Component
{
    public SceneObject? effectsParent;

    // Effects that are not below `effectsParent`.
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
