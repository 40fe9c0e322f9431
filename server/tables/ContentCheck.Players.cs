/*
 * Checks the JSON of players, accounts and chat for broken references and values out of range.
 * CheckPlayers and CheckAccounts both pass through CheckPlayer and CheckLegend, so stored players
 * and the template for new accounts obey the same rules. Findings go through Need and Known, which
 * record a mistake and carry on. The names compared against come from the shared lists and from
 * the tuning document.
 */
using Engine;
using Quorvale.Api.Model;

namespace Quorvale.Server;

sealed partial class ContentCheck
{
    void CheckPlayers()
    {
        var all = files["players"]["players"].Items;
        // Keys of players and of legends go into one check, so a legend can't have the key of a
        // player either.
        Unique("players", players.Concat(all.SelectMany(player => player["legends"].Items).Select(legend => legend["key"].Text!)));
        foreach (var player in all)
        {
            string name = player["profile"]["username"].Text ?? "";
            // The test for "" is needed because All is true for an empty name. A space or an
            // accented letter fails.
            Need(name != "" && name.All(char.IsAsciiLetterOrDigit), name, "a name has letters and digits only");
            CheckPlayer(name, player);
        }
    }

    void CheckAccounts()
    {
        var table = files["accounts"];
        CheckPlayer("newAccount", table["newAccount"]);
        Need(table["newAccount"]["progression"].Exists, "newAccount.progression", "is missing");
        Known("newAccount", table["newAccount"]["progression"]["unlockedBuildings"].Texts(), tuning["buildings"].Keys);
        foreach (var legend in table["onboardingOffer"].Items)
            CheckLegend("onboardingOffer", legend);
        foreach (string role in table["company"].Keys)
            Known("company." + role, table["company"][role].Texts(), players);
        // These two lists can't be empty, as a lobby needs somebody to lead it.
        foreach (string lobby in (string[])["lobby", "playing"])
            Need(table["company"][lobby].Items.Count > 0, "company." + lobby, "a lobby has a leader");
        Need(table["company"]["spectated"].Items.Count == 2, "company.spectated", "a match has two sides");
        Need(table["guestNames"].Items.Count > 0, "guestNames", "the list is empty");
        Need(table["offers"]["names"].Items.Count > 0, "offers.names", "the list is empty");
        Known("levels", table["levels"].Keys, levels);
    }

    void CheckChat()
    {
        var talks = files["chat"]["talks"].Items.Select(talk => talk.Items).ToList();
        var answers = files["chat"]["answers"].Items.Select(answer => answer["lines"].Items).ToList();
        Need(talks.Count > 0 && talks.TrueForAll(talk => talk.Count > 0), "talks", "nobody says anything");
        Need(answers.Count > 0 && answers.TrueForAll(lines => lines.Count > 0), "answers", "nobody says anything");
        // The pattern fails on an empty list and otherwise takes the last entry, whose `to` must
        // be empty, so that a message without a known word still gets an answer.
        Need(files["chat"]["answers"].Items is [.., var rest] && rest["to"].Items.Count == 0, "answers", "the last ones fit every message");
        var lines = talks.Concat(answers).SelectMany(lines => lines).ToList();
        var awake = files["players"]["players"].Items.Where(player => player["isAwake"].IsTrue);
        // Only players marked `isAwake` may speak, so a line by any other player is reported as
        // unknown.
        Known("who", lines.Select(line => line["who"].Text!), [.. awake.Select(player => player["profile"]["key"].Text!)]);
        Unique("says", lines.Select(line => line["says"].Text!));
    }

    void CheckPlayer(string name, Json player)
    {
        var loadout = player["loadout"];
        // Each lane must hold a legend that the player owns. An empty lane counts as unknown.
        Known(name, Lanes.All.Select(lane => loadout[lane].Text!), [.. player["legends"].Items.Select(legend => legend["key"].Text!)]);
        Known(name, loadout["slots"].Texts(), tuning["commanderSpells"].Keys);
        foreach (var legend in player["legends"].Items)
            CheckLegend(name, legend);
    }

    void CheckLegend(string owner, Json legend)
    {
        string key = $"{owner}.{legend["name"].Text}";
        Known(key, legend["championClass"].Texts(), legends);
        // The default look is taken out first, so it needs no entry among the skins. The emotes
        // below are treated alike.
        Known(key, legend["skins"].Texts().Concat(legend["currentSkin"].Texts()).Where(skin => skin != Look.Default), skins);
        Known(key, legend["emotes"].Texts().Concat(legend["currentEmote"].Texts()).Where(emote => emote != Look.Default), emotes);
        var trained = legend["stats"].Items;
        var names = trained.Select(stat => stat["name"].Text);
        // Compares in order, so a missing, additional or swapped attribute fails.
        Need(names.SequenceEqual(tuning["attributes"].Keys), key, "one value for each attribute, in their order");
        Need(trained.All(stat => stat["current"].Number is >= 0.01f and <= 1), key, "attributes go from 0.01 to 1");
        Need(trained.All(stat => stat["maxTrainable"].Number > 0), key, "attributes have a maxTrainable");
        // A legend without a spell is looked up as "" and so goes through the same check for
        // unknown names.
        string spell = legend["legendSpell"].Text ?? "";
        Known(key, [spell], tuning["legendSpells"].Keys);
        Need(IsUnlocked(trained, tuning["legendSpells"][spell]), key, $"{spell} is still locked");
    }

    /// <summary>
    /// A spell is open if at least one attribute of its mastery has reached the `min` of the
    /// mastery level that it requires. That minimum is compared with the level as shown, not with
    /// the stored value from 0.01 to 1. A minimum of 0 opens the spell to each legend, whatever its
    /// attributes.
    /// </summary>
    bool IsUnlocked(IEnumerable<Json> trained, Json spell)
    {
        var attributes = tuning["masteries"][spell["requiredMastery"].Text ?? ""]["attributes"].Texts().ToList();
        float least = tuning["masteryLevels"][spell["requiredMasteryLevel"].Text ?? ""]["min"].Number;
        bool IsEnough(Json stat) => attributes.Contains(stat["name"].Text!) && new AttributeLevel(stat["current"].Number).Shown >= least;
        return least == 0 || trained.Any(IsEnough);
    }
}
