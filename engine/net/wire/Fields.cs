namespace Engine;

/// <summary>A typed key-value object, as exchanged between the client and the game server.</summary>
/// <remarks>
/// Types are strict: a value stored as an int can only be read as an int. A missing key reads as 0, false or null; only objects and
/// lists are required.
/// </remarks>
public sealed class Fields
{
    // Numbers and booleans are stored in `Bits`, everything else in `Value`.
    internal readonly record struct Entry(string Key, FieldKind Kind, long Bits, object? Value);

    internal Entry[] entries;
    internal int count;

    public Fields(int room = 8) => entries = new Entry[room];

    public int Count => count;

    public bool Has(string key) => Find(key) >= 0;

    /// <summary>Whether the key is present and not a null text.</summary>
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

    // Overloads with a default for missing keys.

    public int Int(string key, int otherwise) => Has(key) ? Int(key) : otherwise;

    public float Float(string key, float otherwise) => Has(key) ? Float(key) : otherwise;

    public bool Bool(string key, bool otherwise) => Has(key) ? Bool(key) : otherwise;

    /// <summary>Reads two floats as a point.</summary>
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

    // Skips the check for an existing key; of duplicates the first wins.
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
