using Quorvale.Api.Model;

// One side's players and legends.
public sealed class TeamOverviewCard : Component
{
    public required UserOverviewCard[] users;

    // In the order top, mid, carry, jungle, support.
    public required LegendOverviewCard[] legends;

    public void Init(Loadout? loadout, bool isOwn)
    {
        if (loadout == null)
            return;
        var keys = loadout.Users ?? [];
        for (int i = 0; i < users.Length; i++)
            users[i].Owner.Active = i < keys.Count;
        foreach (var (card, key) in users.Zip(keys))
            card.Init(key);
        string?[] inOrder = [loadout.Top, loadout.Mid, loadout.Adc, loadout.Jun, loadout.Sup];
        int count = Math.Clamp(Game.match?.Level?.NumLegends ?? 0, 3, legends.Length);
        for (int i = 0; i < legends.Length; i++)
        {
            legends[i].Owner.Active = i < count;
            if (i < count && inOrder[i] is { } legend)
                legends[i].Init(legend, isOwn && Game.IsInTutorial() ? $"LevelUnitKey{i}" : legend); // the tutorial has its own units
        }
    }
}
