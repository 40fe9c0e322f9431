// Spins at a random speed.
public sealed class SimpleSpinRandomized : Component
{
    // Degrees per sixtieth of a second.
    public float minSpeed,
        maxSpeed;

    // Picks a new speed every frame.
    public bool constantlyRandom;

    // Reverses the direction with the chance below.
    public bool randomizeDirectionOnStart;
    public int percentChanceOfRandom = 10;

    float speed;

    protected override void FirstStep()
    {
        if (randomizeDirectionOnStart && Dice.Whole(0, 100) < percentChanceOfRandom)
            (minSpeed, maxSpeed) = (-minSpeed, -maxSpeed);
        speed = PickSpeed();
    }

    protected override void Step()
    {
        if (constantlyRandom)
            speed = PickSpeed();
        Owner.LocalAngle += speed * Sixtieths.Elapsed;
    }

    float PickSpeed() => Dice.Between(minSpeed, maxSpeed);
}
