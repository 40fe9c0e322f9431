// Starts its animator after a delay.
public sealed class DelayedAnimation : Component
{
    // Seconds.
    public float startDelay;
    public string animationName = "";

    protected override void FirstStep()
    {
        // Stays off until `StartAnimation` turns it on again.
        Owner.Find<Animator>()?.Enabled = false;
        After(startDelay, StartAnimation);
    }

    public void StartAnimation()
    {
        // Looked up again, because the animator may have vanished during the delay; without one
        // nothing happens.
        if (Owner.Find<Animator>() is not { } animator)
            return;
        animator.Enabled = true;
        animator.Play(animationName);
    }
}
