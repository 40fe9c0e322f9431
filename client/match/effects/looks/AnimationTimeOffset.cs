// Plays an animation again and again with pauses between, so that many of a kind do not move as one.
public sealed class AnimationTimeOffset : Component
{
    public string animation = "";

    // Seconds between two starts: the constant part and up to so much more.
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
