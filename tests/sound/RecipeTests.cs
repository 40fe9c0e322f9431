/*
 * Checks recipes from their JSON text to the finished samples, notes and error messages. Read
 * loads one file into a fresh RecipeBook, connects its recipes and returns them by name. Make
 * wraps a single recipe in such a file and synthesises one variant of it as interleaved stereo,
 * 88200 samples to the second. Tests of songs stop at the score and look at pitches and times
 * only.
 */
using Engine.Synthesis;

namespace Tests;

// Recipes, from their text to what is heard.
public class RecipeTests
{
    static Dictionary<string, Recipe> Read(string json)
    {
        var book = new RecipeBook();
        book.Read("sound/test.json", json);
        // Comes after Read, since a recipe may name another one that stands further down in the
        // file.
        book.Connect();
        return book.Files["sound/test.json"];
    }

    static short[] Make(string recipe, int variant = 0) => Synth.Make("test", Read($$"""{ "test": {{recipe}} }""")["test"], variant);

    /// <summary>
    /// Math.Abs throws for -32768, so a sample at that value fails the test too.
    /// </summary>
    static short Peak(short[] samples) => samples.Max(s => Math.Abs(s));

    [Fact]
    public void A_sound_comes_out_as_loud_as_its_recipe_says()
    {
        // by definition a sine of 997 Hz at full scale on both sides has 0 LUFS
        const string tone = """ "layers": [{ "wave": "sine", "freq": 997, "env": [0.01, 0.01, 1, 0.01], "hold": 1, "gain": 3 }] """;
        // -20 dB is a factor of 0.1. The layer's gain of 3 makes no difference, as the level
        // decides the loudness.
        Assert.Equal(0.1 * short.MaxValue, Peak(Make($$"""{ "level": -20, {{tone}} }""")), 40.0);
        // A level of 3 would go beyond full scale; the peak stops at 0.891, which is -1 dB.
        Assert.Equal(0.891 * short.MaxValue, Peak(Make($$"""{ "level": 3, {{tone}} }""")), 40.0);
    }

    [Fact]
    public void A_sound_ends_where_nothing_is_heard_any_more()
    {
        var samples = Make(
            """{ "layers": [{ "wave": "sine", "env": [0, 0.1, 1, 0.1], "hold": 0.5 }, { "wave": "white", "gain": 0, "at": 3 }] }"""
        );
        // The hold of 0.5 and the release of 0.1 make 0.6 seconds. The layer at 3 seconds has no
        // gain and must not lengthen the sound.
        Assert.Equal(0.6, samples.Length / 88200.0, 0.02);
        Assert.Equal(0, samples[^1]);
    }

    /// <summary>
    /// Both loops are awkward on purpose: 101.3 Hz makes 50.65 periods in half a second, and the
    /// second tone lasts until 0.6 seconds, past the end of the loop.
    /// </summary>
    [Theory]
    [InlineData("""{ "loop": 0.5, "layers": [{ "wave": "sine", "freq": 101.3, "bed": true }] }""")]
    [InlineData("""{ "loop": 0.5, "room": [0.5, 1], "layers": [{ "wave": "sine", "env": [0.1, 0.1, 1, 0.1], "hold": 0.3, "at": 0.2 }] }""")]
    public void A_loop_has_no_seam(string recipe)
    {
        var samples = Make(recipe);
        Assert.Equal(44100, samples.Length);
        // the sharpest bend of the wave lies somewhere else
        int Bend(int at) => Math.Abs(samples[(at + 4) % 44100] - 2 * samples[(at + 2) % 44100] + samples[at]);
        // These two triples of left samples reach across the seam: 44096, 44098, 0 and 44098, 0,
        // 2.
        int atSeam = Math.Max(Bend(44096), Bend(44098));
        Assert.True(atSeam <= Enumerable.Range(100, 20000).Max(i => Bend(2 * i)), $"it bends by {atSeam}");
    }

    [Fact]
    public void Variants_differ_but_are_always_the_same()
    {
        // The tilde gives a range, and the noise differs too; both must depend on nothing but the
        // variant number.
        const string recipe = """{ "layers": [{ "wave": "white", "band": "500~3000", "env": [0.01, "0.05~0.1"] }] }""";
        Assert.Equal(Make(recipe, 1), Make(recipe, 1));
        Assert.NotEqual(Make(recipe, 1), Make(recipe, 2));
    }

