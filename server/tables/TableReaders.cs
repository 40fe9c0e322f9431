/*
 * Maps each table to the serializer metadata that describes its shape, and answers what TableShape
 * asks on its way down: which fields are needed, and which readers apply to a field or an element.
 * The keys of Of also decide which files Tables loads, so a new entry needs a file of that name.
 * Where several readers share a value, TableShape merges what they know.
 */
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Quorvale.Api.Model;
using Quorvale.Battlefield;

namespace Quorvale.Server;

// The types that read the tables. A table may have several readers, of which each knows some of its keys.
static class TableReaders
{
    /// <summary>
    /// Static fields are initialized in the order of the text, so these two must stay above Of and
    /// OfSpell, which would otherwise read them while they are null.
    /// </summary>
    static readonly BattleRulesJson battle = BattleRulesJson.Default;
    static readonly ServerJson server = ServerJson.Default;

    public static readonly IReadOnlyDictionary<string, JsonTypeInfo[]> Of = new Dictionary<string, JsonTypeInfo[]>
    {
        ["accounts"] = [server.AccountRules],
        ["chat"] = [server.ChatTable],
        ["emotes"] = [server.GetAllEmotesResponse],
        ["levels"] = [server.LevelTable],
        ["lootboxes"] = [server.LootBoxTable],
        ["news"] = [server.AllNewsResponse],
        ["players"] = [server.PlayersTable],
        ["season"] = [server.SeasonTable],
        ["skins"] = [server.GetAllSkinsResponse],
        ["store"] = [server.StoreTable],
        ["tuning"] = [battle.BattleRules, server.Tuning, server.ClientTuning],
    };

    /// <summary>
    /// Both readers see the same spell object, and a key is known if either of them has it.
    /// </summary>
    public static readonly JsonTypeInfo[] OfSpell = [battle.SpellRules, server.SpellLook];

    // The API lets every field of a record be missing. In the tables only these may be.
    static readonly Dictionary<Type, string[]> optional = new()
    {
        [typeof(Champion)] = ["key", "ownerKey", "gemCost", "coinCost", "traits", "pedigree", "powerLevel", "statistics"],
        [typeof(ChampionStats)] = ["value"],
        [typeof(Iap)] = ["gems", "coins", "lootboxes"],
        [typeof(Level)] = ["user"],
        [typeof(Loadout)] = ["user", "key", "name", "users"],
        [typeof(LootBoxReward)] = ["skinKey", "emoteKey", "gems", "coins", "lootboxes", "championKey"],
        [typeof(Profile)] =
        [
            .. (string[])["username", "key", "gems", "coins", "legendTokens", "newsReadDate"],
            .. (string[])["isAbleToAccessTesting", "gameServerVersion", "permanentMember", "canRedeemChicken"],
        ],
        [typeof(Progression)] = ["lastTutorialStepFinished"],
        [typeof(Season)] = ["key", "endDate"],
    };

    /// <summary>
    /// A field of an API record is needed unless `optional` lists it under its JSON name; a type
    /// without an entry needs all its fields. For other records the serializer's own flag decides.
    /// In ServerJson that covers constructor parameters without a default: ProductRules needs
    /// `price` but not `days`.
    /// </summary>
    public static bool IsNeeded(JsonPropertyInfo field) =>
        field.DeclaringType.IsAssignableTo(typeof(ApiRecord))
            ? !optional.GetValueOrDefault(field.DeclaringType, []).Contains(field.Name)
            : field.IsRequired;

    /// <summary>
    /// The field's own options lead back to the context it came from, so battle types and server
    /// types are each resolved by their own context.
    /// </summary>
    public static JsonTypeInfo OfField(JsonPropertyInfo field) => Find(field.PropertyType, field.Options);

    // The readers of what is in a list or a dictionary.
    public static JsonTypeInfo[] OfElements(JsonTypeInfo[] readers) =>
        [.. readers.Select(reader => Find(reader.ElementType!, reader.Options))];

    /// <summary>
    /// Stats is replaced by a dictionary reader, so that TableShape goes through its entries and
    /// checks their keys.
    /// </summary>
    static JsonTypeInfo Find(Type type, JsonSerializerOptions options) =>
        type == typeof(Stats) ? battle.DictionaryStatSingle : options.GetTypeInfo(type);
}
