namespace Engine;

// One row of an animation: interpolates a value between a start and an end time.
abstract class AnimatorRow(Func<float, float>? ease, float start, float end)
{
    readonly Func<float, float> ease = ease ?? Ease.Smooth;

    // Of several rows for the same value, only the first also applies before its start time.
    public bool IsFirst { get; set; } = true;

    // Called when the state starts.
    public abstract void Begin(Animator animator);

    protected abstract void Show(float share);

    public void ShowAt(float time)
    {
        if (time >= start || IsFirst)
            Show(ease(end > start ? Math.Clamp((time - start) / (end - start), 0, 1) : 1));
    }
}

sealed class PartRow(string path, Aspect aspect, float? from, float to, Func<float, float>? ease, float start, float end)
    : AnimatorRow(ease, start, end)
{
    AnimatedPart? part;
    float first;

    public bool Changes(string otherPath, Aspect otherAspect) => path == otherPath && aspect == otherAspect;

    public override void Begin(Animator animator)
    {
        part = animator.Part(path);
        first = from ?? part?[aspect] ?? 0;
    }

    protected override void Show(float share) => part?[aspect] = float.Lerp(first, to, share);
}

sealed class ColorRow(string path, Color from, Color to, Func<float, float>? ease, float start, float end) : AnimatorRow(ease, start, end)
{
    AnimatedPart? part;

    public override void Begin(Animator animator) => part = animator.Part(path);

    protected override void Show(float share) => part?.Color = Color.Mix(from, to, share);
}

sealed class CallRow(Action<float> set, float from, float to, Func<float, float>? ease, float start, float end)
    : AnimatorRow(ease, start, end)
{
    public override void Begin(Animator animator) { }

    protected override void Show(float share) => set(float.Lerp(from, to, share));
}
