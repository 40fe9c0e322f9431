using System.Numerics;

namespace Quorvale.Battlefield;

// A target to practise on.
sealed class Dummy : Unit
{
    public Dummy(Battle battle, Vector2 place)
        : base(battle, battle.Rules.Units[FixedUnits.Dummy], side: 1, place)
    {
        Stats.Add(Rules.Base);
        Health = FullHealth;
    }

    public void Topple() => Harm(FullHealth, DamageType.Pure, null);
}
