using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine.Synthesis;

// Parts that play together for a number of bars.
sealed class Pattern
{
    public int Bars { get; set; } = 1;
    public string? Chords { get; set; }
    public Dictionary<string, string> Parts { get; set; } = [];
}

// A song's patterns by name, or the name of the song whose patterns it shares.
[JsonConverter(typeof(PatternsReader))]
sealed record Patterns(Dictionary<string, Pattern> Own, string? SharedWith = null);

sealed class PatternsReader : JsonConverter<Patterns>
{
    public override Patterns Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.String
            ? new([], reader.GetString())
            : new(JsonSerializer.Deserialize(ref reader, RecipeJson.Default.DictionaryStringPattern)!);

    public override void Write(Utf8JsonWriter writer, Patterns value, JsonSerializerOptions options) => throw new NotSupportedException();
}
