// Keeps the sounds of nature as loud as the player wants effects. Changes come softly.
public sealed class JungleAudioHandler : Component
{
    // Before the player's setting.
    public float defaultVolume = 0.7f;

    public required SoundSource[] sources;

    float currentVolume;

    float Volume => defaultVolume * QuorvaleSettings.GetSFXVolume();

    protected override void FirstStep() => Apply(Volume);

    protected override void LateStep()
    {
        if (currentVolume != Volume)
            Apply(MathF.Abs(Volume - currentVolume) < 0.001f ? Volume : float.Lerp(currentVolume, Volume, MathF.Min(1, Time.Step)));
    }

    void Apply(float volume)
    {
        currentVolume = volume;
        foreach (var source in sources)
            source.Volume = volume;
    }
}
