using System.Net;
using Quorvale.Desktop;

namespace Tests;

public sealed class OwnServerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("own-server").FullName;
    readonly List<OwnServer> games = [];

    public void Dispose()
    {
        games.Reverse(); // last game first, so that none takes over the server
        games.ForEach(game => game.Stop());
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task Games_share_the_server_of_their_folder_and_others_have_their_own()
    {
        var first = await Start("ours");
        var second = await Start("ours");
        var other = await Start("theirs");
        Assert.Equal(first, second);
        Assert.NotEqual(first.Address, other.Address);
        Assert.NotEqual(first.MatchPort, other.MatchPort);

        // the second game takes over when the first ends
        games[0].Stop();
        games.RemoveAt(0);
        Waiting.Await(() => File.Exists(Path.Combine(folder, "ours", "address")));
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
