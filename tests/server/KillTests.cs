using System.Diagnostics;
using Quorvale.Api.Model;

namespace Tests;

public sealed class KillTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kill-test").FullName;
    Process? process;

    public void Dispose()
    {
        process?.Kill();
        process?.WaitForExit();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task What_was_answered_survives_a_kill_in_the_middle_of_writing()
    {
        var player = await TestPlayer.SignUp(Start());
        for (int round = 0; round < 2; round++)
        {
            int coins = (await player.Get<Profile>("/user")).Coins!.Value;
            int granted = 0;
            var busy = Enumerable
                .Range(0, 4)
                .Select(_ =>
                    Task.Run(async () =>
                    {
                        while (await player.Try("POST /dev/giveGemsAndGold"))
                            Interlocked.Increment(ref granted);
                    })
                )
                .ToArray();
            Waiting.Await(() => Volatile.Read(ref granted) >= 50 || busy[0].IsCompleted);
            process!.Kill();
            await Assert.ThrowsAnyAsync<HttpRequestException>(() => Task.WhenAll(busy));
            process.WaitForExit();

            player = new(Start(), player.Token);
            int given = (await player.Get<Profile>("/user")).Coins!.Value - coins;
            // a grant may have been stored just before the kill, without being answered
            Assert.InRange(given / 10_000, granted, granted + busy.Length);
        }
    }

    string Start()
    {
        string[] arguments = [Path.Combine(AppContext.BaseDirectory, "Server.dll"), "--port", "0", "--match-port", "0", "--data", folder];
        process = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
        return process.StandardOutput.ReadLine()!.Split(' ')[^1];
    }
}
