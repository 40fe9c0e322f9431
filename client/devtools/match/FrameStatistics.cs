// Tells developers once a second how the match runs.
sealed class FrameStatistics(Label text) : Component
{
    /// <summary>
    /// In bytes, 1,048,576. The division by it is between integers, so the figure shown is rounded
    /// down.
    /// </summary>
    const int Megabyte = 1 << 20;

    int frames;
    float since,
        longest;

    public static SceneObject Create(Place place)
    {
        var text = Texts.OverWorld("", place, 13, TextAlign.Right);
        text.Add(new FrameStatistics(text.Label));
        return text;
    }

    /// <summary>
    /// Counting starts afresh whenever the statistics are shown again; otherwise the hidden time
    /// would count as one very slow period.
    /// </summary>
    protected override void Activated() => Restart();

    void Restart()
    {
        frames = 0;
        longest = 0;
        since = Time.Real;
    }

    protected override void Step()
    {
        frames++;
        longest = MathF.Max(longest, Time.RealStep);
        if (Time.Real < since + 1)
            return;
        // The divisor is the time that really passed, a little over a second: 61 frames in 1.02
        // seconds show as 60.
        text.Text =
            $"{frames / (Time.Real - since):0} FPS, longest {longest * 1000:0} ms, "
            + $"{Game.instance?.units.Count} units, {GC.GetTotalMemory(false) / Megabyte} MB";
        Restart();
    }
}
