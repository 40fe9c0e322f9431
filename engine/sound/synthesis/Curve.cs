/*
 * Reads curves from JSON and samples them over time. `CurveReader` builds a `Curve`, whose values
 * may still be ranges; `Draw` fixes them for one rendering and returns a `Glide`. That keeps its
 * place among the points, so each pass over the time needs a glide of its own.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine.Synthesis;

// A value that may move over time: one value, values spread evenly over the layer, or points in seconds.
[JsonConverter(typeof(CurveReader))]
sealed class Curve(Value[] values, Value[]? times = null)
{
    public static implicit operator Curve(float number) => new([number]);

    public float Lowest => values.Min(v => v.Low);

    // Hertz glide geometrically, the rest linearly.
    public Glide Draw(float length, SeededDice dice, bool isHertz = false)
    {
        var points = new Vector2[values.Length];
        for (int i = 0; i < points.Length; i++)
        {
            // Three values over 2 seconds lie at 0, 1 and 2. A single value lies at 0, where the
            // maximum avoids dividing 0 by 0.
            float time = times == null ? length * i / Math.Max(1, points.Length - 1) : times[i].Draw(dice);
            points[i] = new(time, values[i].Draw(dice));
        }
        return new(points, isHertz);
    }
}

// A curve with its random ranges resolved. It must be sampled at increasing times.
struct Glide(Vector2[] points, bool isHertz)
{
    int next;

    public float At(float time)
    {
        // The position only moves forward, which is why times must not decrease. Of points at the
        // same time, the last one wins.
        while (next < points.Length && time >= points[next].X)
            next++;
        // Before the first point its value holds, as the last one's does after the end.
        if (next == 0)
            return points[0].Y;
        var from = points[next - 1];
        if (next == points.Length)
            return from.Y;
        var to = points[next];
        // The loop stopped at a point later than `time`, and `from` is not later, so the divisor
        // is above 0.
        float share = (time - from.X) / (to.X - from.X);
        // Halfway from 100 to 400 this gives 200 hertz, where a linear glide gives 250. The ratio
        // needs values above 0, which `Layer.FindFault` demands of frequencies.
        return isHertz ? from.Y * MathF.Pow(to.Y / from.Y, share) : from.Y + (to.Y - from.Y) * share;
    }
}

sealed class CurveReader : JsonConverter<Curve>
{
    static readonly ValueReader one = new();

    public override Curve Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        if (reader.TokenType != JsonTokenType.StartArray)
            return new([ReadValue(ref reader, options)]);
        List<Value> values = [],
            times = [];
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
        {
            // An inner array is a point: its first entry goes to `times`, its second to `values`
            // like a plain value.
            bool isPoint = reader.TokenType == JsonTokenType.StartArray;
            if (isPoint && reader.Read())
            {
                times.Add(ReadValue(ref reader, options));
                reader.Read();
            }
            values.Add(ReadValue(ref reader, options));
            if (isPoint && (!reader.Read() || reader.TokenType != JsonTokenType.EndArray))
                throw new JsonException("a point is [seconds, value]");
        }
        // Mixed forms show up as unequal counts: [1, [2, 3]] has two values but one time.
        if (values.Count == 0 || times.Count != 0 && times.Count != values.Count)
            throw new JsonException("a curve holds either values or points");
        return new([.. values], times.Count > 0 ? [.. times] : null);
    }

    static Value ReadValue(ref Utf8JsonReader reader, JsonSerializerOptions options) => one.Read(ref reader, typeof(Value), options);

    public override void Write(Utf8JsonWriter writer, Curve value, JsonSerializerOptions options) => throw new NotSupportedException();
}
