namespace Engine;

// Where the sounds go.
enum SoundOutput
{
    /// <summary>Headless: clips are only synthesised when their length is needed.</summary>
    None,
    Opening,

    /// <summary>No device was found: clips take their real time, but nothing is heard.</summary>
    Silent,
    Device,
}
