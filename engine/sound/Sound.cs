namespace Engine;

// Where the sounds go.
enum SoundOutput
{
    /// <summary>Nowhere, and the clock may be turned: no sound is made but to know its length.</summary>
    None,
    Opening,

    /// <summary>Nowhere, in real time.</summary>
    Silent,
    Device,
}

/// <summary>What the player hears.</summary>
public static class Sound
{
    /// <summary>The place from which the world is heard.</summary>
    public static Vector2 Listener { get; set; }

    internal static SoundOutput Output { get; set; }

    internal static Mixer Mixer { get; } = new();

    // At the end of every frame: hands over what is to be heard.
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
