using Engine.Synthesis;

namespace Engine;

/// <summary>A sound, made from its recipe when it is first needed: 16-bit stereo at 44.1 kHz. It can be played at once and is heard as soon as it is made.</summary>
public sealed class SoundClip : IShared
{
    const int Soon = -1;

    readonly Recipe recipe;
    readonly int variant;
    Lazy<short[]> samples;

    internal SoundClip(string name, Recipe recipe, int variant)
    {
        (Name, this.recipe, this.variant) = (name, recipe, variant);
        samples = new(Make);
    }

    public string Name { get; }

    /// <summary>Whether its end meets its start without a seam.</summary>
    public bool IsLoop => recipe.LoopLength > 0;

    /// <summary>In seconds. For a sound that ends, this makes it when it is not ready, which takes some milliseconds.</summary>
    public float Length => IsLoop ? recipe.LoopLength : samples.Value.Length / (2f * Synth.Rate);

    // Whether it can start now. Nobody waits for a song that nobody hears, nor for anything on a clock that is turned.
    internal bool IsReady =>
        Sound.Output switch
        {
            SoundOutput.None => true,
            SoundOutput.Opening => false,
            SoundOutput.Silent when IsLoop => true,
            _ => samples.IsValueCreated,
        };

    // Frames of a left and a right sample.
    internal short[]? Samples => samples.IsValueCreated ? samples.Value : null;

    /// <summary>Makes it in the background.</summary>
    public Task Prepare() => Prepare(0);

    internal Task PrepareSoon() => Prepare(Soon);

    Task Prepare(int priority)
    {
        var making = samples;
        return IsReady ? Task.CompletedTask : Background.Run(() => _ = making.Value, priority);
    }

    /// <summary>Frees its memory, ten megabytes for a minute; it is made anew when it is needed again.</summary>
    public void Drop() => samples = new(Make);

    short[] Make() => Synth.Make(Name, recipe, variant);
}
