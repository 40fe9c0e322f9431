// Creates effects by template name. Frequent ones are pooled.
public sealed class EffectsManager : SingleComponent<EffectsManager>
{
    // The templates by name.
    public required Dictionary<string, SceneObject> effects;

    readonly ObjectPool objectPool = new();

    protected override void Created()
    {
        Register();
        Owner.Add(objectPool);
        foreach (var template in effects.Values)
            if (template.Find<ObjectPoolable>() is { } poolable)
                objectPool.CreatePool(poolable);
    }

    // Returns an active object without a parent, or null for an unknown name and on a battlefield that is full.
    public static SceneObject? GetGeneralEffect(string? name)
    {
        if (name == null || !instance.Exists() || !Game.HasRoom())
            return null;
        if (Find(instance.effects, name) is { } template)
            return instance.Take(template);
        Log.WarnOnce($"Couldn't find effect: {name}");
        return null;
    }

    // Returns a unit's template of this name, or a copy with `preInstantiate`. A unit with its own effects never uses the shared ones.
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
        if (!Game.HasRoom())
            return null;
        return own != null ? template.Clone().Spawn() : instance.Take(template);
    }

    // Aiming indicators have no low-quality variant.
    public static SceneObject? GetSpellIndicators(string? name) =>
        name != null && instance.Exists() && instance.effects.TryGetValue(name, out var template) ? instance.Take(template) : null;

    // Prefers the "_Low" variant when the effect quality is low.
    static SceneObject? Find(Dictionary<string, SceneObject> effects, string name) =>
        (QuorvaleSettings.IsEffectQualityHigh() ? null : effects.GetValueOrDefault(name + "_Low")) ?? effects.GetValueOrDefault(name);

    SceneObject Take(SceneObject template)
    {
        if (objectPool.Get(template.Name) is not { } copy)
            return template.Clone().Spawn();
        // a pooled copy may still be rotated and scaled from its last use
        copy.LocalScale = template.LocalScale;
        copy.LocalAngles = template.LocalAngles;
        for (int i = 0; i < template.Children.Count; i++)
            copy.Children[i].LocalScale = template.Children[i].LocalScale;
        copy.SetParent(null, keepWorldPlacement: false);
        copy.Active = true;
        return copy;
    }
}
