// Gives out effects by the name of their template. Those that come and go all the time are used again and again.
public sealed class EffectsManager : Component
{
    public static EffectsManager? instance;

    // The templates by name.
    public required Dictionary<string, SceneObject> effects;

    readonly ObjectPool objectPool = new();

    protected override void Created()
    {
        instance = this;
        Owner.Add(objectPool);
        foreach (var template in effects.Values)
            if (template.Find<ObjectPoolable>() is { } poolable)
                objectPool.CreatePool(poolable);
    }

    // Active and without a parent; nothing for an unknown name.
    public static SceneObject? GetGeneralEffect(string? name)
    {
        if (name == null || !instance.Exists())
            return null;
        if (Find(instance.effects, name) is { } template)
            return instance.Take(template);
        Log.WarnOnce($"Couldn't find effect: {name}");
        return null;
    }

    // The template that a unit uses under this name, or a copy of it. Units that bring their own effects use no others.
    public static SceneObject? GetUnitEffect(Unit? unit, string? name, bool preInstantiate)
    {
        if (name == null || !instance.Exists() || !unit.Exists())
            return null;
        var own = unit.assetCache?.effects is { Count: > 0 } some ? some : null;
        var template = Find(own ?? instance.effects, name);
        if (template == null)
            Log.WarnOnce($"Could not find unit effect: {name}");
        if (template == null || !preInstantiate)
            return template;
        return own != null ? template.Clone().Spawn() : instance.Take(template);
    }

    // Marks for aiming; they look the same in every quality.
    public static SceneObject? GetSpellIndicators(string? name) =>
        name != null && instance.Exists() && instance.effects.TryGetValue(name, out var template) ? instance.Take(template) : null;

    // Prefers the plainer variant, where there is one and the player wants it.
    static SceneObject? Find(Dictionary<string, SceneObject> effects, string name) =>
        (QuorvaleSettings.IsEffectQualityHigh() ? null : effects.GetValueOrDefault(name + "_Low")) ?? effects.GetValueOrDefault(name);

    SceneObject Take(SceneObject template)
    {
        if (objectPool.Get(template.Name) is not { } copy)
            return template.Clone().Spawn();
        // its last user may have turned and stretched it
        (copy.LocalScale, copy.LocalAngles) = (template.LocalScale, template.LocalAngles);
        for (int i = 0; i < template.Children.Count; i++)
            copy.Children[i].LocalScale = template.Children[i].LocalScale;
        copy.SetParent(null, keepWorldPlacement: false);
        copy.Active = true;
        return copy;
    }
}
