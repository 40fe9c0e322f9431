using System.Numerics;

namespace Quorvale.Battlefield;

// What a legend sees around itself.
sealed class Glance(Legend legend)
{
    const float Far = 9,
        Near = 7,
        Few = 4;

    // Legends, the own one among the friends.
    public List<Legend> Foes { get; } = [];
    public List<Legend> Friends { get; } = [];

    public List<Creep> FoeCreeps { get; } = [];
    public List<Creep> OwnCreeps { get; } = [];

    // The nearest tower of the foes, if it is near.
    public Tower? FoeTower { get; private set; }

    // Above 1 the own side is the stronger one here.
    public float Balance { get; private set; }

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
            if (unit is Legend other)
                (isFoe ? Foes : Friends).Add(other);
            else if (unit is Creep creep && far < Near)
                (isFoe ? FoeCreeps : OwnCreeps).Add(creep);
            else if (unit is Tower tower && isFoe && (FoeTower == null || far < legend.DistanceTo(FoeTower)))
                FoeTower = tower;
        }
        Balance = Foes.Count == 0 ? 9 : (Might.Of(Friends) + Might.Of(OwnCreeps) / 2) / (Might.Of(Foes) + Might.Of(FoeCreeps) / 2);
    }

    // Others take its shots, or it won't stand long.
    public bool IsOpen(Tower tower) =>
        !IsCovered(tower.Place) || (tower.Target != legend && Friends.Count > 2 && Balance > 1.8f && legend.Health > legend.FullHealth / 2);

    // Would that tower shoot at the legend there, for want of creeps? One that falls to a few blows frightens nobody.
    public bool IsCovered(Vector2 place) =>
        FoeTower is { } tower
        && !(tower.CanBeHarmed && tower.BlowsLeft(legend.Weapon.Damage) < Few)
        && Ellipse.Distance(tower.Place, place) < tower.Rules.AttackRange + legend.Radius
        && (tower.Target == legend || OwnCreeps.Count(creep => tower.Weapon.Reaches(creep)) < 2);
}
