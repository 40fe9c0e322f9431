/*
 * Starts a LocalServer before each test and stops it afterwards, through the test framework's
 * InitializeAsync and DisposeAsync. Start uses the same folder and clock each time, so a server
 * begun by Restart finds what the one before it has stored.
 */
using Quorvale.Api.Model;
using Quorvale.Server;

namespace Tests;

// Gives each test its own server, with a clock that the test advances.
public abstract class ServerTest : GameTest, IAsyncLifetime
{
    readonly string folder = Directory.CreateTempSubdirectory("server-test").FullName;

    private protected TurnedClock Clock { get; } = new();
    /// <summary>
    /// Null until InitializeAsync has run, so a derived class can't use it in its constructor.
    /// </summary>
    private protected LocalServer Server { get; private set; } = null!;

    public async Task InitializeAsync() => Server = await Start();

    public async Task DisposeAsync()
    {
        await Server.Stop();
        Directory.Delete(folder, recursive: true);
    }

    private protected Task<TestPlayer> SignUp() => TestPlayer.SignUp(Server.Address);

    /// <summary>
    /// The new server may have another address, so the caller must go on with the returned player,
    /// which keeps the old token.
    /// </summary>
    private protected async Task<TestPlayer> Restart(TestPlayer player)
    {
        await Server.Stop();
        Server = await Start();
        return new(Server.Address, player.Token);
    }

    // Advances the clock while the players keep polling, so that they stay online.
    private protected async Task Pass(int seconds, params TestPlayer[] players)
    {
        // Goes second by second, because one long step would leave the players silent for all of
        // it.
        for (int second = 0; second < seconds; second++)
        {
            Clock.Turn(1);
            foreach (var player in players)
                await player.Get<UserStateBundle>("/user/state");
        }
    }

    Task<LocalServer> Start() =>
        LocalServer.Start(
            new()
            {
                MatchPort = 0,
                AllowsCheats = true,
                DataFolder = folder,
                Clock = Clock,
                Seed = 1,
            }
        );
}
