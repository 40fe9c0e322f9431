using Engine.Synthesis;

namespace Engine;

/// <summary>A sound synthesised from its recipe on first use: 16-bit stereo at 44.1 kHz.</summary>
/// <remarks>It can be played before it is ready; playback then starts as soon as synthesis has finished.</remarks>
public sealed class SoundClip : IShared
{
    const int Soon = -1;

    readonly Recipe recipe;
    readonly int variant;
    Lazy<short[]> samples;

    internal SoundClip(string name, Recipe recipe, int variant)
    {
        Name = name;
        this.recipe = recipe;
        this.variant = variant;
        samples = new(Make);
    }

    public string Name { get; }

    /// <summary>Whether it loops seamlessly.</summary>
    public bool IsLoop => recipe.LoopLength > 0;

    /// <summary>Whether its sound is never quite the same: a blow, not a jingle.</summary>
    public bool HasVariants => recipe.Variants > 1;

    /// <summary>In seconds. For a non-looping clip this forces synthesis, which takes a few milliseconds.</summary>
    public float Length => IsLoop ? recipe.LoopLength : samples.Value.Length / (2f * Synth.Rate);

    // Whether playback can start now. Headless hosts never wait for synthesis, and loops don't when there is no device.
    internal bool IsReady =>
        Sound.Output switch
        {
            SoundOutput.None => true,
            SoundOutput.Opening => false,
            SoundOutput.Silent when IsLoop => true,
            _ => samples.IsValueCreated,
        };

    // Interleaved left and right samples.
    internal short[]? Samples => samples.IsValueCreated ? samples.Value : null;

    /// <summary>Synthesises it in the background, with a priority of <see cref="Background"/>.</summary>
    public Task Prepare(int priority = 0)
    {
        var making = samples;
        return IsReady ? Task.CompletedTask : Background.Run(() => _ = making.Value, priority);
    }

    /// <summary>The same ahead of everything else, for a sound that is about to be heard.</summary>
    public Task PrepareSoon() => Prepare(Soon);

    /// <summary>A random one. While that is still to be made, another that is ready sounds in its place.</summary>
    public static SoundClip Pick(IReadOnlyList<SoundClip> variants)
    {
        var picked = Dice.Pick(variants);
        if (picked.IsReady)
            return picked;
        foreach (var other in variants)
            if (other.IsReady)
            {
                _ = picked.Prepare();
                return other;
            }
        return picked;
    }

    /// <summary>Frees its samples (10 MB a minute); they are synthesised again when needed.</summary>
    public void Drop() => samples = new(Make);

    short[] Make() => Synth.Make(Name, recipe, variant);
}
