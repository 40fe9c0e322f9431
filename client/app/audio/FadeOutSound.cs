// Lets the source on the same object grow softer or louder. When it has arrived, the object ends as a rule.
public sealed class FadeOutSound : Component
{
    // Change of the volume in a second: below 0 out, above 0 in.
    public float fadeSpeed = -1;

    public bool deleteAfter = true;

    // Out of reach until it is set, so that only silence ends a fade.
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

    public void StartFadeIn(float max) => (isFading, maxVolume) = (true, Math.Clamp(max, 0, 1));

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
