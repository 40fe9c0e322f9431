// Spins at a speed of its own.
public sealed class SimpleSpinRandomized : Component
{
    // Degrees for each sixtieth of a second.
    public float minSpeed,
        maxSpeed;

    // Picks a new speed all the time.
    public bool constantlyRandom;

    // Some spin the other way.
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
        Owner.LocalAngle += speed * Sixtieths.Passed;
    }

    float PickSpeed() => Dice.Between(minSpeed, maxSpeed);
}
