// A coin that springs up and is drawn into the player's purse.
public sealed class CollectGoldEffect : Component
{
    const float Reach = 2.5f;

    // Seconds in which it turns round once.
    const float TurnTime = 0.5f;

    // Seconds of the way to the purse.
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
            Owner.Position = Vector3.Lerp(startPosition, springToPosition, Late(t / transitionTime));
        else if (Camera.Main is { } camera && Game.instance?.goldLandingPad is { } purse)
            Owner.Position = Vector3.Lerp(
                springToPosition,
                camera.ToWorld(purse.Position.AsVector2()) with
                {
                    Z = springToPosition.Z,
                },
                Late(MathF.Min((t - transitionTime) / suckInTime, 1))
            );
        Owner.LocalScale = new(MathF.Cos((t / TurnTime + springToPosition.X) * MathF.Tau), 1, 1); // each from an angle of its own
        t += Time.Step;
    }

    // Slow at first, fast at the end.
    static float Late(float share) => share * share * share * share;
}
