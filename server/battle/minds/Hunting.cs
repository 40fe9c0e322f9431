using System.Numerics;

namespace Quorvale.Battlefield;

// The behaviour in the jungle: clear the camps on the side's own half, nearest first.
sealed class Hunting(Legend legend)
{
    readonly Battle battle = legend.Battle;
    Monster? prey;

    // A target, or a place to wait for the first camps to spawn; null while all camps are cleared.
    public (Unit?, Vector2)? Find()
    {
        if (prey is not { IsAlive: true })
            prey = prey?.Group.Members.Count > 0 ? prey.Group.Members[0] : Nearest();
        if (prey != null)
            return (prey, prey.Place);
        return battle.Time < battle.Rules.Game.CampFirst && IsTimeFor(FirstCamp()) ? (null, FirstCamp()) : null;
    }

    bool IsOnOwnHalf(Vector2 place) => place.X < 0 == (legend.Side == 0);

    Monster? Nearest() =>
        battle
            .Units.OfType<Monster>()
            .Where(monster => monster.IsAlive && !monster.IsBoss && IsOnOwnHalf(monster.Place))
            .MinBy(legend.DistanceTo);

    // It sets out when it would arrive with the first monsters.
    bool IsTimeFor(Vector2 camp) => battle.Time + Vector2.Distance(legend.Place, camp) / legend.Speed > battle.Rules.Game.CampFirst;

    Vector2 FirstCamp()
    {
        var camps = battle.Map.Objects.Where(spot => spot.Name == "Camp" && IsOnOwnHalf(spot.Place));
        // beside it, since a tree may stand before it
        var aside = new Vector2(legend.Side == 0 ? -1.6f : 1.6f, 0);
        return camps.MinBy(spot => Ellipse.Distance(spot.Place, legend.Start))!.Place + aside;
    }
}
