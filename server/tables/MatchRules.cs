/*
 * Plain data without logic: MatchRules is the root, and the smaller records hang below it as its
 * fields.
 */
namespace Quorvale.Server;

// What a match pays.
sealed record MatchRules(
    MatchPay Win,
    MatchPay Loss,
    MatchPay Resignation,
    MatchPay FirstWinOfDay,
    TowerPay PerTower,
    MatchPay Dragon,
    int ShortestMinutes,
    LegendRules Legend,
    double PracticeShare,
    RatingRules Rating,
    ReasonTitles ReasonTitles
);

/// <summary>
/// Each amount defaults to 0, so an entry names only what it pays: one with just 50 coins gives no
/// gems, boxes or experience.
/// </summary>
sealed record MatchPay(int Exp = 0, int Coins = 0, int Gems = 0, int LootBoxes = 0, int SeasonExperience = 0);

sealed record TowerPay(int Coins, int Most);

sealed record LegendRules(LegendPay Win, LegendPay Loss, LegendPay Resignation);

sealed record LegendPay(int ChampionExperience, int ChampionTrainingPoints);

sealed record RatingRules(int K);

sealed record ReasonTitles(
    string Win,
    string Loss,
    string Resignation,
    string EarlyResignation,
    string FirstWinOfDay,
    string PerTower,
    string Dragon,
    string Level,
    string LevelUp,
    string Legend
);
