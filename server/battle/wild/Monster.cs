using System.Numerics;

namespace Quorvale.Battlefield;

// Lives in the wild, strikes back, and goes home when it is led too far.
class Monster : Unit
{
    const float Leash = 7,
        Patience = 4;

    readonly Vector2 home;
    float angryUntil;

    public Monster(Battle battle, UnitRules rules, Vector2 home, Company company, float factor = 1)
        : base(battle, rules, Neutral, home)
    {
        (this.home, Company) = (home, company);
        company.Join(this);
        Spells = [.. rules.Spells.Select((spell, slot) => new Spell(this, spell, slot))];
        Stats.Add(rules.Base);
        Stats.Add(rules.PerMinute, (int)(battle.Time / 60));
        Stats[Stat.Health] *= factor;
        Health = FullHealth;
    }

    public Company Company { get; }

    // Worth the whole side's effort, and it pays the whole side.
    public virtual bool IsGreat => false;

    protected Unit? Target { get; private set; }

    protected override void Think()
    {
        if (Target == null || (Target.IsAlive && Battle.Time < angryUntil && Ellipse.Distance(home, Target.Place) < Leash))
            return;
        Target = null;
        Legs.WalkTo(home);
        Heal(FullHealth);
    }

    protected override void Act()
    {
        if (Target == null)
            return;
        foreach (var spell in Spells)
            if (DistanceTo(Target) < spell.Rules.Range && spell.Cast(Aim.At(Target)))
                return;
        Fight(Target);
    }

    protected override void IsHarmedBy(Unit by, float damage)
    {
        foreach (var one in Company.Members)
            one.Chase(by);
    }

    protected override void Fall(Unit? by)
    {
        base.Fall(by);
        Company.Leave(this);
    }

    void Chase(Unit unit)
    {
        angryUntil = Battle.Time + Patience;
        if (Target is not { IsAlive: true } || !Weapon.Reaches(Target, 1))
            Target = unit;
    }
}
