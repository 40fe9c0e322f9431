using Quorvale.Api.Model;

namespace Quorvale.Server;

// The first season; each later one has the same track. `LevelExperience` is where each level begins, `RefundShare` what is
// left of the price of something that no legend can wear.
sealed record SeasonTable(Season Season, List<int> LevelExperience, int DaysEach, double RefundShare);
