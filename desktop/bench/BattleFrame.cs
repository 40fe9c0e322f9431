namespace Quorvale.Desktop;

// What a battle costs in every frame: steps and drawing of its units, shots, effects, bars and the interface.
static class BattleFrame
{
    public static Cost Measure()
    {
        var host = new HeadlessHost();
        BenchBattle.Begin(host);
        return FrameTimes.Of(host).Cost;
    }
}
