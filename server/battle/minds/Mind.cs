using System.Numerics;

namespace Quorvale.Battlefield;

// The computer player of a legend that nobody steers. Its thresholds are in Mind.Thresholds.cs.
sealed partial class Mind
{
    readonly Legend legend;
    readonly Skill skill;
    readonly Surroundings surroundings;
    readonly Footwork footwork;
    readonly Casting casting;
    readonly Laning laning;
    readonly Hunting hunting;
    readonly Guarding guarding;
    readonly Errands errands;
    readonly Shopping shopping;
    float decidesAt,
        judgement = 1,
        judgesAt;
    bool isBrawling;
    float fleesUntil,
        goesOnUntil,
        staysOutUntil,
        foughtAt = float.NegativeInfinity;
    int kills;
    float isProudUntil,
        dancesUntil;
    Unit? target;
    Legend? opponent;
    string intention = "",
        lane = "";

    public Mind(Legend legend, Skill skill)
    {
        this.legend = legend;
        this.skill = skill;
        surroundings = new(legend);
        footwork = new(legend);
        casting = new(legend, skill, surroundings);
        laning = new(legend, skill, surroundings);
        hunting = new(legend);
        guarding = new(legend);
        errands = new(legend);
        shopping = new(legend, skill);
    }

    // What it has decided last, for developers.
    public string Thought => target == null ? intention : $"{intention}: {target.Name}";

    Battle Battle => legend.Battle;

    float HealthShare => legend.Health / legend.FullHealth;

    // The building that the legend attacks together with others.
    Tower? Prize => legend.Army.Captain.Prize is { } prize && Assault.CanJoin(legend, prize) ? prize : null;

    bool IsFoeNear => surroundings.Foes.Exists(foe => legend.DistanceTo(foe) < EngageRange);

    // How much stronger the own side must be before the legend joins a fight.
    float NeededBalance =>
        (legend.Level < CautiousBelowLevel ? EarlyCaution : 0)
        + legend.Directives.Stance switch
        {
            Stance.Defensive => DefensiveFightBalance,
            Stance.Aggressive => AggressiveFightBalance,
            _ => NeutralFightBalance,
        };

    // The share of health below which the legend retreats. It stays longer while its side outnumbers the foes.
    float RetreatHealth =>
        legend.Army.Captain.IsOutnumbering
            ? OutnumberingRetreatHealth
            : legend.Directives.Stance switch
            {
                Stance.Defensive => DefensiveRetreatHealth,
                Stance.Aggressive => AggressiveRetreatHealth,
                _ => NeutralRetreatHealth,
            };

    public void Think()
    {
        if (Battle.Time < decidesAt)
            return;
        decidesAt = Battle.Time + skill.Reaction * Battle.Dice.Between(FastestReaction, SlowestReaction);
        if (Battle.Time > judgesAt)
        {
            judgesAt = Battle.Time + JudgesEvery;
            judgement = 1 + skill.Misjudges * Battle.Dice.Between(-1, 1);
        }
        surroundings.Look();
        shopping.Think();
        var aim = target;
        target = null;
        if (legend.Directives.Steering.IsAwaited)
        {
            intention = Await();
            return;
        }
        post = null;
        string? urgent = Urgent();
        if (urgent == null && IsOnItsWay(aim))
        {
            target = aim;
            return;
        }
        intention = urgent ?? Routine();
        goesOnUntil = urgent == null ? Battle.Time + Perseverance : 0;
        lane = legend.Directives.Lane;
    }

    // While a player steers the legend: what it was about to strike may be far away when it is left to itself again.
    public void Forget() => target = null;

    string? Urgent() =>
        Dance() ? "dances"
        : Rest() ? "rests"
        : Flee() ? "flees"
        : Dodge() ? "dodges"
        : Obey() ? "obeys"
        : Brawl() ? "fights"
        : Storm() ? "storms"
        : HoldGround() ? "holds its ground"
        : null;

    string Routine() =>
        JoinRally() ? "rallies"
        : Farm() ? "farms"
        : "";

    // Who has set out goes on for a while, or it would turn back as soon as another place looks a little better.
    bool IsOnItsWay(Unit? aim) =>
        Battle.Time < goesOnUntil
        && legend.Movement.IsWalking
        && (aim == null || aim.IsAlive)
        && lane == legend.Directives.Lane
        && !surroundings.IsUnderTowerFire(legend.Movement.Goal);

