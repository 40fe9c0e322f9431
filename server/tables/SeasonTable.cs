using Quorvale.Api.Model;

namespace Quorvale.Server;

// The first season; later ones repeat its rewards. `LevelExperience` holds the experience at which each level begins.
// `RefundShare` is the share of the price that is paid out for a look that no legend can use.
sealed record SeasonTable(Season Season, List<int> LevelExperience, int DaysEach, double RefundShare);
