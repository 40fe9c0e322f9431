// Lifts a bird's model into the air while the bird is on its way. It lands where it arrives.
sealed class BirdFlight : Component
{
    // The height of the flight in game units, the climb per second, and the height for each unit of the way that is left.
    const float Height = 1.9f,
        Climb = 2.2f,
        Descent = 0.8f;

    public required NavigationAgent agent;
    public required Figure figure;

    Color shadow;

    protected override void FirstStep() => shadow = figure.Skeleton.Shadow;

    protected override void Step()
    {
        float left = Vector2.Distance(Owner.Parent!.Position.AsVector2(), agent.Destination),
            height = MathF.Min(MathF.Min(Height, left * Descent), Owner.LocalPosition.Y + Climb * Time.Step);
        if (height == Owner.LocalPosition.Y)
            return;
        Owner.LocalPosition = new(0, height, 0);
        figure.Skeleton.Shadow = shadow.Fade(1 - height / Height);
    }
}
