using Engine;

namespace Quorvale.Battlefield;

// The cores' laser beams. A beam stays on its target and grows hotter with every hit.
sealed class Rays(Battle battle, Broadcaster broadcaster)
{
    // A beam goes out after this many attack intervals without a hit.
    const float TimeoutInAttacks = 1.5f;

    readonly Dictionary<Unit, (Aura Ray, int Blows)> lit = [];

    public void Strike(Core core, Unit target, float pause)
    {
        if (lit.TryGetValue(core, out var now) && now.Ray.On != target)
            PutOut(core);
        if (!lit.TryGetValue(core, out now))
        {
            now = (new(battle.NewVisualId(), "laser", target, core), 0);
            broadcaster.OnAuraStarted(now.Ray);
        }
        int blows = now.Blows + 1;
        lit[core] = now with { Blows = blows };
        float heat = core.Rules.Heat[Math.Min(now.Blows, core.Rules.Heat.Length - 1)];
        broadcaster.ChangeAura(now.Ray, new Fields(1).Put("r", heat));
        battle.After(
            pause * TimeoutInAttacks,
            () =>
            {
                if (lit.TryGetValue(core, out var later) && later == (now.Ray, blows))
                    PutOut(core);
            }
        );
    }

    void PutOut(Core core)
    {
        broadcaster.OnAuraEnded(lit[core].Ray);
        lit.Remove(core);
    }
}
