// Begins its animation somewhere in the middle, so that many of a kind do not move as one.
public sealed class AnimatorRandomate : Component
{
    protected override void Activated()
    {
        if (Owner.Find<Animator>() is { Current: not "" } animator)
            animator.Play(animator.Current, Dice.Share);
    }
}
