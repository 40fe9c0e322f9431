using System.Text.Json;

namespace Quorvale.Api.Client;

// Menus make a row or a figure for each item of a list, so one that is endless would stop the game.
static class ListLimit
{
    const int MostItems = 500,
        DeepestNesting = 64;

    // Throws a `JsonException` if any list or object has too many items, or they hold each other too deep.
    public static void Check(ReadOnlySpan<byte> json)
    {
        var reader = new Utf8JsonReader(json, new() { MaxDepth = DeepestNesting });
        Span<int> items = stackalloc int[DeepestNesting + 1]; // so far, in each list around the current place
        while (reader.Read())
        {
            if (reader.TokenType is JsonTokenType.PropertyName or JsonTokenType.EndArray or JsonTokenType.EndObject)
                continue;
            if (++items[reader.CurrentDepth] > MostItems)
                throw new JsonException($"More than {MostItems} items in one list");
            if (reader.TokenType is JsonTokenType.StartArray or JsonTokenType.StartObject)
                items[reader.CurrentDepth + 1] = 0;
        }
    }
}
