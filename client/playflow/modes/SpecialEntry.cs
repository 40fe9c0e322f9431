// Reveals some objects shortly after it is activated, each with an effect.
sealed class SpecialEntry : Component
{
    // Seconds.
    const float EffectTimer = 0.3f,
        EnableTimer = 0.35f;

    public required SceneObject[] itemsToEnable;

    // A template.
    public required SceneObject entryEffect;
    public required float effectScale;

    readonly List<SceneObject> effects = [];

    protected override void Activated()
    {
        Show(false);
        After(EffectTimer, StartEffects);
        After(EnableTimer, ShowItems);
    }

    void StartEffects()
    {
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
        effects.ForEach(effect => effect.Destroy());
        effects.Clear();
    }
}
