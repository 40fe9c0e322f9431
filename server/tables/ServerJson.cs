using System.Text.Json;
using System.Text.Json.Serialization;
using Quorvale.Api.Model;

namespace Quorvale.Server;

// What the server reads from its tables and keeps on disk.
[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    RespectNullableAnnotations = true,
    RespectRequiredConstructorParameters = true
)]
[JsonSerializable(typeof(AccountRules))]
[JsonSerializable(typeof(AllNewsResponse))]
[JsonSerializable(typeof(ChatTable))]
[JsonSerializable(typeof(ClientTuning))]
[JsonSerializable(typeof(GetAllEmotesResponse))]
[JsonSerializable(typeof(GetAllSkinsResponse))]
[JsonSerializable(typeof(JsonElement))]
[JsonSerializable(typeof(LevelTable))]
[JsonSerializable(typeof(LootBoxTable))]
[JsonSerializable(typeof(PlayedMatch))]
[JsonSerializable(typeof(Player))]
[JsonSerializable(typeof(PlayersTable))]
[JsonSerializable(typeof(SeasonTable))]
[JsonSerializable(typeof(SpellLook))]
[JsonSerializable(typeof(StoreTable))]
[JsonSerializable(typeof(Tuning))]
sealed partial class ServerJson : JsonSerializerContext;
