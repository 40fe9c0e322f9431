/*
 * Describes records of JSON by a compact text for each kind and tests single values against it.
 * The texts are parsed once, when the class is first used, into a dictionary from kind to field
 * name to type. A caller takes the fields of a kind from Of and passes each value with its type to
 * Fits. Fits looks only at the value, so whether a field may be absent is for the caller to decide
 * from the question mark.
 */
using System.Text.Json;
using Engine;

namespace Quorvale.Server;

// The fields that each kind of record must have, with their types: t text, i integer, n number, b boolean, l list, o object.
// A question mark makes a field optional.
static class RecordFields
{
    /// <summary>
    /// Each entry is written as name:type, parted by spaces or line ends, so the line breaks within
    /// a text mean nothing. A field named twice in one kind, or one without a colon, throws while
    /// the class initializes, and then no kind can be used.
    /// </summary>
    static readonly Dictionary<string, Dictionary<string, string>> kinds = new Dictionary<string, string>
    {
        ["Level"] = """
            title:t description:t towerScalingFactor:n minionScalingFactor:n legendHealthScalingFactor:n legendDamageScalingFactor:n
            isSingleLane:b numLegends:i isSandbox:b key:t user:t? rewardModifier:n versionedLevelId:t randomOpponentScalingFactor:n
            isRandomlyGeneratedOpponent:b normalScalingFactor:n hardScalingFactor:n insaneScalingFactor:n normalRewardModifier:n
            hardRewardModifier:n insaneRewardModifier:n deathTimerScalingFactor:n dragonScalingFactor:n crabScalingFactor:n
            superMinionScalingFactor:n gemReward:n coinReward:n
            """,
        ["Profile"] = """
            username:t? level:i experience:i experienceForLevelUp:i elo:i trueElo:i key:t? gems:i? coins:i? legendTokens:i?
            hasSetUsername:b isAi:b newsReadDate:t? isAbleToAccessTesting:b? gameServerVersion:t? hasMembership:b permanentMember:b?
            canRedeemChicken:b? zone:t wins:i
            """,
        ["Champion"] = """
            key:t ownerKey:t? gemCost:i? coinCost:i? name:t championClass:t traits:l? pedigree:n? legendSpell:t powerLevel:n? skins:l
            emotes:l currentSkin:t currentEmote:t trainingPoints:i experience:i statistics:o? stats:l
            """,
        ["Loadout"] = "user:t? key:t? adc:t sup:t top:t mid:t jun:t name:t? slots:l users:l?",
        ["Skin"] = "name:t key:t description:t unit:t cost:i prefab:t isLive:b isOnlyInSeasons:b rarity:t",
        ["Emote"] = """
            name:t key:t description:t unit:t cost:i animation:t animationLoop:t timeScale:n music:t isLive:b isOnlyInSeasons:b rarity:t
            """,
        ["Iap"] = "name:t id:t description:t googlePlayStoreId:t iosStoreId:t gems:i? coins:i? lootboxes:i? rewards:l",
        ["Progression"] = "keys:i keysTotal:i unlockedBuildings:l",
        ["Season"] = "title:t startDate:t seasonRewards:l",
        ["LootBoxReward"] = """
            key:t rewardType:t skinKey:t? emoteKey:t? gems:i? coins:i? lootboxes:i? championKey:t? isOnlyForMembers:b
            """,
        ["News"] = "key:t content:t title:t dateCreated:t dateUpdated:t isLive:b images:l",
        ["Unit"] = """
            name:t description:t prefab:t isChampion:i scale:n bodyRadius:n attackRange:n attackStrikeTime:n walkAnimationModifier:n base:o
            """,
        ["Spell"] = """
            name:t description:t castType:t targetType:t range:n manaCost:n cooldown:n castTime:n animation:t? affectRadius:n? coneAngle:n?
            indicator:t? unlockLevel:i leapSpeed:n? animationSpeed:n? loopAnimation:b?
            """,
        ["Item"] = "id:i name:t description:t statsDescription:t category:t prefab:t cost:i requires:l?",
        ["Effect"] = "id:i name:t showCooldownInClient:b",
        ["Projectile"] = "id:i prefab:t speed:n destroyAfter:n?",
    }.ToDictionary(kind => kind.Key, kind => Parse(kind.Value));

    /// <summary>
    /// Throws KeyNotFoundException for a kind that is not listed. The types come back as written,
    /// so an optional text is `t?`.
    /// </summary>
    public static IReadOnlyDictionary<string, string> Of(string kind) => kinds[kind];

    /// <summary>
    /// Only the first letter counts, so `t?` is tested just like `t`, and a null value fits
    /// neither. An integer is a number equal to its own floor: 3 and 3.0 fit, 3.5 does not. The
    /// kind is tested before the number is read. A letter without a case of its own is treated as
    /// an object.
    /// </summary>
    public static bool Fits(Json value, string type) =>
        type[0] switch
        {
            't' => value.Kind == JsonValueKind.String,
            'i' => value.Kind == JsonValueKind.Number && value.Number == MathF.Floor(value.Number),
            'n' => value.Kind == JsonValueKind.Number,
            'b' => value.Kind is JsonValueKind.True or JsonValueKind.False,
            'l' => value.Kind == JsonValueKind.Array,
            _ => value.Kind == JsonValueKind.Object,
        };

    /// <summary>
    /// For example, "user:t? level:i" becomes two entries, user with `t?` and level with `i`. Empty
    /// pieces are dropped, so several spaces in a row do no harm.
    /// </summary>
    static Dictionary<string, string> Parse(string fields) =>
        fields
            .Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries)
            .Select(field => field.Split(':'))
            .ToDictionary(field => field[0], field => field[1]);
}
