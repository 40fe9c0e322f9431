// One bar of a unit, such as health or mana. A pale part briefly shows what was just lost.
public class HealthBarDisplay : Component
{
    // The fraction of the pale part that drains per sixtieth of a second, and the size below which it snaps shut.
    const float CatchUp = 0.1f,
        SnapDistance = 0.002f;

    public required Image bar,
        catchUpBar;

    // Seconds before the pale part begins to shrink.
    public float catchUpDelay = 0.25f;

    float targetRatio = 1,
        targetCatchUpRatio = 1,
        catchupBarAmount = 1;
    bool isFirst = true;

    [NotCloned]
    Action? catchingUp; // cached, as the ratio of a recovering unit changes in every frame

    // Without `isTween` there is no pale part.
    public void Set(float ratio, bool isTween)
    {
        if (!float.IsFinite(ratio))
            return;
        if (isFirst || !isTween)
            targetRatio = targetCatchUpRatio = catchupBarAmount = ratio;
        else if (ratio != targetRatio)
        {
            targetRatio = ratio;
            After(catchUpDelay, catchingUp ??= SetCatchUpRatio);
        }
        isFirst = false;
    }

    void SetCatchUpRatio() => targetCatchUpRatio = targetRatio;

    protected override void LateStep()
    {
        float way = targetCatchUpRatio - catchupBarAmount;
        catchupBarAmount = MathF.Abs(way) < SnapDistance ? targetCatchUpRatio : catchupBarAmount + way * Smoothing.Factor(CatchUp);
        bar.Share = targetRatio;
        catchUpBar.Share = catchupBarAmount;
    }
}
