namespace Engine;

/// <summary>A group of sounds with a common volume, which also applies to its child buses.</summary>
public sealed class SoundBus : IShared
{
    public static readonly SoundBus Master = new(null),
        Effects = new(Master),
        Announcer = new(Master),
        Voices = new(Master),
        Interface = new(Master),
        Music = new(Master);

    static readonly SoundBus[] all = [Master, Effects, Announcer, Voices, Interface, Music];

    readonly SoundBus? above;

    SoundBus(SoundBus? above) => this.above = above;

    /// <summary>From 0 to 1.</summary>
    public float Volume { get; set; } = 1;

    internal float Level => above == null ? Volume : Volume * above.Level;

    internal static void Reset()
    {
        foreach (var bus in all)
            bus.Volume = 1;
    }
}