    // Between two decisions: keeps attacking the target. A ranged legend steps away from a melee foe between its shots.
    public void Act()
    {
        if (target is not { IsAlive: true } || target.IsHiddenFrom(legend.Side) || legend.Recall.IsRunning)
            return;
        bool isWaiting = skill.Kites && IsRanged(legend) && !legend.Weapon.IsReady;
        if (isWaiting && target is Legend foe && !IsRanged(foe) && legend.DistanceTo(foe) < KiteDistance)
            legend.Movement.WalkTo(footwork.Away(foe.Place));
        else
            legend.Fight(target);
    }

    static bool IsRanged(Legend legend) => legend.Rules.AttackRange > LongestMeleeRange;

    // A computer player's legend dances after a kill as soon as no foe is near, unless that takes too long.
    bool Dance()
    {
        if (legend.Tally.Kills > kills && !legend.Commander.IsHuman)
            isProudUntil = Battle.Time + Pride;
        kills = legend.Tally.Kills;
        if (surroundings.Foes.Count > 0 || surroundings.FoeCreeps.Count > 0 || surroundings.FoeTower != null)
            return false;
        if (Battle.Time < isProudUntil)
        {
            isProudUntil = 0;
            dancesUntil = Battle.Time + DanceTime;
        }
        if (Battle.Time > dancesUntil)
            return false;
        legend.Emote();
        return legend.IsEmoting;
    }

    // Goes home when it is hurt or has items to fetch and no foe is near, and stays until it has recovered or the core
    // is attacked.
    bool Rest()
    {
        if (legend.IsAtHome && legend.Army.Core.IsUnderAttack)
            return false;
        // before the first wave there is nothing to do on the lanes
        if (legend.IsAtHome && Battle.Time < Battle.Rules.Game.FirstWave)
            return GoTo(legend.Start);
        if (legend.IsAtHome && (HealthShare < RestedHealth || legend.Mana < legend.FullMana * RestedMana) && surroundings.Foes.Count == 0)
            return GoTo(legend.Start);
        if (IsFoeNear)
            return false;
        if (legend.Recall.IsRunning)
            return true;
        bool isHurt =
            HealthShare < RetreatHealth + RecallHealthMargin
            || (legend.Mana < legend.FullMana * LowMana && HealthShare < LowManaRecallHealth);
        if (!isHurt && !(shopping.WantsHome && legend.Army.Captain.RallyFor(legend) == null))
            return false;
        if (
            surroundings.FoeCreeps.Exists(creep => legend.DistanceTo(creep) < SafeRecallDistance)
            || surroundings.FoeTower != null
            || legend.Recall.WasInterrupted
        )
            return GoTo(footwork.Homewards());
        legend.Movement.Stop();
        legend.Recall.Start();
        return true;
    }

    // Once begun, it lasts: who turned round as soon as the foes are out of sight would run into them again.
    bool Flee()
    {
        bool isThreatened = IsFoeNear || (Battle.Time < fleesUntil && surroundings.Foes.Count > 0);
        bool isBeaten =
            isThreatened && (HealthShare < RetreatHealth || surroundings.IsDeadly || surroundings.Balance * judgement < FleeBalance);
        bool canDive = surroundings.Balance > DiveBalance && surroundings.Friends.Count >= DiveGroup && HealthShare > DiveHealth;
        bool isShotAt = surroundings.IsUnderTowerFire(legend.Place) && !canDive && Prize == null;
        if (isBeaten || isShotAt)
            fleesUntil = Battle.Time + FlightTime;
        if (isShotAt)
            surroundings.ShunTower(ShunTime);
        if (Battle.Time > fleesUntil)
            return false;
        // at the base there is nowhere left to run
        if (legend.IsAtHome && Weakest() is { } foe && CanBeHitFromHome(foe))
            return Strike(foe);
        if (isBeaten)
            casting.Escape(footwork.Homewards());
        return GoTo(footwork.Homewards());
    }

    bool CanBeHitFromHome(Legend foe) => foe.DistanceTo(legend.Army.Core) < Battle.Rules.Game.BaseRadius + legend.Weapon.ReachTo(foe);

    // Leaves burning ground, unless a foe is nearly down, and waits beside it until the flames have died.
    bool Dodge()
    {
        if (surroundings.Foes.Exists(foe => foe.Health < FinishOffHealth && legend.Weapon.Reaches(foe)))
            return false;
        if (Battle.Hazards.WayOut(legend) is { } place)
        {
            staysOutUntil = Battle.Time + FlameTime;
            legend.Movement.WalkTo(place);
            return true;
        }
        return Battle.Time < staysOutUntil && Stay();
    }

