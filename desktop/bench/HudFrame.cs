namespace Quorvale.Desktop;

// What the HUD, including the health bars of a crowd of units, costs in every frame of a fight.
static class HudFrame
{
    const int Legends = 10,
        Creeps = 30;

    // The time is the difference between frames with and without the HUD; the bytes are those of the whole frame.
    public static Cost Measure()
    {
        var host = new HeadlessHost();
        string[] classes = Bench.LoadTuning();
        var game = BenchBattle.Open(host);
        for (int i = 0; i < Legends + Creeps; i++)
            game.ProcessCommand("u", Unit(i + 1, i < Legends ? classes[i % classes.Length] : "creepMelee"));
        UserInterface.instance!.SelectUnit(game.units[1], justFollow: true, forceControlToEnd: true);
        host.Run(10);
        var all = FrameTimes.Of(host).Cost;
        World.FindByName("Interface")!.Active = false;
        foreach (var unit in game.units.Values)
            unit.hideHealthBar = true;
        return all with { Milliseconds = all.Milliseconds - FrameTimes.Of(host).Cost.Milliseconds };
    }

    // Units stand in rows around the centre; half of them are the player's.
    static Fields Unit(int id, string kind) =>
        new Fields()
            .Put("id", id)
            .Put("prefab", Tuner.GetUnitParameter(kind, "prefab").Text ?? kind)
            .Put("class", kind)
            .Put("key", $"{id}")
            .Put("tm", id % 2)
            .Put("o", id % 2 == 0)
            .Put("showPortrait", true)
            .Put("px", id % 8 - 4f)
            .Put("py", id / 8 - 2.5f)
            .Put("h", 400f)
            .Put("m", 700f)
            .Put("ma", 90f)
            .Put("mm", 200f);
}
