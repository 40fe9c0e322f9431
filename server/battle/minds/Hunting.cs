namespace Quorvale.Battlefield;

/// Life in the woods: one camp after the other, the nearest first, on the own half.
sealed class Hunting(Legend legend)
{
    Monster? prey;

    public Monster? Find()
    {
        if (prey is { IsAlive: true })
            return prey;
        prey = prey?.Company.Members.Count > 0 ? prey.Company.Members[0] : Nearest();
        return prey;
    }

    Monster? Nearest()
    {
        int half = legend.Side == 0 ? -1 : 1;
        return legend.Battle.Units.OfType<Monster>().Where(monster => monster.IsAlive && !monster.IsGreat && monster.Place.X * half > 0).MinBy(legend.DistanceTo);
    }
}
