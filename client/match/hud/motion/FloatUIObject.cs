// Lets an element bob like a cork. No two go in step.
public sealed class FloatUIObject : Component
{
    // Canvas units, and half waves a second; and by how much chance may change them.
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
