using System.Diagnostics;

namespace Quorvale.Desktop;

// How many server commands one core processes per second: move, stats, damage and attack commands.
static class CommandSpeed
{
    const int Rounds = 30,
        Units = 80;

    public static double Measure()
    {
        var host = new HeadlessHost();
        var game = BenchBattle.Begin(host);
        byte[][] frames = [.. Enumerable.Range(1, Units).SelectMany(CommandsFor)];
        var best = TimeSpan.MaxValue;
        for (int round = 0; round < Rounds; round++)
        {
            long start = Stopwatch.GetTimestamp();
            foreach (byte[] frame in frames)
            {
                var (command, fields) = Frame.Read(frame.AsSpan(Frame.HeadSize));
                game.ProcessCommand(command, fields);
            }
            var time = Stopwatch.GetElapsedTime(start);
            best = time < best ? time : best;
            host.Run(1.5f); // let the damage numbers disappear
        }
        return frames.Length / best.TotalSeconds;
    }

    static IEnumerable<byte[]> CommandsFor(int id)
    {
        Fields About(string key = "id") => new Fields().Put(key, id);

        yield return Frame.Write("u", About().Put("x", 5f).Put("y", 0f).Put("l", 0.5f).Put("w", 2f));
        var stats = About().Put("l", 3).Put("h", 700).Put("m", 90).Put("mm", 200).Put("o", 20).Put("p", 20).Put("n", "Unit");
        yield return Frame.Write("s", stats.Put("a", 1f).Put("d", 50f).Put("s", 2f).Put("mr", 1f).Put("ap", 0f));
        yield return Frame.Write("tick", About().Put("x", 0f).Put("y", 0f).Put("amount", 20).Put("type", 0).Put("d", 1).Put("per", 0.1f));
        var attack = About("s").Put("t", 1).Put("d", 20).Put("as", 1f);
        yield return Frame.Write("a", attack.Put("sx", 0f).Put("sy", 0f).Put("tx", 1f).Put("ty", 0f));
    }
}
