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

    // What it has come to see: nothing harms it before.
    public Func<bool>? Awaits { get; set; }

    public override bool CanBeHarmed => Awaits?.Invoke() != false;

    public void Topple()
    {
        Awaits = null;
        Harm(FullHealth, DamageType.Pure, null);
    }
}