    /// <summary>
    /// At tempo 60 a beat is one second. A length holds for the notes after it: 2:.5 starts at 1, 3
    /// at 1.5, the rest at 2 and 1' at 2.5. The marks ' and , move by an octave, + stacks notes,
    /// and r t f s are the root, third, fifth and seventh of the bar's chord.
    /// </summary>
    [Theory]
    [InlineData("D major", "1 2:.5 3 . 1':1", "62@0 64@1 66@1.5 74@2.5")]
    [InlineData("A minor", "3 #7, b2'", "72@0 68@1 82@2")]
    [InlineData("C major", "r t f s | R T F S", "60@0 64@1 67@2 70@3 65@4 57@5 60@6 63@7")]
    [InlineData("C major", "1+3+5:4 | r+f':4", "60@0 64@0 67@0 53@4 72@4")]
    public void Notes_are_read_as_they_are_written(string key, string line, string expected)
    {
        var recipes = Read(
            $$"""
            { "harp": { "root": "A4", "layers": [{ "wave": "sine" }] },
              "song": { "key": "{{key}}", "tempo": 60, "chords": "1M 4M", "parts": { "harp": "{{line}}" } } }
            """
        );
        // The invariant culture keeps the point in 1.5 wherever the test runs.
        var notes = recipes["song"].Score!.Notes.Select(n => FormattableString.Invariant($"{n.Tone.Pitch}@{n.At}"));
        Assert.Equal(expected, string.Join(' ', notes));
    }

    [Fact]
    public void A_song_repeats_its_parts_until_each_section_is_full()
    {
        var recipes = Read(
            """
            { "drum": { "layers": [{ "wave": "white" }] },
              "song": { "tempo": 60, "loop": 1, "song": ["long beat", "^2 beat"], "patterns": "other" },
              "other": { "song": ["beat"], "patterns": { "long": { "bars": 3 }, "beat": { "parts": { "drum": "X....... ......x." } } } } }
            """
        );
        // "long" lasts three bars, so the one-bar "beat" is played three times beside it; the
        // second section adds one more bar. Four bars of four seconds make 16.
        Assert.Equal(16, recipes["song"].LoopLength);
        // The line has 16 signs to a bar, a quarter of a second each. The hits at signs 0 and 14
        // fall on 0 and 3.5, then again every 4 seconds.
        Assert.Equal([0, 3.5, 4, 7.5, 8, 11.5, 12, 15.5], recipes["song"].Score!.Notes.Select(n => n.At));
    }

    [Theory]
    [InlineData("""{ "a": { "layers": [{ "wave": "sinus" }] } }""", "$.a.layers[0].wave")]
    [InlineData("""{ "a": { "layers": [{ "wave": "sine", "frequency": 3 }] } }""", "$.a.layers[0].frequency")]
    [InlineData("""{ "a": { "layers": [{ "wave": "sine", "freq": "H4" }] } }""", "$.a.layers[0].freq: \"H4\" is neither")]
    [InlineData("""{ "a": { "layers": [{ "wave": "sine", "env": [1] }] } }""", "a: layers[0]: env")]
    [InlineData("""{ "a": { "like": "b" } }""", "a: no recipe \"b\"")]
    [InlineData("""{ "a": { "parts": { "harp": "1" } } }""", "a: no instrument \"harp\"")]
    [InlineData("""{ "a": { "layers": [], "parts": { "a": "x?" } } }""", "a: a plays \"x?\": no sign '?'")]
    [InlineData("""{ "a": { "root": "A4", "song": ["x"], "patterns": { "x": { "parts": { "a": "1:3 | 1" } } } } }""", "line at beat 3")]
    [InlineData("""{ "a": { "root": "A4", "song": ["x"], "patterns": { "x": { "parts": { "a": "r" } } } } }""", "no note \"r\"")]
    public void A_broken_file_is_refused_with_its_name_the_key_and_the_reason(string json, string reason)
    {
        // Some mistakes show in the text itself, others only when names are looked up; the helper
        // does both steps, so either kind ends up here.
        string message = Assert.Throws<ContentException>(() => Read(json)).Message;
        Assert.StartsWith("sound/test.json: ", message);
        Assert.Contains(reason, message);
    }
}
