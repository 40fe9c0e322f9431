// Repeats an animation at random intervals, so that identical objects do not move in sync.
public sealed class AnimationTimeOffset : Component
{
    public string animation = "";

    // Seconds between two starts: a constant part plus a random part up to this maximum.
    public float constantPeriodToWaitFor,
        randomPeriodToWaitFor;

    protected override void Activated() => After(Pause, SetAnimation);

    protected override void Deactivated() => Cancel(SetAnimation);

    public void SetAnimation()
    {
        Owner.Find<Animator>()?.Play(animation);
        After(Pause, SetAnimation);
    }

    float Pause => constantPeriodToWaitFor + Dice.Between(0, randomPeriodToWaitFor);
}
