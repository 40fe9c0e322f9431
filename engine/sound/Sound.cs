namespace Engine;

/// <summary>The global state of sound output.</summary>
public static class Sound
{
    /// <summary>The listener's position in the world.</summary>
    public static Vector2 Listener { get; set; }

    internal static SoundOutput Output { get; set; }

    internal static Mixer Mixer { get; } = new();

    // Called at the end of every frame: sends the playing voices to the mixer.
    internal static void Update()
    {
        Voices.StartReady();
        if (Output != SoundOutput.Device)
            return;
        Voices.Describe(Mixer.Next);
        Mixer.Send();
    }

    internal static void Reset()
    {
        Listener = default;
        SoundBus.Reset();
    }
}
