using Quorvale.Api.Model;

namespace Quorvale.Server;

// How a battle went. Side 0 is team A, side 1 team B.
sealed class BattleResult
{
    // Null if the battle was aborted; then nobody is paid.
    public int? Winner { get; init; }

    public required string Reason { get; init; }

    // Enemy towers that each side brought down.
    public int[] Towers { get; init; } = [0, 0];

    // The side that beat the dragon more often; null for a tie.
    public int? Dragon { get; init; }

    public List<LegendStatistics> Legends { get; init; } = [];
}
