// A glow that flares up now and then.
public sealed class RandomGlowForSprite : Component
{
    enum State
    {
        Increasing,
        Idle,
    }

    public float minOpacity,
        maxOpacity;

    // The longest pause in seconds, and the length of the first one.
    public float maxTimeBetween = 4;

    // Opacity gained per second. It fades half as fast.
    public float glowSpeed = 1;

    Sprite? glow;
    float elapsedTime;
    State state = State.Idle;

    protected override void FirstStep()
    {
        glow = Owner.Find<Sprite>();
        elapsedTime = maxTimeBetween;
    }

    protected override void Step()
    {
        if (!glow.Exists())
            return;
        float opacity = glow.Color.A;
        if (state == State.Idle)
        {
            elapsedTime -= Time.Step;
            if (opacity > minOpacity)
                glow.Color = glow.Color with { A = opacity - glowSpeed / 2 * Time.Step };
            if (elapsedTime <= 0)
                state = State.Increasing;
        }
        else if (opacity < maxOpacity)
            glow.Color = glow.Color with { A = opacity + glowSpeed * Time.Step };
        else
        {
            state = State.Idle;
            elapsedTime = Dice.Between(0, maxTimeBetween);
        }
    }
}
