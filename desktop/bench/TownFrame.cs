using System.Diagnostics;
using Quorvale.Api.Client;
using Quorvale.Api.Model;

namespace Quorvale.Desktop;

/// What the town costs in every frame while a crowd of legends walks through the picture.
static class TownFrame
{
    const int Legends = 24,
        Rounds = 20,
        Frames = 30;

    /// Milliseconds of steps and drawing: the best round, when all is compiled and no other program disturbs.
    public static double Measure()
    {
        var host = new HeadlessHost();
        var sink = Log.Sink;
        Log.Sink = (_, _) => { }; // there is no server, and nobody needs to hear of it
        Fill();
        GameScenes.Add();
        Scenes.Load("Town");
        host.Run(1);
        double best = double.MaxValue;
        for (int round = 0; round < Rounds; round++)
        {
            var walkers = TownUnits.instance!.townUnits;
            TownCameraController.instance!.SetPosition(walkers.Average(walker => walker.Owner.X), 0);
            long start = Stopwatch.GetTimestamp();
            for (int frame = 0; frame < Frames; frame++)
                host.Frame();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames);
        }
        State.Clear();
        Log.Sink = sink;
        return best;
    }

    /// A player who is logged in and has many legends.
    static void Fill()
    {
        Tuner.Load(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tables", "tuning.json")));
        string[] classes = [.. Tuner.Section("units").Keys.Where(unit => Tuner.GetUnitParameter(unit, "isChampion").Number == 1)];
        State.champions.Set([]);
        for (int i = 0; i < Legends; i++)
            State.champions.t[$"{i}"] = new() { Key = $"{i}", Name = $"{i}", ChampionClass = classes[i % classes.Length] };
        State.profile.Set(new() { HasSetUsername = true });
        State.tuner.Set(new());
        State.loadout.Set(new());
        State.training.Set(new());
        State.clientVersion.Set(new());
        State.skins.Set(new());
        State.levels.Set([]);
        State.campaignData.Set([]);
        State.campaignProgress.Set(new());
        State.serverStatus.Set(new());
        State.progression.Set(new());
        State.emotes.Set(new());
        ApiClient.lastSuccessfullResponseTime = double.MaxValue;
        LoginConnectingOverlay.isFirstShowOfSession = LoginConnectingOverlay.isWaitingForStartOfGameAction = false;
    }
}
