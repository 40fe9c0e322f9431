// Base class of the effects that the game server creates, controls and removes.
public class Effect : Component
{
    // By the id that the server assigned.
    public static readonly Dictionary<int, SceneObject> effectMap = [];

    // Assigned by the server; -1 for none.
    public int id = -1;

    // The unit it is attached to; null for effects placed in the world.
    public Unit? unit;

    // Starts the effect with the data of the command that created it.
    public virtual void Init(Fields data) => Step();

    public virtual void ProcessCommand(Fields data) { }

    public virtual void Remove() => ObjectPoolable.RemoveAfter(this, 0);

    // Frees the id when the effect is destroyed or returns to its pool.
    protected override void Deactivated()
    {
        if (effectMap.GetValueOrDefault(id) == Owner)
            effectMap.Remove(id);
        id = -1;
        unit = null;
    }

    // If another live effect has this id, destroys the new effect and throws.
    public static void RegisterId(int id, SceneObject effect)
    {
        if (GetEffectWithId(id) is { } living && living != effect)
        {
            effect.Destroy();
            throw new InvalidOperationException($"There is already an effect {id}");
        }
        effectMap[id] = effect;
        effect.Find<Effect>()?.id = id;
    }

    public static SceneObject? GetEffectWithId(int id) => effectMap.TryGetValue(id, out var effect) && effect.Exists() ? effect : null;

    public static void RemoveEffectWithId(int id)
    {
        if (GetEffectWithId(id) is { } effect)
            if (effect.Find<Effect>() is { } placed)
                placed.Remove();
            else
                effect.Destroy();
        effectMap.Remove(id);
    }
}
