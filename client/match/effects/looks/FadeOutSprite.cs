// Fades a sprite during the second half of its lifetime, then destroys the object.
public sealed class FadeOutSprite : Component
{
    // Seconds.
    public float time = 2;

    // Multiplies the colour every sixtieth of a second.
    public float fadeSpeed = 0.9f;
    public Sprite? ourRenderer;

    float elapsedTime;

    protected override void FirstStep() => Owner.Destroy(time);

    protected override void Step()
    {
        elapsedTime += Time.Step;
        if (elapsedTime >= time / 2)
            ourRenderer?.Color = Sixtieths.Decay(ourRenderer.Color, fadeSpeed);
    }
}
