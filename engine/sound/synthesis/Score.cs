/*
 * Builds the whole note list in the constructor. Each line of the song becomes a section that
 * begins where the last one ended; a jingle's own parts then form one section that is played once.
 * WriteSection reads shift, gain and pattern names, Write settles the chords, and WritePart gives
 * each part to a PartWriter that appends to Notes.
 */
using System.Globalization;

namespace Engine.Synthesis;

// All notes of a song or jingle, written down from its patterns.
sealed class Score
{
    // Beats after which a jingle has ended.
    const double LongestJingle = 64;

    readonly Recipe song;
    readonly IReadOnlyDictionary<string, Recipe> recipes;
    readonly Scale scale;

    /// <summary>
    /// Ordered by section and then by part, so not by time.
    /// </summary>
    public List<Note> Notes { get; } = [];

    // Length of a song; 0 for a jingle, which ends with its last note.
    public float Seconds { get; }

    public Score(Recipe song, IReadOnlyDictionary<string, Recipe> recipes)
    {
        this.song = song;
        this.recipes = recipes;
        scale = new(song.Key);
        double beats = 0;
        foreach (string line in song.Song ?? [])
            beats += WriteSection(line, beats);
        // Taken before the jingle is written, so it stays 0 without song lines; 32 beats at tempo
        // 120 make 16 seconds.
        Seconds = (float)(beats * 60 / song.Tempo);
        if (song.Parts != null)
            Write(new(0, LongestJingle, IsOnce: true), [new() { Chords = song.Chords, Parts = song.Parts }]);
    }

    // A line such as "^2 *0.8 theme march": two semitones up, softer, these patterns together.
    double WriteSection(string line, double begin)
    {
        int shift = 0;
        float gain = 1;
        var patterns = new List<Pattern>();
        foreach (string word in line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (word[0] == '^')
                shift = int.Parse(word.AsSpan(1), CultureInfo.InvariantCulture);
            else if (word[0] == '*')
                gain = float.Parse(word.AsSpan(1), CultureInfo.InvariantCulture);
            else
                patterns.Add(FindPattern(word));
        if (patterns.Count == 0)
            throw new FormatException("a section without patterns");
        // The first pattern named sets the length, and the lines of the others are repeated or cut
        // to fit it.
        double length = patterns[0].Bars * song.Beats;
        Write(new(begin, length, false, shift, gain), patterns);
        return length;
    }

    Pattern FindPattern(string name)
    {
        // Follows one reference only: a song that itself shares patterns has none of its own to
        // find. It needs the other song's recipe, not its score, so the order in which songs are
        // connected does not matter.
        var patterns = song.Patterns?.SharedWith is { } other ? recipes.GetValueOrDefault(other)?.Patterns : song.Patterns;
        return patterns?.Own.GetValueOrDefault(name) ?? throw new FormatException($"no pattern \"{name}\"");
    }

    void Write(Section section, List<Pattern> patterns)
    {
        // The first pattern with chords provides them for all patterns here. They must be set
        // before the parts are written, because notes may name chord tones.
        if (patterns.Find(p => p.Chords != null)?.Chords is { } chords)
            section.Chords = Chord.ReadLine(chords, scale, song.Beats, section.Length);
        foreach (var pattern in patterns)
        foreach (var (part, line) in pattern.Parts)
            WritePart(section, part, line);
    }

    void WritePart(Section section, string part, string line)
    {
        string name = part.Split(' ')[0]; // "strings 2" is a second one
        if (!recipes.TryGetValue(name, out var instrument))
            throw new FormatException($"no instrument \"{name}\"");
        try
        {
            // The band is searched by the full part name, so "strings 2" can have its own seat.
            // Each line needs a new writer to start at beat 0.
            new PartWriter(song, scale, section, instrument, instrument.Seat.With(song.Band.GetValueOrDefault(part)), Notes).Write(line);
        }
        catch (FormatException error)
        {
            // The writer's message knows only the sign, note or beat, so the part and its line are
            // added here.
            throw new FormatException($"{part} plays \"{line}\": {error.Message}");
        }
    }
}
