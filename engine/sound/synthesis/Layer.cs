using System.Text.Json.Serialization;

namespace Engine.Synthesis;

// The order matters: steady tones first, struck sounds last.
[JsonConverter(typeof(JsonStringEnumConverter<Wave>))]
enum Wave
{
    Sine,
    Triangle,
    Saw,
    Square,
    Tone,
    Fm,
    White,
    Voice,
    Pink,
    Pluck,
    String,
    Metal,
    Wood,
    Bell,
    Skin,
    Blade,
    Plate,
    Timber,
    Stone,
}

// One of the sounds that a recipe mixes. The recipes' format.md describes each key.
sealed class Layer
{
    public required Wave Wave { get; set; }
    public Curve Freq { get; set; } = 440;
    public Curve Width { get; set; } = 0.5f;
    public Curve Index { get; set; } = 1;
    public Value Ratio { get; set; } = 1;
    public Value Ring { get; set; } = 1;
    public Curve Bright { get; set; } = 0.5f;

    // Decibels of a tone's or a string's first partials, and of its body: [hertz, decibels].
    public float[]? Partials { get; set; }
    public float[][]? Body { get; set; }
    public Value Breath { get; set; }
    public Value[]? Unison { get; set; }
    public Value At { get; set; }
    public Value[]? Env { get; set; }
    public Value? Hold { get; set; }
    public Curve Gain { get; set; } = 1;
    public Curve Pan { get; set; } = 0;
    public Value[]? Vibrato { get; set; }
    public Value[]? Tremolo { get; set; }
    public Value Drive { get; set; }
    public Curve? High { get; set; }
    public Curve? Band { get; set; }
    public Curve? Low { get; set; }
    public Value Q { get; set; } = 0.7f;
    public Repeat? Repeat { get; set; }
    public Value Wet { get; set; } = 1;
    public Value Hard { get; set; } = 0.5f;
    public Value Air { get; set; } = 0.15f;
    public Value Rough { get; set; }
    public bool Bed { get; set; }

    [JsonIgnore]
    public bool IsNoise => Wave is Wave.White or Wave.Pink;

    // Rings out by itself: a string or a body that was struck.
    [JsonIgnore]
    public bool IsStruck => Wave >= Wave.Pluck;

    // Returns an error message, or null if the layer is valid.
    public string? FindFault() =>
        At.Low < 0 || Repeat?.Every.Low < 0 || Env?.Any(v => v.Low < 0) == true ? "times are not below 0"
        : Env is not (null or { Length: 2 or 4 }) ? "env is [attack, decay] or [attack, decay, sustain, release]"
        : Unison is not (null or [{ Low: >= 1 }, _]) ? "unison is [voices, cents]"
        : Unison != null && Wave > Wave.Tone ? "only steady tones play in unison"
        : Vibrato is not (null or { Length: 2 or 3 }) ? "vibrato is [hertz, semitones] or [hertz, semitones, seconds]"
        : Tremolo is not (null or { Length: 2 }) ? "tremolo is [hertz, depth]"
        : Freq.Lowest <= 0 || High?.Lowest <= 0 || Band?.Lowest <= 0 || Low?.Lowest <= 0 ? "frequencies are above 0"
        : Body?.All(p => p is [> 0, _]) == false ? "body is points of [hertz, decibels]"
        : Ring.Low <= 0 || Q.Low <= 0 ? "ring and q are above 0"
        : null;
}

// Repeats a layer: the total count, the interval in seconds, and the change in semitones and gain per repeat.
sealed class Repeat
{
    public Value Times { get; set; } = 1;
    public Value Every { get; set; } = 0.1f;
    public Value Tune { get; set; }
    public Value Gain { get; set; } = 1;
}
