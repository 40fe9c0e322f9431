using System.Net;
using Quorvale.Desktop;

namespace Tests;

public sealed class OwnServerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("own-server").FullName;
    readonly List<OwnServer> games = [];

    public void Dispose()
    {
        games.Reverse(); // nobody takes over any more
        games.ForEach(game => game.Stop());
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task Games_share_the_server_of_their_folder_and_others_have_their_own()
    {
        var (first, second, other) = (await Start("ours"), await Start("ours"), await Start("theirs"));
        Assert.Equal(first, second);
        Assert.NotEqual(first.Address, other.Address);
        Assert.NotEqual(first.MatchPort, other.MatchPort);

        // the second game takes over when the first ends
        games[0].Stop();
        games.RemoveAt(0);
        for (int tries = 0; tries < 100 && !File.Exists(Path.Combine(folder, "ours", "address")); tries++)
            await Task.Delay(100);
        Assert.Equal(first, await Start("ours"));
        Assert.Equal(HttpStatusCode.OK, (await new TestPlayer(first.Address).Send("GET /")).Status);
    }

    async Task<(string Address, int MatchPort)> Start(string name)
    {
        games.Add(new(Path.Combine(folder, name)));
        await games[^1].Ready;
        return (LoginConnectingOverlay.ENDPOINT_LIVE, SFSManager.SERVER_PORT);
    }
}
