using System.Text.Json.Serialization;

namespace Quorvale.Server;

[JsonSourceGenerationOptions(PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull)]
[JsonSerializable(typeof(Player))]
[JsonSerializable(typeof(PlayedMatch))]
sealed partial class SavedJson : JsonSerializerContext;
