using Engine;
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Validates the tables at startup and reports all errors at once, each with its file, key and reason.
sealed partial class ContentCheck(IReadOnlyDictionary<string, Json> files, IReadOnlyList<string> newsPictures)
{
    static readonly string[] castTypes =
    [
        "passive",
        "automatic",
        "targeted",
        "directed",
        "directional",
        "cone",
        "targetedZone",
        "directionalContinuous",
        "targetedAutomaticContinuous",
        "zone",
    ];

    static readonly string[] rarities = ["rare", "epic", "legendary"];

    readonly Json tuning = files["tuning"];
    readonly List<string> wrong = [];
    string file = "";

    public void Run()
    {
        In("tuning", CheckTuning);
        In("skins", () => CheckLooks("Skin", "skins"));
        In("emotes", () => CheckLooks("Emote", "emotes"));
        In("players", CheckPlayers);
        In("accounts", CheckAccounts);
        In("chat", CheckChat);
        In("levels", CheckLevels);
        In("season", CheckSeason);
        In("lootboxes", CheckLootBoxes);
        In("store", CheckStore);
        In("news", CheckNews);
        if (wrong.Count > 0)
            throw new InvalidDataException(string.Join('\n', wrong));
    }

    void CheckTuning()
    {
        foreach (string section in (string[])["items", "effects", "projectiles", "legendSpells"])
            Unique(section, tuning[section].Items.Select(entry => entry["id"].Number.ToString()));
        Unique("units", tuning["units"].Items.Select(unit => unit["prefab"].Text!));
        Each("units", CheckUnit);
        Each("items", CheckItem);
        Known("items", ["boots"], tuning["items"].Keys);
        Each("effects", (key, effect) => Record("Effect", key, effect, exact: false));
        Each("projectiles", (key, projectile) => Record("Projectile", key, projectile, exact: false));
        Each(
            "legendSpells",
            (key, spell) =>
            {
                CheckSpell(key, spell);
                Known(key, spell["requiredMastery"].Texts(), tuning["masteries"].Keys);
                Known(key, spell["requiredMasteryLevel"].Texts(), tuning["masteryLevels"].Keys);
            }
        );
        Each("attributes", (key, attribute) => Known(key, attribute["stats"].Keys, tuning["stats"].Keys));
        Each("masteries", (key, mastery) => Known(key, mastery["attributes"].Texts(), tuning["attributes"].Keys));
        var trained = tuning["buildings"].Items.SelectMany(building => building["attributes"].Texts());
        Need(trained.Order().SequenceEqual(tuning["attributes"].Keys.Order()), "buildings", "each attribute needs one house to train in");
    }

    void CheckUnit(string key, Json unit)
    {
        Record("Unit", key, unit, exact: false);
        Known(key, unit["projectile"].Texts(), tuning["projectiles"].Keys);
        Known(key, unit["base"].Keys, tuning["stats"].Keys);
        Known(key, unit["spells"].Texts(), unit.Keys);
        if (unit["isChampion"].Number == 0)
            return;
        Known(key, unit["items"]["best"].Texts().Concat(unit["items"]["build"].Texts()), tuning["items"].Keys);
        foreach (string spell in unit["spells"].Texts())
            CheckSpell($"{key}.{spell}", unit[spell]);
    }

    void CheckItem(string key, Json item)
    {
        Record("Item", key, item, exact: false);
        Known(key, item["stats"].Keys, tuning["stats"].Keys);
        Known(key, item["requires"].Texts(), tuning["items"].Keys);
        float parts = item["requires"].Texts().Sum(part => tuning["items"][part]["cost"].Number);
        Need(parts < item["cost"].Number, key, "cheaper than its parts");
    }

