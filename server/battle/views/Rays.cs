using Engine;

namespace Quorvale.Battlefield;

// The laser beams of cores, and of towers that have one. A beam stays on its target and grows hotter with every hit.
sealed class Rays(Battle battle, Broadcaster broadcaster)
{
    // A beam goes out after this many attack intervals without a hit.
    const float TimeoutInAttacks = 1.5f;

    readonly Dictionary<Unit, (Aura Ray, int Blows)> lit = [];

    public void Strike(Tower tower, Unit target, float pause)
    {
        if (lit.TryGetValue(tower, out var now) && now.Ray.On != target)
            PutOut(tower);
        if (!lit.TryGetValue(tower, out now))
        {
            now = (new(battle.NewVisualId(), "laser", target, tower), 0);
            broadcaster.OnAuraStarted(now.Ray);
        }
        int blows = now.Blows + 1;
        lit[tower] = now with { Blows = blows };
        float heat = tower.Rules.Heat[Math.Min(now.Blows, tower.Rules.Heat.Length - 1)];
        broadcaster.ChangeAura(now.Ray, new Fields(1).Put("r", heat));
        battle.After(
            pause * TimeoutInAttacks,
            () =>
            {
                if (lit.TryGetValue(tower, out var later) && later == (now.Ray, blows))
                    PutOut(tower);
            }
        );
    }

    void PutOut(Tower tower)
    {
        broadcaster.OnAuraEnded(lit[tower].Ray);
        lit.Remove(tower);
    }
}
