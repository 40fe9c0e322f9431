// The interface's motions are told for each picture of 60 a second, in real time.
static class PerFrame
{
    // What of a way is done in this frame, when each sixtieth of a second does this share of the rest.
    public static float Part(float share) => 1 - MathF.Pow(1 - share, 60 * Time.RealStep);
}
