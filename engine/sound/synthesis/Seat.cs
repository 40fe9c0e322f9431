using System.Text.Json.Serialization;

namespace Engine.Synthesis;

// An instrument's octave and mix settings. Values that a song leaves out come from the instrument.
sealed class Seat
{
    public int? Octave { get; set; }
    public float? Gain { get; set; }
    public float? Pan { get; set; }
    public float? Wet { get; set; }

    // Gains of left and right.
    [JsonIgnore]
    public Vector2 Sides => (Gain ?? 1) * Mix.Sides(Pan ?? 0);

    public Seat With(Seat? changes) =>
        new()
        {
            Octave = changes?.Octave ?? Octave ?? 4,
            Gain = changes?.Gain ?? Gain ?? 1,
            Pan = changes?.Pan ?? Pan ?? 0,
            Wet = changes?.Wet ?? Wet ?? 0.5f,
        };
}
