using System.Text.Json.Serialization;

namespace Engine.Synthesis;

// Describes how a sound is synthesised. The recipes' format.md describes each key.
sealed class Recipe
{
    public string? Like { get; set; }
    public Value Tune { get; set; }
    public uint? Seed { get; set; }
    public int Variants { get; set; } = 1;
    public float? Level { get; set; }
    public float Loop { get; set; }
    public Layer[] Layers { get; set; } = [];
    public Value[]? Echo { get; set; }
    public Value[]? Room { get; set; }

    // an instrument
    public Value? Root { get; set; }
    public Seat Seat { get; set; } = new();

    // music
    public float Tempo { get; set; } = 120;
    public int Beats { get; set; } = 4;
    public string Key { get; set; } = "C major";
    public float Swing { get; set; }
    public string? Chords { get; set; }
    public Dictionary<string, string>? Parts { get; set; }
    public string[]? Song { get; set; }
    public Patterns? Patterns { get; set; }
    public Dictionary<string, Seat> Band { get; set; } = [];

    // The recipe behind `Like`.
    [JsonIgnore]
    public Recipe? Original { get; private set; }

    // The notes of a song or jingle; null for other sounds.
    [JsonIgnore]
    public Score? Score { get; private set; }

    // Seconds of a sound that repeats without a seam, else 0.
    [JsonIgnore]
    public float LoopLength => Original?.LoopLength ?? (Song == null ? Loop : Loop * Score!.Seconds);

    // Validates the recipe and resolves its references.
    public void Connect(IReadOnlyDictionary<string, Recipe> recipes)
    {
        for (int i = 0; i < Layers.Length; i++)
            if (Layers[i].FindFault() is { } fault)
                throw new FormatException($"layers[{i}]: {fault}");
        Demand(Variants > 0 && Loop >= 0 && Tempo > 0 && Beats > 0, "variants, tempo and beats are above 0");
        Demand(Room is null or [_, { Low: > 0 }], "room is [amount, seconds]");
        Demand(Echo is null or [{ Low: >= 0.001f }, { Low: > 0, High: < 1 }, _], "echo is [seconds, feedback below 1, amount]");
        if (Like != null)
        {
            Original = recipes.GetValueOrDefault(Like);
            Demand(Original is { Like: null }, $"no recipe \"{Like}\" that stands by itself");
        }
        if (Song != null || Parts != null)
            Score = new(this, recipes);
    }

    static void Demand(bool isSo, string rule)
    {
        if (!isSo)
            throw new FormatException(rule);
    }
}
