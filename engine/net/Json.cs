using System.Text.Json;

namespace Engine;

/// <summary>A read-only JSON value. Missing keys are safe to chain: <c>tables["units"]["dragon"]["speed"].Number</c>.</summary>
/// <remarks>
/// A missing value reads as <c>Nothing</c>. Keys keep their order, the first of duplicate keys wins, and numbers are single precision.
/// </remarks>
public sealed class Json
{
    static readonly OrderedDictionary<string, Json> noMembers = [];

    public static readonly Json Nothing = new(default);

    readonly OrderedDictionary<string, Json> members = noMembers;

    Json(JsonElement element)
    {
        Kind = element.ValueKind;
        if (Kind == JsonValueKind.String)
            Text = element.GetString();
        else if (Kind == JsonValueKind.Number)
            Number = element.GetSingle();
        else if (Kind == JsonValueKind.Array)
            Items = [.. element.EnumerateArray().Select(e => new Json(e))];
        else if (Kind == JsonValueKind.Object)
        {
            members = [];
            foreach (var member in element.EnumerateObject())
                members.TryAdd(member.Name, new(member.Value));
            Items = members.Values;
        }
    }

    public JsonValueKind Kind { get; }
    public bool Exists => Kind != JsonValueKind.Undefined;

    public string? Text { get; }
    public float Number { get; }
    public bool IsTrue => Kind == JsonValueKind.True;

    /// <summary>The keys of an object.</summary>
    public IReadOnlyList<string> Keys => members.Keys;

    /// <summary>What an array or an object holds.</summary>
    public IReadOnlyList<Json> Items { get; } = [];

    public Json this[string key] => members.GetValueOrDefault(key, Nothing);
    public Json this[int index] => index >= 0 && index < Items.Count ? Items[index] : Nothing;

    public bool Has(string key) => members.ContainsKey(key);

    /// <summary>Throws a <c>JsonException</c> if the text is not valid JSON.</summary>
    public static Json Parse(string text)
    {
        using var document = JsonDocument.Parse(text);
        try
        {
            return new(document.RootElement);
        }
        catch (InvalidOperationException error) // half of a letter, "\ud800", is found only when the text is read
        {
            throw new JsonException(error.Message, error);
        }
    }
}
