// An effect that the game server places, steers and removes. Kinds of it add what they do.
public class Effect : Component
{
    // By the server's id.
    public static readonly Dictionary<int, SceneObject> effectMap = [];

    // The server's, -1 without one.
    public int id = -1;

    // On which it sits; absent on effects of the world.
    public Unit? unit;

    // Starts it with the data of the command that placed it.
    public virtual void Init(Fields data) => Step();

    public virtual void ProcessCommand(Fields data) { }

    public virtual void Remove() => Owner.Destroy();

    // Ended or back in its pool, it leaves its id to the next.
    protected override void Deactivated()
    {
        if (effectMap.GetValueOrDefault(id) == Owner)
            effectMap.Remove(id);
        (id, unit) = (-1, null);
    }

    // Refuses an id under which another effect still lives, and destroys the effect that came too much.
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
