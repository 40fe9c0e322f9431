using System.Text.Json;
using System.Text.Json.Serialization;

// An effect in effects.json. The format.md beside that file describes each key.
sealed class EffectRecipe
{
    public static readonly EffectRecipe Nothing = new()
    {
        At = "",
        For = "",
        Parts = [],
    };

    // For whoever chooses among the effects: the place where it is shown, and its use.
    public required string At { get; set; }
    public required string For { get; set; }

    public bool Lasting { get; set; }
    public bool Follows { get; set; }
    public bool Spell { get; set; }
    public required EffectPart[] Parts { get; set; }

    public static Dictionary<string, EffectRecipe> ReadAll(string path) =>
        Resources.Read(path, text => JsonSerializer.Deserialize(text, EffectJson.Default.DictionaryStringEffectRecipe)!);
}

[JsonSourceGenerationOptions(
    AllowDuplicateProperties = false,
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow
)]
[JsonSerializable(typeof(Dictionary<string, EffectRecipe>))]
sealed partial class EffectJson : JsonSerializerContext;
