// Signal bars for the ping: the higher the ping, the fewer are lit.
public sealed class PingDisplay : SingleComponent<PingDisplay>
{
    // From the lowest to the highest.
    public required Image[] bars;

    // Descending thresholds in milliseconds, each with a colour. Above the first, one bar is lit; above the second, two; and so on.
    public required int[] pingLevels;
    public required Color[] colorLevels;

    public static void SetPing(int ping) => instance?.Show(ping);

    void Show(int ping)
    {
        int level = 0;
        while (level < pingLevels.Length && pingLevels[level] >= ping)
            level++;
        var color = level < pingLevels.Length ? colorLevels[level] : ConnectionDisplays.Good;
        for (int i = 0; i < bars.Length; i++)
        {
            bars[i].Enabled = i <= level;
            bars[i].Color = color;
        }
    }

    protected override void FirstStep() => Show(0);
}
