using Engine;

namespace Quorvale.Battlefield;

// What lasts after its command has been sent, so that clients can be told again when they come or see the unit later.
sealed class Lasting
{
    readonly Dictionary<int, (Aura Aura, Fields? State)> auras = [];

    // The commands that place the landmarks.
    public List<Fields> Landmarks { get; } = [];

    // The same for the ruins of fallen buildings. Whoever sees a building fall needs none.
    public List<Fields> Ruins { get; } = [];

    // The command that tells the result, once the battle is over.
    public Fields? Result { get; set; }

    public void Start(Aura aura) => auras[aura.Id] = (aura, null);

    // `state` replaces the aura's earlier one.
    public void Change(Aura aura, Fields state)
    {
        if (auras.ContainsKey(aura.Id))
            auras[aura.Id] = (aura, state);
    }

    public void End(Aura aura) => auras.Remove(aura.Id);

    // The commands that show the unit's auras as they are now.
    public IEnumerable<Fields> On(Unit unit)
    {
        foreach (var (aura, state) in auras.Values)
        {
            if (aura.On != unit)
                continue;
            yield return Removal(aura); // a client keeps a beam while one of its ends is out of sight
            yield return Creation(aura);
            if (state != null)
                yield return State(aura, state);
        }
    }

    public static Fields Creation(Aura aura)
    {
        var fields = new Fields(4).Put("id", aura.Id).Put("p", aura.Name).Put("t", aura.On.Id);
        return aura.From == null ? fields : fields.Put("f", aura.From.Id);
    }

    public static Fields State(Aura aura, Fields state) => new Fields(2).Put("id", aura.Id).Put("c", state);

    public static Fields Removal(Aura aura) => new Fields(2).Put("id", aura.Id).Put("r", true);
}
