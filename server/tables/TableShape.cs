/*
 * Walks each table together with the metadata of its readers and notes where the two differ. Check
 * tests the kind of a value and then passes it to CheckItems, CheckEntries or CheckFields, which
 * call Check again for what lies inside. The path to the value grows in `key` on the way down and
 * opens each message. Faults are collected in `wrong` and thrown together at the end.
 */
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Quorvale.Server;

// Compares the tables with the types that read them, and finds every mistyped key, missing value and unknown word.
sealed class TableShape
{
    /// <summary>
    /// Besides completing the file name, this marks the top of a path: In puts a colon after an
    /// owner that ends with it and a dot after any other.
    /// </summary>
    const string Extension = ".json";

    readonly List<string> wrong = [];

    TableShape() { }

    // Throws if anything is wrong, with the file, the key and the reason of each fault.
    public static void Check(IReadOnlyDictionary<string, JsonElement> tables)
    {
        var shape = new TableShape();
        // Each name must be a key of TableReaders.Of, or the lookup throws.
        foreach (var (name, table) in tables)
            shape.Check(name + Extension, table, TableReaders.Of[name]);
        if (shape.wrong.Count > 0)
            throw new InvalidDataException(string.Join('\n', shape.wrong));
    }

    void Check(string key, JsonElement value, JsonTypeInfo[] readers)
    {
        // A value that any reader cannot take is reported once, for the first such reader, and not
        // entered. The branches below can therefore rely on its kind. The first reader decides
        // whether an object is a dictionary, so the readers of one value must agree on that. Plain
        // values match no branch and are done.
        if (readers.Select(reader => Expected(value, reader)).FirstOrDefault(expected => expected != null) is { } expected)
            wrong.Add($"{key}: must be {expected}");
        else if (value.ValueKind == JsonValueKind.Array)
            CheckItems(key, value, TableReaders.OfElements(readers));
        else if (readers[0].Kind == JsonTypeInfoKind.Dictionary)
            CheckEntries(key, value, TableReaders.OfElements(readers), Array.Find(readers, reader => reader.KeyType!.IsEnum)?.KeyType);
        else if (value.ValueKind == JsonValueKind.Object)
            CheckFields(key, value, readers);
    }

    void CheckItems(string key, JsonElement list, JsonTypeInfo[] readers)
    {
        // An item is labelled by its name if it has one and else by its index, as in `levels.json:
        // levels[3].title`. A null item is not skipped but reported as the wrong kind.
        foreach (var (index, item) in list.EnumerateArray().Index())
            Check($"{key}[{NameOf(item) ?? $"{index}"}]", item, readers);
    }

    void CheckEntries(string key, JsonElement dictionary, JsonTypeInfo[] readers, Type? words)
    {
        // Without `words` any key will do. With them the key must be a name of the enum in camel
        // case, and the value under an unknown key is not checked further.
        foreach (var entry in dictionary.EnumerateObject())
            if (words == null || WordsOf(words).Contains(entry.Name))
                Check(In(key, entry.Name), entry.Value, readers);
            else
                wrong.Add($"{In(key, entry.Name)}: is no {words.Name}");
    }

    void CheckFields(string key, JsonElement record, JsonTypeInfo[] readers)
    {
        // Merges the fields of all readers by name, so a key is known if one reader has it.
        // Properties without a setter cannot be read from a table and count as unknown.
        var fields = readers.SelectMany(reader => reader.Properties).Where(field => field.Set != null).ToLookup(field => field.Name);
        // One reader that needs the field is enough. An explicit null counts as missing.
        foreach (var field in fields.Where(field => field.Any(TableReaders.IsNeeded) && !IsGiven(record, field.Key)))
            wrong.Add($"{In(key, field.Key)}: is missing");
        // Spells come first because their names are no fields of the unit's type and would be
        // reported as unknown. A known field that is null is passed over here: if needed, it is
        // already reported above.
        foreach (var (name, value) in record.EnumerateObject().Select(field => (field.Name, field.Value)))
            if (IsSpellOf(record, name))
                Check(In(key, name), value, TableReaders.OfSpell);
            else if (!fields.Contains(name))
                wrong.Add($"{In(key, name)}: unknown key");
            else if (IsGiven(record, name))
                Check(In(key, name), value, [.. fields[name].Select(TableReaders.OfField)]);
    }

    static bool IsGiven(JsonElement record, string name) =>
        record.TryGetProperty(name, out var value) && value.ValueKind != JsonValueKind.Null;

    static string In(string owner, string key) => owner + (owner.EndsWith(Extension) ? ": " : ".") + key;

    // By its first value, which mostly is a key or a name.
    static string? NameOf(JsonElement item) =>
        item.ValueKind == JsonValueKind.Object && item.EnumerateObject().FirstOrDefault().Value is { ValueKind: JsonValueKind.String } name
            ? name.GetString()
            : null;

    // A unit keeps each spell under the spell's own name.
    static bool IsSpellOf(JsonElement unit, string name) =>
        unit.TryGetProperty("spells", out var spells)
        && spells.ValueKind == JsonValueKind.Array
        && spells.EnumerateArray().Any(spell => spell.ToString() == name);

    // What the reader wants instead of the value; null if it can read it.
    static string? Expected(JsonElement value, JsonTypeInfo reader)
    {
        // An `int?` is tested as an int. The order of the cases matters: the enum case must
        // precede the last one, which takes whatever is left for a number. A whole number must be
        // written as one and fit 32 bits, so 2.5, 3.0 and 3000000000 are all refused.
        var type = Nullable.GetUnderlyingType(reader.Type) ?? reader.Type;
        (string expected, bool isGood) = value.ValueKind switch
        {
            _ when type == typeof(JsonElement) => ("", true),
            var kind when reader.Kind == JsonTypeInfoKind.Enumerable => ("a list", kind == JsonValueKind.Array),
            var kind when reader.Kind != JsonTypeInfoKind.None => ("an object", kind == JsonValueKind.Object),
            var kind when type == typeof(string) => ("a text", kind == JsonValueKind.String),
            var kind when type == typeof(bool) => ("true or false", kind is JsonValueKind.True or JsonValueKind.False),
            var kind when type == typeof(int) => ("a whole number", kind == JsonValueKind.Number && value.TryGetInt32(out _)),
            _ when type.IsEnum => ("one of " + string.Join(", ", WordsOf(type)), WordsOf(type).Contains(value.ToString())),
            var kind => ("a number", kind == JsonValueKind.Number),
        };
        return isGood ? null : expected;
    }

    static IEnumerable<string> WordsOf(Type type) => Enum.GetNames(type).Select(JsonNamingPolicy.CamelCase.ConvertName);
}
