/*
 * Signs up a player, starts a practice level through the web interface of a local server, and
 * follows the client into the match and out again. The lobby scene polls the state, which is how
 * the client learns the address of the game server. Only then can it connect, wait for its room
 * and the game scene, give up and return to the town.
 */
using Quorvale;
using Quorvale.Api.Client;
using Quorvale.Api.Model;

namespace Tests;

// The client and the local server play a match together.
public sealed class LocalMatchTests : ServerTest
{
    [Fact]
    public async Task A_level_is_found_entered_given_up_and_left()
    {
        var player = await SignUp();
        var host = FreshGame.Start();
        Configuration.DefaultApiClient = new(Server.Address);
        Configuration.ApiKey["Authorization"] = player.Token;
        Configuration.ApiKeyPrefix["Authorization"] = "Basic";
        GameScenes.Add();
        Scenes.Add("Lobby", () => [new SceneObject("State") { new Polling() }]);
        Scenes.Load("Lobby");
        Waiting.Await(State.HasState, Frame);
        await player.Post<Match>("/match/level/practiceNormal/normal");
        State.currentMatch.Update(true);
        Waiting.Await(() => State.currentMatch.t?.GameServerIP != null, Frame);

        ConnectToGameController.ConnectToGame(State.currentMatch.t!);
        Waiting.Await(() => SFSManager.gameRoom != null, ShortFrame);
        // The change of scene waits for game time, so full frames are used here and short ones
        // around the network.
        Waiting.Await(() => Scenes.Current == "Game", Frame);
        Waiting.Await(() => Game.instance!.IsReady(), ShortFrame);
        Assert.Equal(0, Game.instance!.side);
        Assert.All([Game.loadout, Game.teamBLoadout], loadout => Assert.Equal(5, Game.GetLegendKeysFromLoadout(loadout).Count));

        Game.instance.LeaveGame();
        Waiting.Await(() => Scenes.Current == "MatchEnd", Frame);
        Scenes.Load("Town");
        host.Frame();
        Assert.False(SFSManager.instance!.IsConnected());

        void Frame() => host.Frame();

        // Lets hardly any game time pass while a message is on its way.
        void ShortFrame() => host.Frame(0.001f);
    }

    sealed class Polling : Component
    {
        /// <summary>
        /// Without this call in each step the waits for the state would have nothing to refresh it.
        /// </summary>
        protected internal override void Step() => State.Update();
    }
}
