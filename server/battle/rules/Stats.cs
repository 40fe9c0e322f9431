/*
 * Keeps one number per stat in an array indexed by the enum, and reads it from a JSON object of
 * stat names and numbers.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvale.Battlefield;

// A value for each stat; 0 unless it is set.
[JsonConverter(typeof(StatsReader))]
sealed class Stats
{
    /// <summary>
    /// Indexing by the enum's number works only while `Stat` counts up from 0 without gaps.
    /// </summary>
    readonly float[] values = new float[Enum.GetValues<Stat>().Length];

    public float this[Stat stat]
    {
        get => values[(int)stat];
        set => values[(int)stat] = value;
    }

    public void Clear() => Array.Clear(values);

    public void Add(Stats? more, float times = 1)
    {
        // A null `more` adds nothing, so optional stats can be passed unchecked.
        for (int i = 0; more != null && i < values.Length; i++)
            values[i] += more.values[i] * times;
    }
}

sealed class StatsReader : JsonConverter<Stats>
{
    public override Stats Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var stats = new Stats();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            // An unknown stat name throws `ArgumentException`, which `BattleRules.Read` reports as
            // invalid data.
            var stat = Enum.Parse<Stat>(reader.GetString()!, ignoreCase: true);
            reader.Read();
            stats[stat] = reader.GetSingle();
        }
        return stats;
    }

    public override void Write(Utf8JsonWriter writer, Stats value, JsonSerializerOptions options) => throw new NotSupportedException();
}
