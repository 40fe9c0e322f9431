/*
 * Cross-checks the tables by meaning: keys must be unique, and a reference must name something
 * that exists, often in another table. Run hands each check to In with the name of its table, and
 * the checks test values through Unique, Known, Need and CheckDate. Faults gather in `wrong`, and
 * Run throws them as one exception after the last check. Many texts are taken with `!` and no null
 * test, so TableShape must have passed the same tables first.
 */
using Engine;
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Checks at the start what the tables' values mean, after `TableShape` has found all of them there. Reports all errors at once, each with
// its file, key and reason.
sealed partial class ContentCheck(IReadOnlyDictionary<string, Json> files, IReadOnlyList<string> newsPictures)
{
    static readonly string[] rarities = ["rare", "epic", "legendary"];

    readonly Json tuning = files["tuning"];
    readonly List<string> wrong = [];
    string file = "";

    public void Run()
    {
        In("tuning", CheckTuning);
        In("skins", () => CheckLooks("skins", skins));
        In("emotes", () => CheckLooks("emotes", emotes));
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

    void CheckLooks(string list, List<string> keys)
    {
        Unique(list, keys);
        foreach (var look in files[list][list].Items)
        {
            Known(look["key"].Text!, look["unit"].Texts(), legends);
            Known(look["key"].Text!, look["rarity"].Texts(), rarities);
        }
    }

    void CheckLevels()
    {
        Unique("levels", levels);
        Known("levels", [LevelTable.ForPlayers, LevelTable.ForExhibitions, LevelTable.FirstTutorial], levels);
        // A level without a `user` passes, since Texts yields nothing for a missing value.
        foreach (var level in files["levels"]["levels"].Items)
            Known(level["versionedLevelId"].Text!, level["user"].Texts(), players);
        foreach (var campaign in files["levels"]["campaigns"].Items)
            Known(campaign["name"].Text!, campaign["levels"].Texts(), levels);
    }

    void CheckSeason()
    {
        CheckDate("startDate", files["season"]["season"]["startDate"]);
        Need(files["season"]["daysEach"].Number > 0, "daysEach", "a season lasts a day at least");
        var track = files["season"]["season"]["seasonRewards"].Items;
        // Both lists are counted by level, so each needs exactly one entry for every level up to
        // Season.LastLevel.
        Need(
            track.Count == Season.LastLevel && files["season"]["levelExperience"].Items.Count == Season.LastLevel,
            "seasonRewards",
            $"a season has {Season.LastLevel} levels"
        );
        Need(track.All(level => level["rewards"].Items.Count > 0), "seasonRewards", "every level has a reward");
        var rewards = track.SelectMany(level => level["rewards"].Items).ToList();
        // Reward keys must differ across the whole track, not just within one level, which is why
        // the levels are flattened first.
        Unique("seasonRewards", rewards.Select(reward => reward["key"].Text!));
        foreach (var reward in rewards)
        {
            string key = reward["key"].Text!;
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
            // Splits the draws of all the box's lists by whether they lead to another list. A side
            // without draws gives an empty sequence, so a box of plain rewards needs no special
            // case.
            var lists = draws.Items.SelectMany(list => list.Items).ToLookup(draw => draw.Has("list"));
            Known(key, [boxes[key]["first"].Text!, "any", .. lists[true].Select(draw => draw["list"].Text!)], draws.Keys);
            Known(key, lists[false].Select(draw => draw["rewardType"].Text!), [.. tuning["rewards"].Keys, "skin", "emote"]);
            // Here the fixed rarities are looked up among the table's keys, not the other way
            // round: a box that leaves out `epic` is reported.
            Known(key, rarities, boxes[key]["rarity"].Keys);
            Known(key, rarities, boxes[key]["duplicate"].Keys);
        }
    }

    void CheckStore()
    {
        var products = files["store"]["products"];
        var packs = KeysOf(files["store"]["iaps"], "id");
        Unique("iaps", packs);
        Known("iaps", packs, products.Keys);
        Unique("iaps", KeysOf(files["store"]["iaps"], "googlePlayStoreId"));
        // Exactly one side must hold. A pack without days gives true != false and passes; a pack
        // with 30 days gives true != true and fails, as does a product that is neither, with false
        // != false.
        foreach (string id in products.Keys)
            Need(packs.Contains(id) != products[id]["days"].Number > 0, id, "a product is either a pack or has days");
    }

    void CheckNews()
    {
        Unique("news", KeysOf(files["news"]["news"], "key"));
        foreach (var story in files["news"]["news"].Items)
        {
            CheckDate(story["key"].Text!, story["dateCreated"]);
            Known(story["key"].Text!, story["images"].Texts(), newsPictures);
        }
    }

    /// <summary>
    /// TryParse returns false for null instead of throwing, so a missing date is reported like a
    /// malformed one.
    /// </summary>
    void CheckDate(string key, Json date) => Need(DateTimeOffset.TryParse(date.Text, out _), key, $"\"{date.Text}\" is no date");
}
