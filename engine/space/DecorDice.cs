namespace Engine;

/// <summary>Random numbers for particles and other decoration. However many are drawn, a seeded game goes on as before.</summary>
public static class DecorDice
{
    static Random random = new();

    internal static void Seed(int seed) => random = new(seed);

    /// <summary>From 0 to 1.</summary>
    public static float Share => random.NextSingle();

    /// <summary>A whole number, the upper end excluded.</summary>
    public static int Whole(int low, int below) => random.Next(low, below);
}
