using System.Text.Json;
using System.Text.Json.Serialization;
using Quorvale.Api.Model;

namespace Quorvale.Server;

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true)]
[JsonSerializable(typeof(AccountRules))]
[JsonSerializable(typeof(AllNewsResponse))]
[JsonSerializable(typeof(GetAllEmotesResponse))]
[JsonSerializable(typeof(GetAllSkinsResponse))]
[JsonSerializable(typeof(JsonElement))]
[JsonSerializable(typeof(LevelTable))]
[JsonSerializable(typeof(LootBoxTable))]
[JsonSerializable(typeof(PlayersTable))]
[JsonSerializable(typeof(SeasonTable))]
[JsonSerializable(typeof(StoreTable))]
[JsonSerializable(typeof(Tuning))]
sealed partial class TablesJson : JsonSerializerContext;
