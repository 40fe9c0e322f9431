using System.Text.Json;
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Lets the legends of simulated players wear other skins than those of the same class on the other side.
static class Wardrobe
{
    // Returns copies of the legends that change for the match.
    public static List<Champion> Dress(IEnumerable<(Player Player, int Side, Champion Legend)> legends)
    {
        var changed = new List<Champion>();
        var dressed = new List<(int Side, Champion Legend)>();
        foreach (var (player, side, legend) in legends.OrderBy(placed => placed.Player.IsSimulated))
        {
            bool IsTaken(string? skin) =>
                dressed.Exists(other =>
                    other.Side != side && other.Legend.ChampionClass == legend.ChampionClass && other.Legend.CurrentSkin == skin
                );

            var worn = legend;
            if (player.IsSimulated && IsTaken(legend.CurrentSkin))
                changed.Add(worn = In(legend.Skins!.Append(Look.Default).FirstOrDefault(skin => !IsTaken(skin)), legend));
            dressed.Add((side, worn));
        }
        return changed;
    }

    static Champion In(string? skin, Champion legend)
    {
        var copy = JsonSerializer.SerializeToElement(legend, ServerJson.Default.Champion).Deserialize(ServerJson.Default.Champion)!;
        copy.CurrentSkin = skin ?? legend.CurrentSkin;
        return copy;
    }
}
