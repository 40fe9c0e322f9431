// Stretches a flame so that it reaches its target. Its art is made for `Thrust` 1 at a distance of 0.7.
public sealed class FlameDistance : Component
{
    const float minDistance = 1,
        Margin = 0.3f;

    public required Particles[] pSystems;

    public void SetDistance(float distance) => Stretch(pSystems, distance, 1);

    // The farther away the target is, the faster the particles start and the more of them there are.
    public static void Stretch(Particles[] flames, float distance, float equalizer)
    {
        distance = MathF.Max(distance, minDistance) + Margin;
        foreach (var flame in flames)
        {
            flame.Thrust = distance / equalizer;
            flame.ExtraRate = 2 * distance * distance;
            flame.Play();
        }
    }
}
