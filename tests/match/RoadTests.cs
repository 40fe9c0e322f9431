/*
 * Takes a new player from signing up to a practice match on the local server and back to the town,
 * with client and server in one process. The web interface hands out the match, the polling lobby
 * picks up its address, and the game connection then runs through a port that is set beforehand.
 * Each stage waits for the one before it, as the next call needs its result.
 */
using Quorvale;
using Quorvale.Api.Client;
using Quorvale.Api.Model;

namespace Tests;

// The client and the local server play a match together.
public sealed class RoadTests : ServerTest
{
    [Fact]
    public async Task A_level_is_found_entered_given_up_and_left()
    {
        var player = await SignUp();
        var host = FreshGame.Start();
        // Has to be set before connecting, so that the client finds the port on which this server
        // runs its battles.
        SFSManager.SERVER_PORT = Server.World.Battles.Port;
        Configuration.DefaultApiClient = new(Server.Address);
        Configuration.ApiKey["Authorization"] = player.Token;
        Configuration.ApiKeyPrefix["Authorization"] = "Basic";
        GameScenes.Add();
        Scenes.Add("Lobby", () => [new SceneObject("State") { new Polling() }]);
        Scenes.Load("Lobby");
        Await(State.HasState, 1 / 60f);
        await player.Post<Match>("/match/level/practiceNormal/normal");
        State.currentMatch.Update(true);
        Await(() => State.currentMatch.t?.GameServerIP != null, 1 / 60f);

        ConnectToGameController.ConnectToGame(State.currentMatch.t!);
        Await(() => SFSManager.gameRoom != null);
        Await(() => Scenes.Current == "Game", 1 / 60f);
        Await(() => Game.instance!.IsReady());
        Assert.Equal(0, Game.instance!.side);
        Assert.All([Game.loadout, Game.teamBLoadout], loadout => Assert.Equal(5, Game.GetLegendKeysFromLoadout(loadout).Count));

        Game.instance.LeaveGame();
        Await(() => Scenes.Current == "MatchEnd", 1 / 60f);
        Scenes.Load("Town");
        host.Frame();
        Assert.False(SFSManager.instance!.IsConnected());

        void Await(Func<bool> happened, float frame = 0.001f)
        {
            // The pause of a millisecond gives the server time to work. At most 5000 rounds pass,
            // which is 5 seconds of game time with the short frame and about 83 with 1/60.
            for (int i = 0; i < 5000 && !happened(); i++)
            {
                Thread.Sleep(1);
                host.Frame(frame);
            }
            // Asked once more, as the condition may have come true in the very last frame.
            Assert.True(happened());
        }
    }

    sealed class Polling : Component
    {
        protected internal override void Step() => State.Update();
    }
}
