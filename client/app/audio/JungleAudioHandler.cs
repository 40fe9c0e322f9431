// Eases the volume of nature sounds to the player's effects volume.
public sealed class JungleAudioHandler : Component
{
    // The volume before the player's setting is applied.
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
