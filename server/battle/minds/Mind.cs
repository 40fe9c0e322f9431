using System.Numerics;

namespace Quorvale.Battlefield;

// What a legend does when nobody steers it.
sealed class Mind
{
    // A foe within this distance is a danger, or a chance.
    const float Close = 7.5f;

    readonly Legend legend;
    readonly Skill skill;
    readonly Glance glance;
    readonly Footwork feet;
    readonly Casting casting;
    readonly Laning laning;
    readonly Hunting hunting;
    readonly Guarding guarding;
    readonly Shopping shopping;
    float decidesAt,
        judgement = 1,
        judgesAt;
    bool isBrawling;
    Unit? target;

    public Mind(Legend legend, Skill skill)
    {
        (this.legend, this.skill) = (legend, skill);
        glance = new(legend);
        feet = new(legend);
        casting = new(legend, skill, glance);
        laning = new(legend, skill, glance);
        hunting = new(legend);
        guarding = new(legend);
        shopping = new(legend);
    }

    Battle Battle => legend.Battle;

    float HealthShare => legend.Health / legend.FullHealth;

    bool IsHunted => glance.Foes.Exists(foe => legend.DistanceTo(foe) < Close);

    // How much stronger the own side must be before the legend joins a fight.
    float Courage =>
        // with their first spells they only feel each other out
        (legend.Level < 3 ? 0.3f : 0)
        + legend.Will.Stance switch
        {
            Stance.Defensive => 1.5f,
            Stance.Aggressive => 0.9f,
            _ => 1.15f,
        };

    // The share of health at which it has had enough. When hardly a foe is left standing, it goes on longer.
    float Limit =>
        legend.Army.Captain.IsChance
            ? 0.2f
            : legend.Will.Stance switch
            {
                Stance.Defensive => 0.45f,
                Stance.Aggressive => 0.22f,
                _ => 0.34f,
            };

    public void Think()
    {
        if (Battle.Time < decidesAt)
            return;
        decidesAt = Battle.Time + skill.Reaction * Battle.Dice.Between(0.8f, 1.2f);
        if (Battle.Time > judgesAt)
            (judgesAt, judgement) = (Battle.Time + 4, 1 + skill.Misjudges * Battle.Dice.Between(-1, 1));
        glance.Look();
        shopping.Think();
        target = null;
        _ = Rest() || Flee() || Obey() || Brawl() || Help() || Work();
    }

    // Between two decisions: stays at the target, and keeps away from fists if it can shoot.
    public void Act()
    {
        if (target is not { IsAlive: true } || legend.Recall.IsRunning)
            return;
        bool isWaiting = skill.Kites && IsShooter(legend) && !legend.Weapon.IsReady;
        if (isWaiting && target is Legend foe && !IsShooter(foe) && legend.DistanceTo(foe) < 2.6f)
            legend.Legs.WalkTo(feet.Away(foe.Place));
        else
            legend.Fight(target);
    }

    static bool IsShooter(Legend legend) => legend.Rules.AttackRange > 2.5f;

    // Comes home when it is hurt and nobody is looking, and stays until it is well.
    bool Rest()
    {
        if (legend.IsAtHome && (HealthShare < 0.92f || legend.Mana < legend.FullMana * 0.85f) && glance.Foes.Count == 0)
            return GoTo(legend.Start);
        if (IsHunted)
            return false;
        if (legend.Recall.IsRunning)
            return true;
        bool isHurt = HealthShare < Limit + 0.08f || (legend.Mana < legend.FullMana * 0.1f && HealthShare < 0.6f);
        if (!isHurt && !shopping.WantsHome)
            return false;
        if (glance.FoeCreeps.Exists(creep => legend.DistanceTo(creep) < 5) || glance.FoeTower != null)
            return GoTo(feet.Homewards());
        legend.Legs.Stop();
        legend.Recall.Start();
        return true;
    }

    bool Flee()
    {
        bool isBeaten = IsHunted && (HealthShare < Limit || glance.Balance * judgement < 0.55f);
        bool isShotAt = glance.IsCovered(legend.Place) && !(glance.Balance > 1.6f && glance.Friends.Count > 2 && HealthShare > 0.5f);
        if (!isBeaten && !isShotAt)
            return false;
        // with nowhere to run to it fights
        if (legend.IsAtHome && IsHunted)
            return Strike(Weakest()!);
        if (isBeaten)
            casting.Escape(feet.Homewards());
        return GoTo(isBeaten || glance.FoeTower == null ? feet.Homewards() : feet.Away(glance.FoeTower.Place));
    }

    // A player's word comes before its own ideas, though not before its life.
    bool Obey()
    {
        if (legend.Will.Objective is not { } objective)
            return false;
        // a camp is cleared when its last monster has fallen
        if (objective is { Kind: ObjectiveKind.TargetCamp, Target: Monster { IsAlive: false, Company.Members: [var next, ..] } })
            legend.Will.Objective = objective = objective with { Target = next };
        if (objective.IsOver || (objective.Kind == ObjectiveKind.ReturnToBase && legend.IsAtHome))
        {
            legend.Will.Objective = null;
            return false;
        }
        if (objective.Kind == ObjectiveKind.ReturnToBase)
        {
            if (glance.Foes.Count > 0 || glance.FoeCreeps.Count > 0)
                return GoTo(feet.Homewards());
            legend.Recall.Start();
            return true;
        }
        return Strike(objective.Target!);
    }

    bool Brawl()
    {
        if (Weakest() is not { } foe)
            return false;
        float balance = glance.Balance * judgement;
        if (glance.IsCovered(foe.Place) && foe.Health > 250)
            balance *= 0.5f;
        // once begun, a fight is not broken off for little
        isBrawling = balance > Courage * (isBrawling ? 0.75f : 1) && legend.Weapon.Reaches(foe, foe.Health < foe.FullHealth / 2 ? 4 : 2.5f);
        // a blow in passing is free
        return (isBrawling || (legend.Weapon.Reaches(foe) && balance > 0.8f && !glance.IsCovered(legend.Place))) && Strike(foe);
    }

    // Goes where the captain wants everybody, and waits there for the others.
    bool Help()
    {
        const float near = 5;
        if (legend.Army.Captain.CallFor(legend) is not { } call)
            return false;
        if (call.Prey is { IsAlive: true } prey && call.IsReady)
            return Strike(prey);
        bool isThere = Ellipse.Distance(legend.Place, call.Place) < near;
        if (isThere && laning.Find().Item1 is { } unit && Ellipse.Distance(unit.Place, call.Place) < near)
            return Strike(unit);
        return GoTo(call.Prey == null ? call.Place : Vector2.Lerp(call.Place, legend.Army.Core.Place, 0.25f));
    }

    bool Work()
    {
        bool isHunter = legend.Will.Lane == "jun" && !Battle.Plan.IsSingleLane && !legend.Army.Captain.IsSieging;
        var (unit, place) =
            legend.Will.IsGuarding ? guarding.Find()
            : isHunter && hunting.Find() is { } hunt ? hunt
            : laning.Find();
        return unit != null ? Strike(unit) : GoTo(place);
    }

    // The one that falls first.
    Legend? Weakest() =>
        glance
            .Foes.Where(foe => legend.DistanceTo(foe) < Close)
            .MinBy(foe => foe.Health / (legend.Weapon.Damage + 1) + MathF.Max(0, legend.DistanceTo(foe) - legend.Rules.AttackRange));

    bool Strike(Unit unit)
    {
        target = unit;
        casting.Fight(unit);
        return true;
    }

    bool GoTo(Vector2 place)
    {
        feet.GoTo(place);
        return true;
    }
}
