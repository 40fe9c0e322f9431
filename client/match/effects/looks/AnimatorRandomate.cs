// Starts its animation at a random point, so that identical objects do not move in sync.
public sealed class AnimatorRandomate : Component
{
    protected override void Activated()
    {
        if (Owner.Find<Animator>() is { Current: not "" } animator)
            animator.Play(animator.Current, Dice.Share);
    }
}
