/// Gives out effects by the name of their template. Those that come and go all the time are used again and again.
public sealed class EffectsManager : Component
{
    public static EffectsManager? instance;

    /// The templates that all share, by name.
    public Dictionary<string, SceneObject> effects = [];

    public ObjectPool objectPool = new();

    protected override void Created()
    {
        instance = this;
        Owner.Add(objectPool);
        foreach (var template in effects.Values)
            if (template.Find<ObjectPoolable>() is { } poolable)
                objectPool.CreatePool(poolable);
    }

    /// Active and without a parent; nothing for an unknown name.
    public static SceneObject? GetGeneralEffect(string? name)
    {
        if (name == null || !instance.Exists())
            return null;
        var effect = instance.Take(Fitting(instance.effects, name));
        if (effect == null)
            Log.WarnOnce($"Couldn't find effect: {name}");
        return effect;
    }

    /// The template that a unit uses under this name, or a copy of it. Units with effects of their own use no others.
    public static SceneObject? GetUnitEffect(Unit? unit, string? name, bool preInstantiate)
    {
        if (name == null || !instance.Exists() || !unit.Exists())
            return null;
        var own = unit.assetCache?.effects is { Count: > 0 } some ? some : instance.effects;
        if (!own.ContainsKey(name))
        {
            Log.WarnOnce($"Could not find unit effect: {name}");
            return null;
        }
        string fitting = Fitting(own, name);
        if (!preInstantiate)
            return own[fitting];
        return own == instance.effects ? instance.Take(fitting) : own[fitting].Clone().Spawn();
    }

    /// Marks for aiming; they look the same in every quality.
    public static SceneObject? GetSpellIndicators(string? name) => name == null || !instance.Exists() ? null : instance.Take(name);

    SceneObject? Take(string name)
    {
        if (!effects.TryGetValue(name, out var template))
            return null;
        if (objectPool.Get(name) is not { } copy)
            return template.Clone().Spawn();
        Restore(copy, template);
        copy.SetParent(null, keepWorldPlacement: false);
        copy.Active = true;
        return copy;
    }

    /// Its last user may have turned and stretched it.
    static void Restore(SceneObject copy, SceneObject template)
    {
        (copy.LocalScale, copy.LocalAngles) = (template.LocalScale, template.LocalAngles);
        for (int i = 0; i < template.Children.Count; i++)
            copy.Children[i].LocalScale = template.Children[i].LocalScale;
    }

    /// The plainer variant, where there is one and the player wants it.
    static string Fitting(Dictionary<string, SceneObject> effects, string name)
    {
        if (QuorvaleSettings.IsEffectQualityHigh())
            return name;
        string plain = name + "_Low";
        return effects.ContainsKey(plain) ? plain : name;
    }
}
