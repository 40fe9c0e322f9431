namespace Engine;

/// A typed object of keys and values, as the client and the game server exchange them. Types are strict: a number that
/// was put in as an int can only be taken out as an int.
public sealed class Fields
{
    internal struct Entry
    {
        public string Key;
        public FieldKind Kind;
        public long Bits; // numbers and truth values
        public object? Value; // the rest
    }

    internal Entry[] entries;
    internal int count;

    public Fields(int room = 8) => entries = new Entry[room];

    public int Count => count;

    public string KeyAt(int index) => index < count ? entries[index].Key : throw new ArgumentOutOfRangeException(nameof(index));

    public bool Has(string key) => Find(key) >= 0;

    /// Present, and neither "no text" nor another empty value.
    public bool HasValue(string key) => Find(key) is >= 0 and var at && entries[at].Kind != FieldKind.NoText;

    public Fields Put(string key, int value) => Put(key, FieldKind.Int, value);

    public Fields Put(string key, long value) => Put(key, FieldKind.Long, value);

    public Fields Put(string key, float value) => Put(key, FieldKind.Float, BitConverter.SingleToInt32Bits(value));

    public Fields Put(string key, double value) => Put(key, FieldKind.Double, BitConverter.DoubleToInt64Bits(value));

    public Fields Put(string key, bool value) => Put(key, FieldKind.Bool, value ? 1 : 0);

    public Fields Put(string key, string? value) => Put(key, value == null ? FieldKind.NoText : FieldKind.Text, 0, value);

    public Fields Put(string key, Fields value) => Put(key, FieldKind.Object, 0, value);

    public Fields Put(string key, FieldList value) => Put(key, FieldKind.List, 0, value);

    public int Int(string key) => (int)Take(key, FieldKind.Int).Bits;

    public long Long(string key) => Take(key, FieldKind.Long).Bits;

    public float Float(string key) => BitConverter.Int32BitsToSingle((int)Take(key, FieldKind.Float).Bits);

    public double Double(string key) => BitConverter.Int64BitsToDouble(Take(key, FieldKind.Double).Bits);

    public bool Bool(string key) => Take(key, FieldKind.Bool).Bits != 0;

    public string? Text(string key)
    {
        ref readonly var entry = ref entries[Place(key)];
        return entry.Kind == FieldKind.NoText ? null : (string?)Check(entry, FieldKind.Text).Value;
    }

    public Fields Object(string key) => (Fields)Take(key, FieldKind.Object).Value!;

    public FieldList List(string key) => (FieldList)Take(key, FieldKind.List).Value!;

    internal Fields Put(string key, FieldKind kind, long bits, object? value = null)
    {
        int at = Find(key);
        if (at < 0)
        {
            if (count == entries.Length)
                Array.Resize(ref entries, Math.Max(4, count * 2));
            at = count++;
        }
        entries[at] = new()
        {
            Key = key,
            Kind = kind,
            Bits = bits,
            Value = value,
        };
        return this;
    }

    int Find(string key)
    {
        for (int i = 0; i < count; i++)
            if (ReferenceEquals(entries[i].Key, key) || entries[i].Key == key)
                return i;
        return -1;
    }

    int Place(string key) => Find(key) is >= 0 and var at ? at : throw new FieldException($"\"{key}\" is missing");

    ref readonly Entry Take(string key, FieldKind kind) => ref Check(entries[Place(key)], kind);

    static ref readonly Entry Check(in Entry entry, FieldKind kind)
    {
        if (entry.Kind != kind)
            throw new FieldException($"\"{entry.Key}\" is {entry.Kind}, not {kind}");
        return ref entry;
    }

    /// For the log.
    public override string ToString() =>
        "{" + string.Join(", ", Enumerable.Range(0, count).Select(i => $"{entries[i].Key}: {FieldText.Of(entries[i].Kind, entries[i].Bits, entries[i].Value)}")) + "}";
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

/// A key is missing or holds another type.
public sealed class FieldException(string message) : Exception(message);