    // Follows a player's objective, which ranks above everything but resting, fleeing and dodging.
    bool Obey()
    {
        if (legend.Directives.Objective is not { } objective)
            return false;
        // a camp is cleared when its last monster has fallen
        if (objective is { Kind: ObjectiveKind.TargetCamp, Target: Monster { IsAlive: false, Group.Members: [var next, ..] } })
            legend.Directives.Objective = objective = objective with { Target = next };
        if (objective.IsOver)
        {
            legend.Directives.Objective = null;
            return false;
        }
        if (objective.Kind == ObjectiveKind.ReturnToBase)
        {
            if (surroundings.Foes.Count > 0 || surroundings.FoeCreeps.Count > 0 || legend.Recall.WasInterrupted)
                return GoTo(footwork.Homewards());
            legend.Recall.Start();
            return true;
        }
        return Strike(objective.Target!);
    }

    bool Brawl()
    {
        opponent = Weakest();
        if (opponent is not { } foe)
            return false;
        float balance = surroundings.Balance * judgement;
        if (surroundings.IsUnderTowerFire(foe.Place) && foe.Health > FinishOffHealth)
            balance *= UnderTowerFactor;
        // who brings down a building isn't lured away from it
        float chase =
            Prize != null ? 0
            : foe.Health < foe.FullHealth * WoundedHealth ? WoundedChaseDistance
            : ChaseDistance;
        isBrawling = balance > NeededBalance * (isBrawling ? KeepFightingFactor : 1) && legend.Weapon.Reaches(foe, chase);
        bool isFreeHit = legend.Weapon.Reaches(foe) && balance > FreeHitBalance && !surroundings.IsUnderTowerFire(legend.Place);
        if (!isBrawling && !isFreeHit)
            return false;
        foughtAt = Battle.Time;
        return Strike(foe);
    }

    // After a fight it doesn't turn its back on the foes at once, or it would be back a moment later.
    bool HoldGround() => IsFoeNear && Battle.Time < foughtAt + Watchfulness && Stay();

    // Legends before creeps.
    Unit? FoeInReach => surroundings.Foes.Concat<Unit>(surroundings.FoeCreeps).FirstOrDefault(foe => legend.Weapon.Reaches(foe));

    // Stands where it is, and hits whom it reaches.
    bool Stay()
    {
        if (FoeInReach is { } near)
            return Strike(near);
        legend.Movement.Stop();
        return true;
    }

    // Attacks a building together with the others.
    bool Storm() => Prize is { } prize && Strike(prize);

    // Goes where the captain wants everybody, and waits there for the others.
    bool JoinRally()
    {
        if (legend.Army.Captain.RallyFor(legend) is not { } rally)
            return false;
        if (rally.Prey is { IsAlive: true } prey && rally.IsReady)
            return Strike(prey);
        return WaitAt(rally.Place, rally.SpotOf(legend), RallyErrand);
    }

    bool Farm()
    {
        bool isHunter = legend.Directives.Lane == "jun" && !Battle.Plan.IsSingleLane;
        var (unit, place) =
            legend.Directives.IsGuarding ? guarding.Find()
            : isHunter && hunting.Find() is { } hunt ? hunt
            : laning.Find();
        return unit != null ? Strike(unit)
            : legend.Directives.IsGuarding ? GoTo(place)
            : WaitAt(place, place, FarmErrand);
    }

    // Goes to its spot at a place, and uses the time there.
    bool WaitAt(Vector2 place, Vector2 spot, float campDistance)
    {
        bool isThere = Ellipse.Distance(legend.Place, place) < RallyRadius;
        if (errands.Find(place, campDistance, isThere, isFree: !IsFoeNear) is { } unit)
            return Strike(unit);
        // who stands near enough needn't step to and fro with the wave
        return (!legend.Movement.IsWalking && Ellipse.Distance(legend.Place, spot) < NearEnough) || GoTo(spot);
    }

    // The nearby foe that would die soonest, counting the walk to it.
    Legend? Weakest() =>
        surroundings
            .Foes.Where(foe => legend.DistanceTo(foe) < EngageRange)
            .MinBy(foe =>
                foe.Health / (legend.Weapon.Damage + 1)
                + MathF.Max(0, legend.DistanceTo(foe) - legend.Rules.AttackRange)
                - (foe == opponent ? Loyalty : 0)
            );

    bool Strike(Unit unit)
    {
        target = unit;
        casting.Fight(unit);
        return true;
    }

    bool GoTo(Vector2 place)
    {
        footwork.GoTo(place);
        return true;
    }
}
