using System.Numerics;

namespace Quorvale.Battlefield;

// Marks a place to walk to.
sealed class Flag(Battle battle, Vector2 place)
    : Building(battle, battle.Rules.Units[FixedUnits.Flag], side: 0, new("Flag", 0, "", place, 0))
{
    // The client lets it wave within one unit, which a legend may reach there a moment earlier.
    const float Reach = 1.2f;

    public override bool CanBeHarmed => false;

    public bool IsTouched => Battle.Sides[Side].Legends.Exists(legend => legend.IsAlive && Vector2.Distance(legend.Place, Place) < Reach);

    // Unlike a unit that vanishes, it stays on the screen until it has waved.
    public void TakeDown()
    {
        Health = 0;
        Battle.Listener?.OnDeath(this, null, []);
    }
}
