namespace Engine;

/// <summary>A typed object of keys and values, as the client and the game server exchange them. Types are strict: a number that was put in as an int can only be taken out as an int. A key that is missing reads as 0, false or no text; only objects and lists must be there.</summary>
public sealed class Fields
{
    // Numbers and truth values are bits, the rest is a value.
    internal readonly record struct Entry(string Key, FieldKind Kind, long Bits, object? Value);

    internal Entry[] entries;
    internal int count;

    public Fields(int room = 8) => entries = new Entry[room];

    public int Count => count;

    public bool Has(string key) => Find(key) >= 0;

    /// <summary>Present, and neither "no text" nor another empty value.</summary>
    public bool HasValue(string key) => Find(key) is >= 0 and var at && entries[at].Kind != FieldKind.NoText;

    public Fields Put(string key, int value) => Put(key, FieldKind.Int, value);

    public Fields Put(string key, long value) => Put(key, FieldKind.Long, value);

    public Fields Put(string key, float value) => Put(key, FieldKind.Float, BitConverter.SingleToInt32Bits(value));

    public Fields Put(string key, double value) => Put(key, FieldKind.Double, BitConverter.DoubleToInt64Bits(value));

    public Fields Put(string key, bool value) => Put(key, FieldKind.Bool, value ? 1 : 0);

    public Fields Put(string key, string? value) => Put(key, value == null ? FieldKind.NoText : FieldKind.Text, 0, value);

    public Fields Put(string key, Fields value) => Put(key, FieldKind.Object, 0, value);

    public Fields Put(string key, FieldList value) => Put(key, FieldKind.List, 0, value);

    public int Int(string key) => (int)Bits(key, FieldKind.Int);

    public long Long(string key) => Bits(key, FieldKind.Long);

    public float Float(string key) => BitConverter.Int32BitsToSingle((int)Bits(key, FieldKind.Float));

    public double Double(string key) => BitConverter.Int64BitsToDouble(Bits(key, FieldKind.Double));

    public bool Bool(string key) => Bits(key, FieldKind.Bool) != 0;

    // With what a missing key means, where that is not 0 or false.

    public int Int(string key, int otherwise) => Has(key) ? Int(key) : otherwise;

    public float Float(string key, float otherwise) => Has(key) ? Float(key) : otherwise;

    public bool Bool(string key, bool otherwise) => Has(key) ? Bool(key) : otherwise;

    /// <summary>Two floats.</summary>
    public Vector2 Point(string x, string y) => new(Float(x), Float(y));

    public string? Text(string key) => HasValue(key) ? (string)Value(key, FieldKind.Text) : null;

    public Fields Object(string key) => (Fields)Value(key, FieldKind.Object);

    public FieldList List(string key) => (FieldList)Value(key, FieldKind.List);

    internal Fields Put(string key, FieldKind kind, long bits, object? value = null)
    {
        if (Find(key) is >= 0 and var at)
            entries[at] = new(key, kind, bits, value);
        else
            Append(key, kind, bits, value);
        return this;
    }

    // Without a look whether the key is there already. Of two the first counts.
    internal void Append(string key, FieldKind kind, long bits, object? value)
    {
        if (count == entries.Length)
            Array.Resize(ref entries, Math.Max(4, count * 2));
        entries[count++] = new(key, kind, bits, value);
    }

    int Find(string key)
    {
        for (int i = 0; i < count; i++)
            if (ReferenceEquals(entries[i].Key, key) || entries[i].Key == key)
                return i;
        return -1;
    }

    long Bits(string key, FieldKind kind) => Find(key) is >= 0 and var at ? Check(entries[at], kind).Bits : 0;

    object Value(string key, FieldKind kind) =>
        Find(key) is >= 0 and var at ? Check(entries[at], kind).Value! : throw new FieldException($"\"{key}\" is missing");

    static ref readonly Entry Check(in Entry entry, FieldKind kind)
    {
        if (entry.Kind != kind)
            throw new FieldException($"\"{entry.Key}\" is {entry.Kind}, not {kind}");
        return ref entry;
    }

    /// <summary>For the log.</summary>
    public override string ToString() =>
        "{" + string.Join(", ", entries.Take(count).Select(one => $"{one.Key}: {FieldText.Of(one.Kind, one.Bits, one.Value)}")) + "}";
}

public enum FieldKind : byte
{
    NoText,
    Bool,
    Int,
    Long,
    Float,
    Double,
    Text,
    Object,
    List,
}

/// <summary>A key is missing or holds another type.</summary>
public sealed class FieldException(string message) : Exception(message);
