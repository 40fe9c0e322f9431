namespace Quorvale.Api.Model;

// A team: the legend key for each position, and the commander spells.
public class Loadout : ApiRecord
{
    public static readonly string[] positionAbreviations = ["top", "jun", "mid", "sup", "adc"];
    public static readonly string[] positionTitles = ["Top", "Jungle", "Mid", "Support", "Bottom"];

    // Matches with fewer legends use the first positions of this list.
    public static readonly string[] useOrder = ["mid", "top", "adc", "jun", "sup"];

    // How many loadouts a player may save.
    public const int MostSaved = 4;

    public const int ShortestName = 3,
        LongestName = 9;

    public const int SlotCount = 2;

    public string? User { get; set; }
    public string? Key { get; set; }

    public string? Adc { get; set; }
    public string? Sup { get; set; }
    public string? Top { get; set; }
    public string? Mid { get; set; }
    public string? Jun { get; set; }

    public string? Name { get; set; }

    // Commander spells.
    public List<string>? Slots { get; set; }

    // Keys of the users who share this loadout.
    public List<string>? Users { get; set; }

    // The loadout in use. It is not a copy: changes to it are seen by all callers.
    public static Loadout GetActiveLoadout() =>
        Party.PlaysNextMatch() && State.partyLoadout.HasState() ? State.partyLoadout.t : State.loadout.t;

    public static string? GetChampionKeyFromPosition(string position) => GetChampionKeyFromPosition(GetActiveLoadout(), position);

    public static string? GetChampionKeyFromPosition(Loadout loadout, string position) =>
        position switch
        {
            "top" => loadout.Top,
            "jun" => loadout.Jun,
            "mid" => loadout.Mid,
            "sup" => loadout.Sup,
            "adc" => loadout.Adc,
            _ => null,
        };

    public static void SetChampionKeyFromPosition(string position, string? key)
    {
        var loadout = GetActiveLoadout();
        if (position == "top")
            loadout.Top = key;
        else if (position == "jun")
            loadout.Jun = key;
        else if (position == "mid")
            loadout.Mid = key;
        else if (position == "sup")
            loadout.Sup = key;
        else if (position == "adc")
            loadout.Adc = key;
    }

    public static Champion? GetChampionFromPosition(string position) => GetChampionFromCacheOrProfile(GetChampionKeyFromPosition(position));

    // If the legend is in two positions, the later one is returned.
    public static string? GetChampionPosition(Champion? legend) =>
        legend?.Key == null ? null : Array.FindLast(positionAbreviations, position => GetChampionKeyFromPosition(position) == legend.Key);

    public static Champion? GetChampionFromCacheOrProfile(string? key) =>
        key == null ? null : State.champions.t.GetValueOrDefault(key) ?? State.championCache.GetValueOrDefault(key);

    // The first three are the lanes, the fourth the jungle, the fifth the support. Unknown legends are left out.
    public static List<Champion> GetChampionListFromLoadout(Loadout loadout, int numLegends)
    {
        string?[] keys = [loadout.Adc, loadout.Mid, loadout.Top, loadout.Jun, loadout.Sup];
        return [.. keys.Take(Math.Max(3, numLegends)).Select(GetChampionFromCacheOrProfile).OfType<Champion>()];
    }

    public static List<string?> GetChampionKeyListFromLoadout(Loadout loadout) =>
        [loadout.Adc, loadout.Sup, loadout.Top, loadout.Mid, loadout.Jun];

    public static bool DoesLoadoutContainAnyLegendsOfSameTypeAndSameSkin(Loadout loadout, int numLegends)
    {
        var legends = GetChampionListFromLoadout(loadout, numLegends);
        return legends.Exists(one => legends.Exists(other => other != one && LooksLike(one, other)));
    }

    public static bool LooksLike(Champion one, Champion other) =>
        one.ChampionClass == other.ChampionClass && one.CurrentSkin == other.CurrentSkin;
}
