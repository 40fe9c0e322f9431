/*
 * Yields a xorshift sequence that depends on the seed alone.
 */
namespace Engine.Synthesis;

// Repeatable random numbers.
sealed class SeededDice(uint seed)
{
    /// <summary>
    /// The last bit is set because a zero state would stay zero forever.
    /// </summary>
    uint state = (seed + 1) * 2654435761u | 1;

    // From 0 to 1.
    public float Next()
    {
        uint x = state;
        x ^= x << 13;
        x ^= x >> 17;
        x ^= x << 5;
        return (state = x) / 4294967296f;
    }

    // From -1 to 1.
    public float Noise() => Next() * 2 - 1;
}
