// The controlled legend's attack target. The target shows the mark itself.
public sealed class ControlTap
{
    // Seconds within which the server should have started moving the legend.
    const float ServerResponseTime = 0.5f;

    // Real time.
    float lastControlUnitUpdate;

    public Unit? CurrentTarget
    {
        get => field.Exists() ? field : null;
        private set;
    }

    public bool IsNew => Time.Real - lastControlUnitUpdate < ServerResponseTime;

    public void CreateAttackTargetArrows(Unit target)
    {
        if (target == CurrentTarget)
            return;
        ClearTarget();
        CurrentTarget = target;
        lastControlUnitUpdate = Time.Real;
        target.IsBeingTargeted(true, byAlly: false);
    }

    // For a tap on the ground, which leaves no mark.
    public void CreateArrows(Vector2 position) => ClearTarget();

    public void ClearTarget()
    {
        CurrentTarget?.IsBeingTargeted(false, byAlly: false);
        CurrentTarget = null;
    }
}
