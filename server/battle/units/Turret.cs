using System.Numerics;

namespace Quorvale.Battlefield;

// Set up by a spell for some seconds. The spell decides whom it hits.
sealed class Turret : Unit
{
    public Turret(Battle battle, UnitRules rules, Unit owner, Vector2 place, float lasts)
        : base(battle, rules, owner.Side, place)
    {
        Owner = owner;
        Stats.Add(rules.Base);
        Health = FullHealth;
        battle.After(lasts, Wither);
    }

    public Unit Owner { get; }

    void Wither()
    {
        if (IsAlive)
        {
            Health = 0;
            Battle.Audience?.Falls(this, null, []);
        }
    }
}
