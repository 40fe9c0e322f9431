// Loads the models of all legends in the match before their first unit or projectile arrives.
public sealed partial class Game
{
    const float SecondsBetweenTries = 4;

    // Lanes may be empty.
    public static List<string> GetLegendKeysFromLoadout(Loadout? loadout)
    {
        string?[] keys = [loadout?.Adc, loadout?.Jun, loadout?.Mid, loadout?.Sup, loadout?.Top];
        return [.. keys.OfType<string>().Where(key => key != "")];
    }

    /// <summary>
    /// Evaluated anew at each enumeration, so it reflects models that have arrived since and
    /// loadouts that have changed.
    /// </summary>
    static IEnumerable<string> MissingLegendPrefabs() =>
        new[] { teamALoadout, teamBLoadout }.SelectMany(GetLegendKeysFromLoadout).Where(key => !legendPrefabsFromKey.ContainsKey(key));

    public static bool IsMissingALegendPrefab() => MissingLegendPrefabs().Any();

    // Retries until every model has loaded.
    static IEnumerable<Wait> LoadLegendModels()
    {
        yield return Wait.Frame;
        while (IsMissingALegendPrefab())
        {
            foreach (string key in MissingLegendPrefabs())
                LoadChampionDataAndPrefab(key);
            // A request still running after this wait is simply made again; the later answer
            // overwrites the same entry.
            yield return Wait.Seconds(SecondsBetweenTries);
        }
    }

    public static void LoadChampionDataAndPrefab(string key) =>
        ChampionApi.GetChampion(
            key,
            legend =>
            {
                // A failed request leaves the key missing, so LoadLegendModels asks again on its
                // next round.
                if (legend == null)
                    return;
                // Stored before the model is requested, so a legend that gets its prefab here
                // already has its profile.
                legendProfiles[key] = legend;
                AssetCache.GetLegendPrefabAsync(
                    legend,
                    model =>
                    {
                        // A model without a Unit counts as not loaded and is requested again.
                        if (model?.Find<Unit>() is { } unit)
                            legendPrefabsFromKey[key] = unit;
                    }
                );
            }
        );
}
