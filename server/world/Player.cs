using System.Text.Json.Serialization;
using Quorvale.Api.Model;

namespace Quorvale.Server;

// A player's stored state. Simulated players use the same class, but are created from the tables at each start.
sealed class Player
{
    public required Profile Profile { get; set; }
    public required List<Champion> Legends { get; set; }

    // The saved loadouts; `CurrentLoadout` is the key of one of them.
    public required List<Loadout> Loadouts { get; set; }
    public required string CurrentLoadout { get; set; }

    public Progression Progression { get; set; } =
        new()
        {
            Keys = 0,
            KeysTotal = 0,
            UnlockedBuildings = [],
        };
    public List<LevelProgress> Levels { get; set; } = [];
    public List<Training> Trainings { get; set; } = [];

    // Training key to the attribute that loses a level in exchange.
    public Dictionary<string, string> Untraining { get; set; } = [];

    public Dictionary<string, int> LootBoxes { get; set; } = [];

    // Whether the town's last lesson has given its loot boxes.
    public bool HasPresent { get; set; }

    // Boxes opened since the last one that held the promised rarity.
    public int PlainBoxes { get; set; }

    // What the player bought in the store: the order's key to the product's id.
    public Dictionary<Guid, string> Orders { get; set; } = [];

    // When the player last bought each pack, by its id.
    public Dictionary<string, DateTimeOffset> PacksBought { get; set; } = [];

    // Absent unless the player has bought a membership. It stays when that is over.
    public DateTimeOffset? MembershipEnd { get; set; }

    // Takes its place while it is further away than a membership lasts.
    public DateTimeOffset? NearerMembershipEnd { get; set; }

    public SeasonProgress Season { get; set; } = new();

    // The progress in other seasons, the latest last.
    public List<SeasonProgress> OtherSeasons { get; set; } = [];

    // Legends that the tavern offers now, and those that it offers to newcomers.
    public List<Champion> Offers { get; set; } = [];
    public DateTimeOffset OffersEnd { get; set; }
    public List<Champion> WelcomeOffers { get; set; } = [];

    public List<string> Friends { get; set; } = [];

    // Received and not answered yet.
    public List<FriendRequest> FriendRequests { get; set; } = [];

    // Simulated players whose request was denied or who were removed as friends. They don't ask again.
    public List<string> TurnedDown { get; set; } = [];

    public DateTimeOffset LastWin { get; set; }

    // Fingerprints of the login tokens, one for each device.
    public List<string> Tokens { get; set; } = [];

    [JsonIgnore]
    public bool IsSimulated { get; init; }

    // Whether a simulated player appears online.
    [JsonIgnore]
    public bool IsAwake { get; init; }

    [JsonIgnore]
    public string Key => Profile.Key!;

    [JsonIgnore]
    public Loadout Loadout => Loadouts.First(loadout => loadout.Key == CurrentLoadout);

    // Matches any part of the name, ignoring case.
    public bool IsCalled(string name) => Profile.Username!.Contains(name, StringComparison.OrdinalIgnoreCase);

    public Champion Legend(string key) => Legends.Find(legend => legend.Key == key) ?? throw BadCall.Missing("legend");

    // Refunds the coins and the training point.
    public void CancelTraining(Training training)
    {
        var legend = Legend(training.Champion!);
        Profile.Coins += legend.Attribute(training.Stat!)!.Level().CoinCost;
        legend.TrainingPoints++;
        EndTraining(training);
    }

    public void EndTraining(Training training)
    {
        Trainings.Remove(training);
        Untraining.Remove(training.Key!);
    }

    // The profile as other players see it, without coins and gems.
    public Profile PublicProfile() =>
        new()
        {
            Key = Profile.Key,
            Username = Profile.Username,
            HasSetUsername = Profile.HasSetUsername,
            IsAi = Profile.IsAi,
            Level = Profile.Level,
            Experience = Profile.Experience,
            ExperienceForLevelUp = Profile.ExperienceForLevelUp,
            Elo = Profile.Elo,
            TrueElo = Profile.TrueElo,
            HasMembership = Profile.HasMembership,
            Zone = Profile.Zone,
            Wins = Profile.Wins,
        };

    // Adds a reward's coins, gems and loot boxes.
    public void Receive(LootBoxReward reward)
    {
        Profile.Coins += reward.Coins ?? 0;
        Profile.Gems += reward.Gems ?? 0;
        LootBoxes["basic"] = LootBoxes.GetValueOrDefault("basic") + (reward.Lootboxes ?? 0);
    }

    public void PayCoins(int price)
    {
        if (Profile.Coins < price)
            throw new Refusal(KnownRefusals.NotEnoughCoins);
        Profile.Coins -= price;
    }

    public void PayGems(int price)
    {
        if (Profile.Gems < price)
            throw new Refusal(KnownRefusals.NotEnoughGems);
        Profile.Gems -= price;
    }

    public void PayLegendToken()
    {
        if (Profile.LegendTokens < 1)
            throw new Refusal("Not enough Legend Tokens");
        Profile.LegendTokens--;
    }
}
