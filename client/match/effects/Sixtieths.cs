// Fades, spins and ripples are told for each picture of 60 a second.
static class Sixtieths
{
    // How many of those this frame stands for.
    public static float Passed => Time.Step * 60;

    // What is left of a value that keeps this share of itself in each of them.
    public static float Left(float share) => MathF.Pow(share, Passed);

    // The same for a colour, which darkens and fades at once.
    public static Color Left(Color color, float share)
    {
        float left = Left(share);
        return color * new Color(left, left, left, left);
    }
}
