/// <summary>Lets the things of a list rise into their places one after another when it appears.</summary>
sealed class OneByOne : Component
{
    const float Delay = 0.03f,
        LongestDelay = 0.3f,
        Seconds = 0.15f,
        Way = 12;

    float start;
    bool isRising;

    protected override void Activated()
    {
        (start, isRising) = (Time.Real, true);
        Show();
    }

    protected override void LateStep()
    {
        if (!isRising)
            return;
        isRising = Time.Real < start + LongestDelay + Seconds;
        Show(); // once more when the time is over, however long the last frame was
    }

    void Show()
    {
        for (int i = 0; i < Owner.Children.Count; i++)
        {
            var group = Owner.Children[i].Find<Group>() ?? Owner.Children[i].Add<Group>();
            float t = Math.Clamp((Time.Real - start - MathF.Min(i * Delay, LongestDelay)) / Seconds, 0, 1);
            (group.Alpha, group.Shift) = (t, new(0, -Way * (1 - Ease.Out(t))));
        }
    }
}
