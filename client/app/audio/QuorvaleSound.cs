// Keeps the source on the same object as loud as the player wants sounds of its kind. Changes come softly.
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

    // Others silence it by this.
    public bool isEnabledOverride = true;

    // So that loops which are started together don't sound as one.
    public bool startAtRandomTime;

    SoundSource audioSource = null!;

    // Before the player's setting.
    float startVolume;

    protected override void Created()
    {
        audioSource = Owner.Find<SoundSource>()!;
        startVolume = audioSource.Volume;
        if (startAtRandomTime)
            audioSource.Playhead = Dice.Between(0, audioSource.Clip!.Length / 2);
    }

    protected override void Activated()
    {
        if (soundType != SoundType.Misc) // what is turned down must not begin loud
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
