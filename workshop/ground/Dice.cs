// Random numbers that are the same every time.
sealed class Dice
{
    uint state;

    public Dice(int seed)
    {
        // The added 1 starts seed 0 at state 1; from zero the shifts would yield nothing but
        // zeros.
        state = (uint)seed * 2654435761u + 1;
    }

    public double Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return state / 4294967296.0;
    }

    public double Between(double from, double to) => from + (to - from) * Next();

    /// <summary>
    /// Next stays below 1, so the result is at most count - 1.
    /// </summary>
    public int Index(int count) => (int)(Next() * count);
}
