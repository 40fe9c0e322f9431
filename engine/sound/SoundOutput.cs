namespace Engine;

// Where the sounds go.
enum SoundOutput
{
    /// <summary>Headless: clips are only synthesised when their length is needed.</summary>
    None,
    Opening,

    /// <summary>No device was found; time is real.</summary>
    Silent,
    Device,
}
