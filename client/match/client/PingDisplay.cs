// Bars that tell how quickly the game server answers: the slower, the fewer.
public sealed class PingDisplay : Component
{
    public static PingDisplay? instance;

    // From the lowest to the highest.
    public required Image[] bars;

    // Milliseconds, falling. Above the first level one bar is lit, above the second two, and so on; each level has its colour.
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
            (bars[i].Enabled, bars[i].Color) = (i <= level, color);
    }

    protected override void FirstStep()
    {
        instance = this;
        Show(0);
    }

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }
}
