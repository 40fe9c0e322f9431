/// Shows for a moment how far the legend strikes.
public sealed class RangeIndicator : SpellRangeIndicator
{
    /// Seconds before it fades, and how fast it does.
    const float FullTime = 0.1f,
        Fading = 11;

    /// Game time.
    float timeOfFlash;

    public void FlashRangeAroundUnit(Unit unit)
    {
        timeOfFlash = Time.Now;
        Color = Color.White;
        TurnOn(unit, unit.attackRange);
    }

    protected override void Step()
    {
        base.Step();
        if (Time.Now - timeOfFlash < FullTime)
            return;
        Color = Color.Fade(MathF.Exp(-Fading * Time.Step));
        if (Color.A < 0.11f)
            TurnOff();
    }
}
