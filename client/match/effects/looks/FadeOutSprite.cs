// Fades in the second half of its time and is gone at its end.
public sealed class FadeOutSprite : Component
{
    // Seconds.
    public float time = 2;

    // What is left of the colour after each sixtieth of a second.
    public float fadeSpeed = 0.9f;
    public Sprite? ourRenderer;

    float elapsedTime;

    protected override void FirstStep() => Owner.Destroy(time);

    protected override void Step()
    {
        elapsedTime += Time.Step;
        if (elapsedTime >= time / 2)
            ourRenderer?.Color = Sixtieths.Left(ourRenderer.Color, fadeSpeed);
    }
}
