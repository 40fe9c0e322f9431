using Quorvale.Api.Model;

namespace Quorvale.Server;

// accounts.json: what a new account starts with, and the rules for rewards and progress.
sealed record AccountRules(
    PlayerTable NewAccount,
    List<string> GuestNames,
    List<Champion> OnboardingOffer,
    Company Company,
    OfferRules Offers,
    LevelUpRules LevelUp,
    ChickenRules MagicChicken,
    MatchRules Match,
    Dictionary<string, MatchPay> Levels,
    int LobbySize
);

// The simulated players that a new player meets as friends, in a party, in a lobby and in a match to watch.
// `Lobby` waits for people, `Playing` is a lobby whose match can be watched, as can the ranked match of the two `Spectated` and the
// first match of `Learning`.
sealed record Company(List<string> Friends, List<string> Lobby, List<string> Playing, List<string> Spectated, string Learning)
{
    // Whether the player has no time for others, since the next match to watch begins as soon as the last one is over.
    public bool IsOnStage(string playerKey) => Playing.Contains(playerKey) || Spectated.Contains(playerKey) || Learning == playerKey;
}

sealed record OfferRules(int Count, int CoinsPerTrainedLevel, int CoinsPerGem, int MostTrained, List<string> Names);

sealed record LevelUpRules(int Coins, int Gems, int LootBoxes, int LootBoxesEvery, int LegendTokens, int LegendTokensEvery);

sealed record ChickenRules(int Gems);
