namespace Quorvale.Desktop;

// What the town costs in every frame while a crowd of legends walks through the picture.
static class TownFrame
{
    const int Legends = 24,
        Frames = 600;

    public static Cost Measure()
    {
        var host = new HeadlessHost();
        Fill();
        GameScenes.Add();
        Scenes.Load("Town");
        host.Run(1);
        var times = new FrameTimes();
        for (int i = 0; i < Frames; i++)
        {
            FollowCrowd();
            times.Add(host);
        }
        State.Clear();
        return times.Cost;
    }

    static void FollowCrowd() =>
        TownCameraController.instance!.SetPosition(TownUnits.instance!.townUnits.Average(walker => walker.Owner.X), 0);

    // A player who is logged in and has many legends.
    static void Fill()
    {
        string[] classes = Bench.LoadTuning();
        LoadedPlayer.FillState();
        LoadedPlayer.SkipLogin();
        for (int i = 0; i < Legends; i++)
            State.champions.t[$"{i}"] = new()
            {
                Key = $"{i}",
                Name = $"{i}",
                ChampionClass = classes[i % classes.Length],
            };
    }
}
