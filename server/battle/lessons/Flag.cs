using System.Numerics;

namespace Quorvale.Battlefield;

// Marks a place to walk to.
sealed class Flag(Battle battle, Vector2 place) : Building(battle, battle.Rules.Units["flag"], side: 0, new("Flag", 0, "", place, 0))
{
    const float Reach = 1.3f;

    public override bool CanBeHarmed => false;

    public bool IsTouched => Battle.Sides[Side].Legends.Exists(legend => legend.IsAlive && Vector2.Distance(legend.Place, Place) < Reach);
}