    void CheckSpell(string key, Json spell)
    {
        Record("Spell", key, spell, exact: false);
        Known(key, spell["castType"].Texts(), castTypes);
        Known(key, spell["targetType"].Texts(), ["ally", "enemy", "all"]);
        foreach (string list in (string[])["foes", "friends", "self"])
            Known(key, spell[list].Items.Select(effect => effect["effect"].Text!), tuning["effects"].Keys);
        Known(key, spell["projectile"].Texts(), tuning["projectiles"].Keys);
        Known(key, spell["summons"].Texts(), tuning["units"].Keys);
    }

    void CheckLooks(string kind, string list)
    {
        Each(kind, list, "key");
        foreach (var look in files[list][list].Items)
        {
            Known(look["key"].Text!, look["unit"].Texts(), legends);
            Known(look["key"].Text!, look["rarity"].Texts(), rarities);
        }
    }

    void CheckLevels()
    {
        Each("Level", "levels", "versionedLevelId");
        Known("levels", [LevelTable.ForPlayers, LevelTable.ForExhibitions, LevelTable.FirstTutorial], levels);
        foreach (var level in files["levels"]["levels"].Items)
            Known(level["versionedLevelId"].Text!, level["user"].Texts(), players);
        foreach (var campaign in files["levels"]["campaigns"].Items)
            Known(campaign["name"].Text!, campaign["levels"].Texts(), levels);
    }

    void CheckSeason()
    {
        Record("Season", "season", files["season"]["season"], exact: false);
        CheckDate("startDate", files["season"]["season"]["startDate"]);
        Need(files["season"]["daysEach"].Number > 0, "daysEach", "a season lasts a day at least");
        var track = files["season"]["season"]["seasonRewards"].Items;
        Need(
            track.Count == Season.LastLevel && files["season"]["levelExperience"].Items.Count == Season.LastLevel,
            "seasonRewards",
            $"a season has {Season.LastLevel} levels"
        );
        Need(track.All(level => level["rewards"].Items.Count > 0), "seasonRewards", "every level has a reward");
        var rewards = track.SelectMany(level => level["rewards"].Items).ToList();
        Unique("seasonRewards", rewards.Select(reward => reward["key"].Text!));
        foreach (var reward in rewards)
        {
            string key = reward["key"].Text!;
            Record("LootBoxReward", key, reward);
            Known(key, reward["skinKey"].Texts(), skins);
            Known(key, reward["emoteKey"].Texts(), emotes);
        }
    }

    void CheckLootBoxes()
    {
        var boxes = files["lootboxes"]["boxes"];
        Need(boxes.Has("basic"), "boxes", "basic is missing");
        foreach (string key in boxes.Keys)
        {
            var draws = boxes[key]["draws"];
            var lists = draws.Items.SelectMany(list => list.Items).ToLookup(draw => draw.Has("list"));
            Known(key, [boxes[key]["first"].Text!, "any", .. lists[true].Select(draw => draw["list"].Text!)], draws.Keys);
            Known(key, lists[false].Select(draw => draw["rewardType"].Text!), [.. tuning["rewards"].Keys, "skin", "emote"]);
            Known(key, rarities, boxes[key]["rarity"].Keys);
            Known(key, rarities, boxes[key]["duplicate"].Keys);
        }
    }

    void CheckStore()
    {
        Each("Iap", "iaps", "id");
        var products = files["store"]["products"];
        var packs = KeysOf(files["store"]["iaps"], "id");
        Known("iaps", packs, products.Keys);
        Unique("iaps", KeysOf(files["store"]["iaps"], "googlePlayStoreId"));
        foreach (string id in products.Keys)
            Need(packs.Contains(id) != products[id]["days"].Number > 0, id, "a product is either a pack or has days");
    }

    void CheckNews()
    {
        Each("News", "news", "key");
        foreach (var story in files["news"]["news"].Items)
        {
            CheckDate(story["key"].Text!, story["dateCreated"]);
            Known(story["key"].Text!, story["images"].Texts(), newsPictures);
        }
    }

    void CheckDate(string key, Json date) => Need(DateTimeOffset.TryParse(date.Text, out _), key, $"\"{date.Text}\" is no date");
}
