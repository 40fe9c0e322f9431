// Bobs an element up and down, with a slightly random amplitude and frequency.
public sealed class FloatUIObject : Component
{
    // In canvas units and half waves per second, followed by the random variation of each.
    public float amplitude = 0.5f,
        frequency = 1,
        randomAmplitude = 0.3f,
        randomFrequency = 0.1f;

    Vector3 posOffset;

    protected override void FirstStep()
    {
        posOffset = Owner.LocalPosition;
        amplitude += Dice.Between(-randomAmplitude, randomAmplitude);
        frequency += Dice.Between(-randomFrequency, randomFrequency);
    }

    protected override void Step() =>
        Owner.LocalPosition = posOffset + Vector3.UnitY * MathF.Sin(Time.Now * MathF.PI * frequency) * amplitude;
}
