// Silences the source on the same object while the player has switched the music off.
public sealed class QuorvaleMusic : Component
{
    protected override void Created() => SettingsChanged();

    public void SettingsChanged() => Owner.Find<SoundSource>()!.IsMuted = !QuorvaleSettings.IsMusicEnabled();
}
