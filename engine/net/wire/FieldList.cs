/*
 * Holds typed items in the order they were added, each as a kind with either bits or an object.
 * The Add overloads encode a value, and the readers go through Take, which checks index and kind
 * before the value is decoded. FieldText turns such a triple into text, for this list and for
 * Fields.
 */
namespace Engine;

/// <summary>A list in a <c>Fields</c> object. Its items may differ in type, and each is as strict as a field.</summary>
public sealed class FieldList
{
    internal readonly List<(FieldKind Kind, long Bits, object? Value)> items = [];

    public int Count => items.Count;

    /// <summary>The items of a list that holds nothing but objects.</summary>
    public IEnumerable<Fields> Objects => Enumerable.Range(0, Count).Select(Object);

    public FieldList Add(int value) => Add(FieldKind.Int, value);

    public FieldList Add(long value) => Add(FieldKind.Long, value);

    /// <summary>
    /// The 32 bits are widened to a long, with the sign extended for negative floats; the cast to
    /// int in Float drops the upper half again, so the value comes back exactly.
    /// </summary>
    public FieldList Add(float value) => Add(FieldKind.Float, BitConverter.SingleToInt32Bits(value));

    public FieldList Add(double value) => Add(FieldKind.Double, BitConverter.DoubleToInt64Bits(value));

    public FieldList Add(bool value) => Add(FieldKind.Bool, value ? 1 : 0);

    public FieldList Add(string? value) => Add(value == null ? FieldKind.NoText : FieldKind.Text, 0, value);

    public FieldList Add(Fields value) => Add(FieldKind.Object, 0, value);

    public FieldList Add(FieldList value) => Add(FieldKind.List, 0, value);

    public int Int(int index) => (int)Take(index, FieldKind.Int).Bits;

    public long Long(int index) => Take(index, FieldKind.Long).Bits;

    public float Float(int index) => BitConverter.Int32BitsToSingle((int)Take(index, FieldKind.Float).Bits);

    public double Double(int index) => BitConverter.Int64BitsToDouble(Take(index, FieldKind.Double).Bits);

    public bool Bool(int index) => Take(index, FieldKind.Bool).Bits != 0;

    /// <summary>
    /// A null text has a kind of its own, which Take would refuse as not being Text.
    /// </summary>
    public string? Text(int index) => items[index].Kind == FieldKind.NoText ? null : (string?)Take(index, FieldKind.Text).Value;

    /// <summary>
    /// Objects calls this during enumeration, so an item of another kind throws only when the loop
    /// reaches it.
    /// </summary>
    public Fields Object(int index) => (Fields)Take(index, FieldKind.Object).Value!;

    public FieldList List(int index) => (FieldList)Take(index, FieldKind.List).Value!;

    /// <summary>
    /// Stores the triple unchecked: bits must be encoded as the reader of that kind expects.
    /// </summary>
    internal FieldList Add(FieldKind kind, long bits, object? value = null)
    {
        items.Add((kind, bits, value));
        return this;
    }

    (FieldKind Kind, long Bits, object? Value) Take(int index, FieldKind kind)
    {
        if (index < 0 || index >= items.Count)
            throw new FieldException($"There is no item {index} of {items.Count}");
        // No conversion, not even a widening one: an item added as the int 5 and read with Long
        // throws "Item 0 is Int, not Long".
        return items[index].Kind == kind ? items[index] : throw new FieldException($"Item {index} is {items[index].Kind}, not {kind}");
    }

    public override string ToString() => "[" + string.Join(", ", items.Select(i => FieldText.Of(i.Kind, i.Bits, i.Value))) + "]";
}

static class FieldText
{
    /// <summary>
    /// Nested objects and lists end up in the last case, where their own ToString calls back into
    /// this method; a null text gives "none".
    /// </summary>
    public static string Of(FieldKind kind, long bits, object? value) =>
        kind switch
        {
            FieldKind.Bool => bits != 0 ? "true" : "false",
            FieldKind.Int or FieldKind.Long => bits.ToString(),
            FieldKind.Float => BitConverter.Int32BitsToSingle((int)bits).ToString("R"),
            FieldKind.Double => BitConverter.Int64BitsToDouble(bits).ToString("R"),
            FieldKind.Text => $"\"{value}\"",
            _ => value?.ToString() ?? "none",
        };
}
