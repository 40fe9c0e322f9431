/// Whom the steered legend is to strike. The mark is on the target and goes with it.
public sealed class ControlTap
{
    public Unit? CurrentTarget
    {
        get => field.Exists() ? field : null;
        set
        {
            if (value == CurrentTarget)
                return;
            CurrentTarget?.IsBeingTargeted(false, false);
            field = value;
            value?.IsBeingTargeted(true, false);
        }
    }
}
