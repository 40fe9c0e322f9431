/*
 * Runs several OwnServer games side by side, each on its own data folder, and checks which address
 * each one gets. Start puts a game into the games list, waits until it is ready and returns the
 * static ENDPOINT_LIVE, which the next start overwrites, so a test has to keep the returned
 * string. The tests stop the latest game through games[^1] and start another on the same folder
 * name to see whether the address comes back.
 */
using Quorvale.Api.Model;
using Quorvale.Desktop;

namespace Tests;

public sealed class OwnServerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("own-server").FullName;
    readonly List<OwnServer> games = [];

    public void Dispose()
    {
        // The servers have to stop before their folders go. A game that a test has stopped already
        // may still be in the list, so Stop has to bear a second call.
        games.ForEach(game => game.Stop());
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task Games_with_folders_of_their_own_have_servers_of_their_own()
    {
        string[] addresses = [await Start("ours"), await Start("theirs")];
        Assert.NotEqual(addresses[0], addresses[1]);
        foreach (string address in addresses)
        {
            var player = await TestPlayer.SignUp(address);
            var match = await player.Post<Match>("/match/level/level1");
            using var client = new MatchClient(match.GameServerPort!.Value);
            client.LogIn((await player.Get<Profile>("/user")).Key!, match.Key);
            client.Next(".room");
        }

        // The first "ours" is still running, so its folder is taken.
        await Assert.ThrowsAsync<DataFolderException>(() => Start("ours"));
    }

    [Fact]
    public async Task A_game_that_starts_again_is_found_where_it_was()
    {
        await Start("ours"); // has the usual port, unless another program has it
        // With "ours" running, this game gets another port than the usual one, so finding it again
        // below can't be mere luck with the default.
        string address = await Start("theirs");
        games[^1].Stop();
        games.RemoveAt(games.Count - 1);
        Assert.Equal(address, await Start("theirs"));
    }

    [Fact]
    public async Task A_game_whose_port_was_taken_once_comes_back_to_it()
    {
        string address = await Start("theirs");
        games[^1].Stop();
        // Holds the port that the address names, so that the next start has to move elsewhere.
        using (var other = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, new Uri(address).Port))
        {
            other.Start();
            Assert.NotEqual(address, await Start("theirs"));
            games[^1].Stop();
        }
        // The port used in between must not replace the remembered one.
        Assert.Equal(address, await Start("theirs"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("-1")]
    [InlineData(null)] // a folder in the file's place can be neither read nor written
    public async Task A_game_that_has_lost_its_port_finds_another(string? content)
    {
        await Start("ours");
        // Prepared before the first start in this folder, so the game meets the bad memory at
        // once.
        string memory = Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "theirs")).FullName, "port");
        if (content == null)
            Directory.CreateDirectory(memory);
        else
            File.WriteAllText(memory, content);
        await TestPlayer.SignUp(await Start("theirs"));
    }

    [Fact]
    public void The_server_of_another_machine_takes_https()
    {
        // Plain http is refused for a far host, and the message offers the https form. A closing
        // slash is dropped, and localhost may keep http.
        Assert.Contains("https://far.example:8080", Assert.Throws<FormatException>(() => Read("http://far.example:8080")).Message);
        Assert.Equal("https://far.example", Read("https://far.example/"));
        Assert.Equal("http://localhost:8080", Read("http://localhost:8080"));

        static string? Read(string server) => Options.Read(["--server", server]).Server;
    }

    async Task<string> Start(string name)
    {
        games.Add(new(Path.Combine(folder, name), allowsCheats: false));
        await games[^1].Ready;
        return LoginConnectingOverlay.ENDPOINT_LIVE;
    }
}
