namespace Quorvale.Api.Model;

// One reward: won, bought or claimed.
public class LootBoxReward : ApiRecord
{
    public string? Key { get; set; }

    // "coins", "gems", "lootboxes", "skin" or "emote".
    public string? RewardType { get; set; }

    public string? SkinKey { get; set; }
    public string? EmoteKey { get; set; }

    public int? Gems { get; set; }
    public int? Coins { get; set; }
    public int? Lootboxes { get; set; }

    // The legend that gets the skin or emote.
    public string? ChampionKey { get; set; }

    public bool? IsOnlyForMembers { get; set; }
}
