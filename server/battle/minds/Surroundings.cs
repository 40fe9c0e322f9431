using System.Numerics;

namespace Quorvale.Battlefield;

// What a legend sees around itself.
sealed class Surroundings(Legend legend)
{
    const float Far = 11,
        Near = 7,
        Few = 4;

    // Seconds that it takes to get away from foes who have come into reach.
    const float Escape = 2.3f;

    float shunsTowersUntil;

    // Nearby legends. `Friends` includes the legend itself.
    public List<Legend> Foes { get; } = [];
    public List<Legend> Friends { get; } = [];

    public List<Creep> FoeCreeps { get; } = [];
    public List<Creep> OwnCreeps { get; } = [];

    // The nearest tower of the foes, if it is near.
    public Tower? FoeTower { get; private set; }

    // The ratio of friendly to enemy power nearby; above 1 the legend's side is stronger.
    public float Balance { get; private set; }

    // The foes who reach the legend would kill it before it gets away, and before one of them falls.
    public bool IsDeadly { get; private set; }

    public void Look()
    {
        Foes.Clear();
        Friends.Clear();
        FoeCreeps.Clear();
        OwnCreeps.Clear();
        FoeTower = null;
        foreach (var unit in legend.Battle.Units)
        {
            if (!unit.IsAlive || unit.Side == Unit.Neutral)
                continue;
            float far = legend.DistanceTo(unit);
            if (far > Far)
                continue;
            bool isFoe = unit.IsFoeOf(legend);
            if (unit.IsHiddenFrom(legend.Side))
                continue;
            if (unit is Legend other)
                (isFoe ? Foes : Friends).Add(other);
            else if (unit is Creep creep && far < Near)
                (isFoe ? FoeCreeps : OwnCreeps).Add(creep);
            else if (unit is Tower tower && isFoe && (FoeTower == null || far < legend.DistanceTo(FoeTower)))
                FoeTower = tower;
        }
        Balance =
            Foes.Count == 0
                ? 9
                : (CombatPower.Of(Friends) + CombatPower.Of(OwnCreeps) / 2) / (CombatPower.Of(Foes) + CombatPower.Of(FoeCreeps) / 2);
        var hunters = Foes.FindAll(foe => foe.Weapon.Reaches(legend, 1));
        float left = CombatPower.SecondsAgainst(legend, hunters);
        IsDeadly =
            left < Escape
            && hunters.TrueForAll(foe => left < CombatPower.SecondsAgainst(foe, Friends.Where(one => one.Weapon.Reaches(foe, 1))));
    }

    // Whether the tower is safe to attack: it shoots at others, or the legend's group is strong enough.
    public bool IsSafeToAttack(Tower tower) =>
        !IsUnderTowerFire(tower.Place)
        || (tower.Target != legend && Friends.Count > 2 && Balance > 1.8f && legend.Health > legend.FullHealth / 2);

    // Counts on the nearest tower's fire for some seconds, or the legend would go back as soon as the tower has turned to others.
    public void ShunTower(float seconds) => shunsTowersUntil = legend.Battle.Time + seconds;

    // Whether the enemy tower would shoot the legend at that place because too few creeps draw its fire.
    // A tower that is about to fall doesn't count.
    public bool IsUnderTowerFire(Vector2 place) =>
        FoeTower is { } tower
        && !(tower.CanBeHarmed && tower.BlowsLeft(legend.Weapon.Damage) < Few)
        && Ellipse.Distance(tower.Place, place) < tower.Rules.AttackRange + legend.Radius
        && (tower.Target == legend || legend.Battle.Time < shunsTowersUntil || OwnCreeps.Count(creep => tower.Weapon.Reaches(creep)) < 2);
}
