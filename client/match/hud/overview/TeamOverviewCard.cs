// One side's players and legends.
public sealed class TeamOverviewCard : Component
{
    // In a match without a level.
    const int DefaultLegends = 3;

    // In the order of the rows.
    static readonly string[] lanes = ["top", "mid", "adc", "jun", "sup"];

    // Holds the users.
    public required SceneObject header;
    public required UserOverviewCard[] users;
    public required LegendOverviewCard[] legends;

    public void Init(Loadout? loadout)
    {
        // Without a loadout the cards keep what they showed before.
        if (loadout == null)
            return;
        var keys = loadout.Users ?? [];
        for (int i = 0; i < users.Length; i++)
            users[i].Owner.Active = i < keys.Count;
        // Stops at the shorter of the two, so users beyond the last card are left out.
        foreach (var (card, key) in users.Zip(keys))
            card.Init(key);
        // The first entries of `useOrder` decide which lanes are played, not the order in which
        // they are shown.
        var played = Loadout.useOrder.Take(Game.match?.Level?.NumLegends ?? DefaultLegends);
        // `Intersect` keeps the order of `lanes`: if "jun" and "top" are played, "top" still comes
        // first. Lanes without a legend drop out, so the following ones move up and leave no gap.
        string[] known =
        [
            .. lanes
                .Intersect(played)
                .Select(lane => Loadout.GetChampionKeyFromPosition(loadout, lane) ?? "")
                .Where(legend => legend != ""),
        ];
        for (int i = 0; i < legends.Length; i++)
        {
            legends[i].Owner.Active = i < known.Length;
            if (i < known.Length)
                legends[i].Init(known[i]);
        }
    }
}
