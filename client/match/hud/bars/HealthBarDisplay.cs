// One fill of a unit's bar. What is lost stays pale behind it for a moment.
public class HealthBarDisplay : Component
{
    // Share of the rest by which the pale part shrinks in each picture, and what of the bar is too little to be seen.
    const float CatchUp = 0.1f,
        Unseen = 0.002f;

    public required Image bar,
        catchUpBar;

    // Seconds before the pale part begins to shrink.
    public float catchUpDelay = 0.25f;

    float targetRatio = 1,
        targetCatchUpRatio = 1,
        catchupBarAmount = 1;
    bool isFirst = true;

    // Without `isTween` nothing is left behind.
    public void Set(float ratio, bool isTween)
    {
        if (!float.IsFinite(ratio))
            return;
        if (isFirst || !isTween)
            targetRatio = targetCatchUpRatio = catchupBarAmount = ratio;
        else if (ratio != targetRatio)
        {
            targetRatio = ratio;
            After(catchUpDelay, SetCatchUpRatio);
        }
        isFirst = false;
    }

    void SetCatchUpRatio() => targetCatchUpRatio = targetRatio;

    protected override void LateStep()
    {
        float way = targetCatchUpRatio - catchupBarAmount;
        catchupBarAmount = MathF.Abs(way) < Unseen ? targetCatchUpRatio : catchupBarAmount + way * PerFrame.Part(CatchUp);
        bar.Share = targetRatio;
        catchUpBar.Share = catchupBarAmount;
    }
}
