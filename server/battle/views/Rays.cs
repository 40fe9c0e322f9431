using Engine;

namespace Quorvale.Battlefield;

// The rays of the base cores. Each stays on its target and grows hotter with every blow.
sealed class Rays(Battle battle, Herald herald)
{
    // So many pauses between two blows later it is out.
    const float Patience = 1.5f;

    readonly Dictionary<Unit, (Aura Ray, int Blows)> lit = [];

    public void Strike(Core core, Unit target, float pause)
    {
        if (lit.TryGetValue(core, out var now) && now.Ray.On != target)
            PutOut(core);
        if (!lit.TryGetValue(core, out now))
        {
            now = (new(battle.NewShow(), "laser", target, core), 0);
            herald.Begins(now.Ray);
        }
        int blows = now.Blows + 1;
        lit[core] = now with { Blows = blows };
        float heat = core.Rules.Heat[Math.Min(now.Blows, core.Rules.Heat.Length - 1)];
        herald.Tell("e", new Fields(2).Put("id", now.Ray.Id).Put("c", new Fields(1).Put("r", heat)), target);
        battle.After(
            pause * Patience,
            () =>
            {
                if (lit.TryGetValue(core, out var later) && later == (now.Ray, blows))
                    PutOut(core);
            }
        );
    }

    void PutOut(Core core)
    {
        herald.Ends(lit[core].Ray);
        lit.Remove(core);
    }
}
