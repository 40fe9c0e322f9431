namespace Engine;

/// <summary>Animates single values without an <c>Animator</c>.</summary>
public static class Tweens
{
    /// <summary>Animates a value over real seconds. It ends with its owner, or when the sequence is stopped.</summary>
    public static Sequence Tween(
        this Component owner,
        float from,
        float to,
        float seconds,
        Action<float> set,
        Func<float, float>? ease = null
    ) => owner.Run(Steps(from, to, seconds, set, ease ?? Ease.Smooth));

    static IEnumerable<Wait> Steps(float from, float to, float seconds, Action<float> set, Func<float, float> ease)
    {
        for (float passed = 0; passed < seconds; passed += Time.RealStep)
        {
            set(float.Lerp(from, to, ease(passed / seconds)));
            yield return Wait.Frame;
        }
        set(to);
    }
}
