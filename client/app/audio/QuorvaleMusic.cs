// Silences the source on the same object while the player has switched the music off.
public sealed class QuorvaleMusic : Component
{
    SoundSource audioSource = null!;

    // The volume while the music is on.
    float defaultVolume;

    protected override void Created()
    {
        audioSource = Owner.Find<SoundSource>()!;
        defaultVolume = audioSource.Volume;
        audioSource.IsMuted = !QuorvaleSettings.IsMusicEnabled();
    }

    // Call it after the player has changed the sound settings.
    public void SettingsChanged()
    {
        bool isOn = QuorvaleSettings.IsMusicEnabled();
        audioSource.IsMuted = !isOn;
        audioSource.Volume = float.Lerp(audioSource.Volume, isOn ? defaultVolume : 0, MathF.Min(Time.Step, 1));
    }
}
