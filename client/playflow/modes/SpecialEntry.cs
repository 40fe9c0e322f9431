// Reveals some objects shortly after it is activated, each with an effect.
sealed class SpecialEntry : Component
{
    public required SceneObject[] itemsToEnable;

    // A template.
    public SceneObject? entryEffect;
    public float effectScale = 1;

    // Seconds until the effects start and until the objects appear.
    public float effectTimer = 0.3f,
        enableTimer = 0.35f;

    // Shown at the place of the objects, and hidden shortly before they appear.
    public SceneObject? exit;

    readonly List<SceneObject> effects = [];

    protected override void Activated()
    {
        Show(false);
        After(effectTimer / 4, HideExit);
        After(effectTimer, StartEffects);
        After(enableTimer, ShowItems);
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
