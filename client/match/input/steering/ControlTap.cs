// Whom the steered legend is to strike. The mark is on the target and goes with it.
public sealed class ControlTap
{
    // Seconds in which the server will have set the legend going.
    const float AnswerTime = 0.5f;

    // Real time.
    float lastControlUnitUpdate;

    public Unit? CurrentTarget
    {
        get => field.Exists() ? field : null;
        private set;
    }

    public bool IsNew => Time.Real - lastControlUnitUpdate < AnswerTime;

    public void CreateAttackTargetArrows(Unit target)
    {
        if (target == CurrentTarget)
            return;
        ClearTarget();
        (CurrentTarget, lastControlUnitUpdate) = (target, Time.Real);
        target.IsBeingTargeted(true, byAlly: false);
    }

    public void ClearTarget()
    {
        CurrentTarget?.IsBeingTargeted(false, byAlly: false);
        CurrentTarget = null;
    }
}
