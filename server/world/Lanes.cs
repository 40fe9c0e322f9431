using Quorvale.Api.Model;

namespace Quorvale.Server;

static class Lanes
{
    public static readonly string[] All = Loadout.positionAbreviations;

    public static IEnumerable<string> Played(int legends) => Loadout.useOrder.Take(legends);

    public static string? At(this Loadout loadout, string lane) => Loadout.GetChampionKeyFromPosition(loadout, lane);

    public static void Fill(this Loadout loadout, Func<string, string?> legendAt)
    {
        // the client recognises an empty lane only by an empty string, not by null
        string[] keys = [.. All.Select(lane => legendAt(lane) ?? "")];
        (loadout.Top, loadout.Jun, loadout.Mid, loadout.Sup, loadout.Adc) = (keys[0], keys[1], keys[2], keys[3], keys[4]);
    }
}
