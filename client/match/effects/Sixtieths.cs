// Fades and spins are specified per frame at 60 fps. This converts them to the actual frame time, in game time.
static class Sixtieths
{
    // The length of this frame in sixtieths of a second.
    public static float Elapsed => Time.Step * 60;

    // The factor for this frame, given the factor per sixtieth of a second.
    public static float Decay(float factor) => MathF.Pow(factor, Elapsed);

    // Applies the factor to all four channels, so the colour darkens as it fades.
    public static Color Decay(Color color, float factor)
    {
        float kept = Decay(factor);
        return color * new Color(kept, kept, kept, kept);
    }
}
