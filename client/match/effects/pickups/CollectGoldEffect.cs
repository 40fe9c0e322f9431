// A coin that jumps out and then flies to the gold counter.
public sealed class CollectGoldEffect : Component
{
    const float Reach = 2.5f;

    // Seconds per spin.
    const float TurnTime = 0.5f;

    // Seconds of the flight to the gold counter.
    public float suckInTime = 2;

    Vector3 startPosition,
        springToPosition;
    float t,
        transitionTime;

    protected override void FirstStep()
    {
        startPosition = Owner.Position;
        springToPosition = startPosition + new Vector3(Dice.Between(-Reach, Reach), Dice.Between(-Reach, Reach), 0);
        transitionTime = Dice.Between(1, 1.5f);
        Owner.Destroy(transitionTime + suckInTime);
    }

    protected override void Step()
    {
        if (t < transitionTime)
            Owner.Position = Vector3.Lerp(startPosition, springToPosition, EaseIn(t / transitionTime));
        else if (Camera.Main is { } camera && Game.instance?.goldLandingPad is { } goldCounter)
            Owner.Position = Vector3.Lerp(
                springToPosition,
                camera.ToWorld(goldCounter.Position.AsVector2()) with
                {
                    Z = springToPosition.Z,
                },
                EaseIn(MathF.Min((t - transitionTime) / suckInTime, 1))
            );
        Owner.LocalScale = new(MathF.Cos((t / TurnTime + springToPosition.X) * MathF.Tau), 1, 1); // X gives each coin its own phase
        t += Time.Step;
    }

    static float EaseIn(float share) => share * share * share * share;
}
