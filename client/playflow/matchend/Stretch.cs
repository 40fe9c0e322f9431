// A part of a presentation, in seconds from its start.
readonly record struct Stretch(float Start, float End)
{
    // How much of it is over: 0 before it begins, 1 after its end.
    public float Share(float time) => End == Start ? 0 : Math.Clamp((time - Start) / (End - Start), 0, 1);

    public float Smooth(float time) => Ease.Smooth(Share(time));
}
