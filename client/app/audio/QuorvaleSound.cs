// Eases the volume of the object's sound source to the player's setting for its type.
public sealed class QuorvaleSound : Component
{
    public enum SoundType
    {
        GameMusic,
        TownMusic,
        TownAmbience,
        SFX,
        Misc,
    }

    public SoundType soundType = SoundType.SFX;

    // Set to false to fade the sound out.
    public bool isEnabledOverride = true;

    // Keeps loops that start together from playing in sync.
    public bool startAtRandomTime;

    // Seconds in which music and ambience die away when their place is left.
    const float LastFade = 1.5f;

    SoundSource audioSource = null!;

    // The volume before the player's setting is applied.
    float startVolume;

    protected override void Created()
    {
        audioSource = Owner.Find<SoundSource>()!;
        startVolume = audioSource.Volume;
        if (soundType != SoundType.SFX)
            audioSource.FadeOut = LastFade;
        if (startAtRandomTime)
            audioSource.Playhead = Dice.Between(0, audioSource.Clip!.Length / 2);
    }

    protected override void Activated()
    {
        if (soundType != SoundType.Misc) // start at the target volume instead of easing down to it
            audioSource.Volume = Volume;
    }

    protected override void FixedStep()
    {
        float volume = Volume;
        audioSource.Volume =
            MathF.Abs(audioSource.Volume - volume) > 0.001f ? float.Lerp(audioSource.Volume, volume, Time.FixedStep) : volume;
    }

    float Volume =>
        soundType == SoundType.Misc ? 1
        : !isEnabledOverride ? 0
        : soundType switch
        {
            SoundType.GameMusic => QuorvaleSettings.IsMusicEnabled() ? startVolume * QuorvaleSettings.GetMusicVolume() : 0,
            SoundType.TownMusic => startVolume * QuorvaleSettings.GetTownMusicVolume(),
            SoundType.TownAmbience => startVolume * QuorvaleSettings.GetTownAmbienceVolume(),
            _ => QuorvaleSettings.IsSoundEnabled() ? startVolume * QuorvaleSettings.GetSFXVolume() : 0,
        };
}
