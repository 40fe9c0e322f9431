using System.Numerics;

namespace Quorvale.Battlefield;

// A neutral unit. It fights back when attacked, and returns home when it is lured too far.
class Monster : Unit
{
    const float Leash = 7,
        AngerSeconds = 4;

    // It makes way for legends, and goes back once it stands further than this from its place.
    const float Aside = 0.8f;

    readonly Vector2 home;

    // Who has harmed it since it was last at peace, the latest at the end.
    readonly List<Unit> foes = [];
    float angryUntil;

    public Monster(Battle battle, UnitRules rules, Vector2 home, MonsterGroup group, float factor = 1)
        : base(battle, rules, Neutral, home)
    {
        this.home = home;
        Group = group;
        group.Join(this);
        Spells = [.. rules.Spells.Select((spell, slot) => new Spell(this, spell, slot))];
        Stats.Add(rules.Base);
        Stats.Add(rules.PerMinute, (int)(battle.Time / 60));
        Stats[Stat.Health] *= factor;
        Health = FullHealth;
    }

    public MonsterGroup Group { get; }

    // A boss pays gold to the whole side that kills it.
    public virtual bool IsBoss => false;

    protected Unit? Target { get; private set; }

    protected override void Think()
    {
        if (Target == null && Ellipse.Distance(Place, home) > Aside)
            Movement.WalkTo(home);
        if (Target == null || (IsWorthChasing(Target) && Sees(Target)))
            return;
        // while it sees none of them, it waits for the last
        Target = foes.FindLast(unit => IsWorthChasing(unit) && Sees(unit)) ?? foes.FindLast(IsWorthChasing);
        if (Target != null)
            return;
        foes.Clear();
        Movement.WalkTo(home);
        Heal(FullHealth);
    }

    protected override void Act()
    {
        if (Target == null || !Sees(Target))
            return;
        foreach (var spell in Spells)
            if (DistanceTo(Target) < spell.Rules.Range && spell.Cast(Aim.At(Target)))
                return;
        Fight(Target);
    }

    protected override void OnHarmed(Unit by, float damage)
    {
        if (Target == null)
            Battle.Listener?.OnMonsterAngered(this);
        foreach (var one in Group.Members)
            one.Chase(by);
    }

    protected override void Fall(Unit? by)
    {
        base.Fall(by);
        Group.Leave(this);
    }

    bool IsWorthChasing(Unit unit) => unit.IsAlive && Battle.Time < angryUntil && Ellipse.Distance(home, unit.Place) < Leash;

    bool Sees(Unit unit) => !unit.IsHiddenFrom(Side);

    void Chase(Unit unit)
    {
        angryUntil = Battle.Time + AngerSeconds;
        foes.Remove(unit);
        foes.Add(unit);
        if (Target is not { IsAlive: true } || !Weapon.Reaches(Target, 1))
            Target = unit;
    }
}
