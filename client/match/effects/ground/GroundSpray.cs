// A sprayed decal. It fades during the second half of its lifetime.
public sealed class GroundSpray : Component
{
    // Seconds.
    public float time = 2;
    public Sprite? ourRenderer;

    // With `darkFade`, `fadeSpeed` multiplies the colour every sixtieth of a second; without, it is the opacity lost per second.
    public bool darkFade = true;
    public float fadeSpeed = 0.9f;

    float elapsedTime;

    public void SetupAdjustments() => ourRenderer?.Owner.LocalAngle += Dice.Whole(-20, 20);

    protected override void FirstStep() => Owner.Destroy(time);

    protected override void Step()
    {
        elapsedTime += Time.Step;
        if (elapsedTime < time / 2 || ourRenderer == null)
            return;
        var color = ourRenderer.Color;
        ourRenderer.Color = darkFade ? Sixtieths.Decay(color, fadeSpeed) : color with { A = color.A - fadeSpeed * Time.Step };
    }
}
