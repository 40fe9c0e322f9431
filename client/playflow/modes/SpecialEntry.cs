// Reveals some objects shortly after it is activated, each with an effect.
sealed class SpecialEntry : Component
{
    // Seconds.
    const float EffectTimer = 0.3f,
        EnableTimer = 0.35f;

    public required SceneObject[] itemsToEnable;

    // A template.
    public SceneObject? entryEffect;
    public float effectScale = 1;

    // Holds the items' place until they come.
    public SceneObject? exit;

    readonly List<SceneObject> effects = [];

    protected override void Activated()
    {
        Show(false);
        After(EffectTimer / 4, HideExit);
        After(EffectTimer, StartEffects);
        After(EnableTimer, ShowItems);
    }

    void HideExit() => exit?.Active = false;

    void StartEffects()
    {
        if (entryEffect == null)
            return;
        foreach (var item in itemsToEnable)
        {
            var effect = entryEffect.Clone();
            Owner.Add(effect);
            effect.Position = item.Position;
            effect.LocalScale = new(effectScale);
            effects.Add(effect);
        }
    }

    void ShowItems() => Show(true);

    void Show(bool isThere)
    {
        foreach (var item in itemsToEnable)
            item.Active = isThere;
    }

    protected override void Deactivated()
    {
        CancelAll();
        Show(false);
        effects.ForEach(effect => effect.Destroy());
        effects.Clear();
        exit?.Active = true;
    }
}
