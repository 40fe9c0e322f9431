using System.Numerics;

namespace Quorvale.Battlefield;

// A unit that a spell summons for some seconds. The spell chooses its targets.
sealed class Turret : Unit
{
    public Turret(Battle battle, UnitRules rules, Unit owner, Vector2 place, float lasts)
        : base(battle, rules, owner.Side, place)
    {
        Owner = owner;
        Stats.Add(rules.Base);
        Health = FullHealth;
        battle.After(lasts, Expire);
    }

    public Unit Owner { get; }

    void Expire()
    {
        if (IsAlive)
        {
            Health = 0;
            Battle.Listener?.OnDeath(this, null, []);
        }
    }
}
