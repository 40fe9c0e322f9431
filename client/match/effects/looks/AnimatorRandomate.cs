// Starts its animation at a random point, so that identical objects do not move in sync.
public sealed class AnimatorRandomate : Component
{
    protected override void Activated()
    {
        if (Owner.Find<Animator>() is { } animator)
            SetTimeForCurrentClip(animator, Dice.Share);
    }

    // `percent` is a fraction of the current state's length.
    public static void SetTimeForCurrentClip(Animator a, float percent)
    {
        if (a.Current != "")
            a.Play(a.Current, percent);
    }
}
