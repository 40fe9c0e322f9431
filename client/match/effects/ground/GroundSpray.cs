// One sprayed sign. It fades in the second half of its time.
public sealed class GroundSpray : Component
{
    // Seconds.
    public float time = 2;
    public Sprite? ourRenderer;

    // Darkens while it fades, by this factor for each sixtieth of a second; else it loses this much opacity a second.
    public bool darkFade = true;
    public float fadeSpeed = 0.9f;

    float elapsedTime;

    // No two look quite alike.
    public void SetupAdjustments() => ourRenderer?.Owner.LocalAngle += Dice.Whole(-20, 20);

    protected override void FirstStep() => Owner.Destroy(time);

    protected override void Step()
    {
        elapsedTime += Time.Step;
        if (elapsedTime < time / 2 || ourRenderer == null)
            return;
        var color = ourRenderer.Color;
        ourRenderer.Color = darkFade ? Sixtieths.Left(color, fadeSpeed) : color with { A = color.A - fadeSpeed * Time.Step };
    }
}
