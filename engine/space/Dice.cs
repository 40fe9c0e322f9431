namespace Engine;

/// <summary>Seedable random numbers for the game. Particles take theirs from <c>DecorDice</c>.</summary>
public static class Dice
{
    static Random random = new();

    /// <summary>The same seed gives the same game again, and the same looks.</summary>
    public static void Seed(int seed)
    {
        random = new(seed);
        DecorDice.Seed(seed);
    }

    /// <summary>From 0 to 1.</summary>
    public static float Share => random.NextSingle();

    public static float Between(float low, float high) => low + (high - low) * Share;

    /// <summary>A whole number, the upper end excluded.</summary>
    public static int Whole(int low, int below) => random.Next(low, below);

    public static T Pick<T>(IReadOnlyList<T> among) => among[random.Next(among.Count)];

    public static Vector2 OnCircle
    {
        get
        {
            var (sin, cos) = MathF.SinCos(Between(0, MathF.Tau));
            return new(cos, sin);
        }
    }

    public static Vector2 InCircle => OnCircle * MathF.Sqrt(Share);

    public static Vector3 OnSphere
    {
        get
        {
            float z = Between(-1, 1);
            return new(OnCircle * MathF.Sqrt(1 - z * z), z);
        }
    }

    public static Vector3 InSphere => OnSphere * MathF.Cbrt(Share);
}
