using Quorvale.Api.Model;

namespace Tests;

public sealed class KillTests : IDisposable
{
    readonly ServerProcess server = new();

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task What_was_answered_survives_a_kill_in_the_middle_of_writing()
    {
        var player = await TestPlayer.SignUp(server.Start("--cheats", "true"));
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
            server.Kill();
            await Assert.ThrowsAnyAsync<HttpRequestException>(() => Task.WhenAll(busy));

            player = new(server.Start("--cheats", "true"), player.Token);
            int given = (await player.Get<Profile>("/user")).Coins!.Value - coins;
            // a grant may have been stored just before the kill, without being answered
            Assert.InRange(given / 10_000, granted, granted + busy.Length);
        }
    }
}
