// A time interval, in seconds from the start of a presentation.
readonly record struct Interval(float Start, float End)
{
    // Progress: 0 before the start, 1 after the end.
    public float Share(float time) => End == Start ? 0 : Math.Clamp((time - Start) / (End - Start), 0, 1);

    public float Smooth(float time) => Ease.Smooth(Share(time));
}
