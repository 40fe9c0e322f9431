using Quorvale.Api.Model;

namespace Quorvale.Server;

// Deals a party's lanes out among its members, so that everybody has legends in the match. What they have chosen stays but for the lanes
// that a newcomer takes over, or that somebody who has left had.
sealed class PartyLanes(Loadout loadout, List<Player> members)
{
    // The newcomer's share comes from those who have the most lanes.
    public void Admit(Player newcomer)
    {
        int share = Lanes.All.Length / members.Count;
        for (int lanes = CountOf(newcomer); lanes < share; lanes++)
        {
            var others = Lanes.All.Reverse().Where(lane => OwnerAt(lane) != newcomer).ToList();
            Give(others.MaxBy(lane => others.Count(other => OwnerAt(other) == OwnerAt(lane)))!, newcomer);
        }
    }

    // Those who have the fewest lanes get the free ones.
    public void FillGaps()
    {
        foreach (string lane in Lanes.All.Where(lane => OwnerAt(lane) == null))
            Give(lane, members.MinBy(CountOf)!);
    }

    int CountOf(Player player) => Lanes.All.Count(lane => OwnerAt(lane) == player);

    Player? OwnerAt(string lane) => members.Find(member => member.Legends.Exists(legend => legend.Key == loadout.At(lane)));

    // The legend whom the player has in this lane, or else the best of those who are free and look like nobody in the party.
    void Give(string lane, Player player)
    {
        var placed = (
            from other in Lanes.All
            where other != lane
            from member in members
            from legend in member.Legends
            where legend.Key == loadout.At(other)
            select legend
        ).ToList();
        var chosen = player
            .Legends.Except(placed)
            .OrderBy(legend => placed.Exists(other => Loadout.LooksLike(legend, other)))
            .ThenByDescending(legend => legend.Key == player.Loadout.At(lane))
            .ThenByDescending(legend => legend.PowerLevel)
            .FirstOrDefault();
        loadout.Fill(each => each == lane ? chosen?.Key : loadout.At(each));
    }
}
