namespace Quorvale.Server;

sealed record LootBoxTable(Dictionary<string, LootBoxRules> Boxes);

// What comes out of one kind of box. Weights are relative.
sealed record LootBoxRules(
    int Cards,
    string First,
    Dictionary<string, List<BoxDraw>> Draws,
    Dictionary<string, int> Rarity,
    Dictionary<string, Refund> Duplicate,
    RarityPromise Promise
);

// Either another list to draw from or a reward. `Coins` and `Gems` hold a minimum and a maximum.
sealed record BoxDraw(int Weight, string? List = null, string? RewardType = null, List<int>? Coins = null, List<int>? Gems = null);

// What the player gets instead of a look that the legend already owns.
sealed record Refund(int? Coins = null, int? Gems = null);

sealed record RarityPromise(string Rarity, int Within);
