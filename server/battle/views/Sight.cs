using System.Numerics;
using Quorvale.Api.Model;

namespace Quorvale.Battlefield;

// What each side sees once fog covers the battlefield. Until then it sees everything.
sealed class Sight(Battle battle)
{
    // Seconds between two looks, so that a foe at the edge doesn't flicker.
    const float LooksEvery = 0.25f;

    readonly HashSet<Unit>[] seen =
    [
        [],
        [],
    ];
    bool isFoggy;

    public void RaiseFog()
    {
        if (isFoggy)
            return;
        isFoggy = true;
        Look();
        battle.Every(LooksEvery, Look);
    }

    // Whether fog covers the unit for that side. Spectators have none, and no fog, either.
    public bool IsCovered(Unit unit, int? side) => isFoggy && side is { } own && unit.Side != own && !seen[own].Contains(unit);

    void Look()
    {
        foreach (var side in battle.Sides)
        {
            var watchers = battle.Units.Where(unit => unit.Side == side.Index && unit.IsAlive).ToList();
            seen[side.Index].Clear();
            seen[side.Index].UnionWith(battle.Units.Where(unit => unit.Side != side.Index && watchers.Exists(own => Sees(own, unit))));
        }
    }

    // Woods block the view, as they do on the client.
    bool Sees(Unit own, Unit other) =>
        Vector2.Distance(own.Place, other.Place) < Match.Sight + other.Radius && battle.Map.Ground.IsOpen(own.Place, other.Place);
}
