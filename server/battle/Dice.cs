namespace Quorvale.Battlefield;

// Random numbers (xorshift) that are the same for the same seed on every machine.
sealed class Dice(uint seed)
{
    uint state = seed * 2654435761 | 1;

    // At least 0 and less than 1.
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) / 16777216f;
    }

    public int Next(int below) => (int)(Next() * below);

    public float Between(float least, float most) => least + Next() * (most - least);

    public bool Chance(float share) => Next() < share;
}
