/*
 * Holds a recipe's number as two bounds, equal for a plain number, and reads it from JSON. The
 * reader turns a number, a note or a range into the pair, and Draw later picks from it with the
 * caller's dice.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine.Synthesis;

// A number in a recipe. A range such as "300~360" gives a random value on each use; a note such as "F#4" is read as hertz.
[JsonConverter(typeof(ValueReader))]
readonly record struct Value(float Low, float High)
{
    public static implicit operator Value(float number) => new(number, number);

    /// <summary>
    /// Equal bounds take nothing from the dice, so turning a number into a range shifts all later
    /// draws from them.
    /// </summary>
    public float Draw(SeededDice dice) => Low == High ? Low : Low + (High - Low) * dice.Next();
}

sealed class ValueReader : JsonConverter<Value>
{
    public override Value Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType == JsonTokenType.Number)
            return reader.GetSingle();
        string text = reader.TokenType == JsonTokenType.String ? reader.GetString()! : "";
        int cut = text.IndexOf('~');
        if (cut < 0 && Pitch.TryRead(text, out int note))
            return Pitch.Hertz(note);
        // Both sides must parse as numbers, so a range of notes such as "C4~E4" ends in the
        // exception.
        if (cut > 0 && TryNumber(text[..cut], out float low) && TryNumber(text[(cut + 1)..], out float high))
            return new(low, high);
        throw new JsonException($"\"{text}\" is neither a number nor a range nor a note");
    }

    static bool TryNumber(string text, out float number) => float.TryParse(text, CultureInfo.InvariantCulture, out number);

    public override void Write(Utf8JsonWriter writer, Value value, JsonSerializerOptions options) => throw new NotSupportedException();
}
