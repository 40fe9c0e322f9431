// Briefly shows the legend's attack range.
public sealed class RangeIndicator : SpellRangeIndicator
{
    // Seconds before the fade starts, and its exponential rate.
    const float FullTime = 0.1f,
        Fading = 11;

    // Game time.
    float timeOfFlash;

    public void FlashRangeAroundUnit(Unit unit)
    {
        timeOfFlash = Time.Now;
        ChangeColor(Color.White);
        AdjustRange(unit.attackRange);
        TurnOn(unit);
    }

    protected override void Step()
    {
        base.Step();
        if (Time.Now - timeOfFlash < FullTime)
            return;
        ChangeColor(currentColor.Fade(MathF.Exp(-Fading * Time.Step)));
        if (currentColor.A < 0.11f)
            TurnOff();
    }
}
