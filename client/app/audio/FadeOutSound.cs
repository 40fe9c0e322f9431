// Fades the object's sound source out or in. By default the object is destroyed when the fade ends.
public sealed class FadeOutSound : Component
{
    // Volume change per second: negative fades out, positive fades in.
    public float fadeSpeed = -1;

    public bool deleteAfter = true;

    // Unreachable until `StartFadeIn` sets it, so that only silence ends a fade-out.
    float maxVolume = 2;

    bool isFading;
    SoundSource? audio;

    protected override void FirstStep()
    {
        audio = Owner.Find<SoundSource>();
        if (audio != null)
            return;
        Log.Warning("We don't have a sound to fade out");
        Destroy();
    }

    public void StartFadeOut() => isFading = true;

    public void StartFadeIn(float max)
    {
        isFading = true;
        maxVolume = Math.Clamp(max, 0, 1);
    }

    public void StopFade() => isFading = false;

    protected override void Step()
    {
        if (!isFading)
            return;
        audio!.Volume += fadeSpeed * Time.Step;
        if (audio.Volume > 0 && audio.Volume < maxVolume)
            return;
        isFading = false;
        if (deleteAfter)
            Owner.Destroy();
    }
}
