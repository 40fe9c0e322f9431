/// <summary>Slides and fades a list's items in one after another when it appears.</summary>
sealed class OneByOne : Component
{
    const float Delay = 0.03f,
        LongestDelay = 0.3f,
        Seconds = 0.15f,
        RiseDistance = 12;

    float start;
    bool isRising;

    protected override void Activated()
    {
        start = Time.Real;
        isRising = true;
        Show();
    }

    protected override void LateStep()
    {
        if (!isRising)
            return;
        isRising = Time.Real < start + LongestDelay + Seconds;
        Show(); // also after the end, so that the items reach their final state
    }

    void Show()
    {
        for (int i = 0; i < Owner.Children.Count; i++)
        {
            var group = Owner.Children[i].Find<Group>() ?? Owner.Children[i].Add<Group>();
            float t = Math.Clamp((Time.Real - start - MathF.Min(i * Delay, LongestDelay)) / Seconds, 0, 1);
            group.Alpha = t;
            group.Shift = new(0, -RiseDistance * (1 - Ease.Out(t)));
        }
    }
}
