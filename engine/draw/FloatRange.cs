namespace Engine;

/// <summary>A range from which a random value is picked on each use.</summary>
public readonly record struct FloatRange(float From, float To)
{
    public static implicit operator FloatRange(float value) => new(value, value);

    public static implicit operator FloatRange((float From, float To) ends) => new(ends.From, ends.To);

    public float Pick() => From == To ? From : From + (To - From) * DecorDice.Share;
}
