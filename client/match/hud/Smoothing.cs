// Smoothing in the interface is specified per frame at 60 fps. This converts it to the actual frame time, in real time.
static class Smoothing
{
    // The interpolation factor for this frame, given the factor per sixtieth of a second.
    public static float Factor(float share) => 1 - MathF.Pow(1 - share, 60 * Time.RealStep);
}
