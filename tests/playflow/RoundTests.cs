using Quorvale;
using Quorvale.Api.Client;
using Quorvale.Api.Model;

namespace Tests;

/// A new player goes from the town into matches and back, by the real buttons, against the local server.
public sealed class RoundTests : ServerTest, IDisposable
{
    HeadlessHost host = null!;

    public void Dispose()
    {
        SFSManager.Reset();
        SFSManager.SERVER_PORT = 9933;
        State.Clear();
        Configuration.ApiKey.Clear();
        Configuration.ApiKeyPrefix.Clear();
    }

    [Fact]
    public async Task Won_levels_make_the_player_richer_twice_in_a_row()
    {
        StartGame();
        host.Press("PLAY");
        foreach (string difficulty in new[] { "normal", "hard" })
        {
            int coins = State.profile.t!.Coins!.Value;
            host.Press("CHOOSE A MATCH");
            host.Press("CAMPAIGN");
            host.Press("level1");
            host.Press(difficulty);
            host.Press("PLAY");
            await Win();

            Assert.Equal("MatchEnd", Scenes.Current);
            Await(() => State.matchRedeemRewardData != null);
            host.Run(15);
            var (total, server) = (Shown("coin"), Profile());
            Assert.True(server.Coins > coins);
            Assert.Equal((server.Coins, server.Gems), (total, Shown("gem")));
            host.Press("CONTINUE");

            Assert.Equal("LegendRewards", Scenes.Current);
            host.Run(8);
            Assert.Equal((server.Coins, server.Gems), (Shown("coin"), Shown("gem")));
            host.Press("CONTINUE");
            Await(() => Scenes.Current == "Town" && State.profile.t?.Coins == server.Coins);
            host.Run(1);
            Assert.Equal(server.Coins, Shown("coin"));
            host.Press("PLAY");
        }
    }

    [Theory]
    [InlineData("cancelled")]
    [InlineData("minimised")]
    [InlineData("quit")]
    public void Who_stops_waiting_leaves_the_queue(string how)
    {
        StartGame();
        host.Press("PLAY");
        host.Press("CHOOSE A MATCH");
        host.Press("MULTIPLAYER");
        host.Press("1v1");
        host.Press("PLAY");
        Await(() => FindingMatchPanel.instance!.Owner.IsActive);
        Assert.True(IsQueued);
        switch (how)
        {
            case "cancelled":
                host.Run(4);
                Assert.Null(ClickMap.Find("Cancel"));
                host.Run(2);
                host.Press("Cancel");
                break;
            case "minimised":
                World.Tell(part => part.Paused(true));
                break;
            case "quit":
                World.Tell(part => part.Quitting());
                break;
        }
        host.Frame();
        Assert.False(IsQueued);
        Assert.False(FindingMatchPanel.instance!.Owner.IsActive);
        host.Run(3);
        Assert.False(FindingMatchPanel.instance.Owner.IsActive);
    }

    void StartGame()
    {
        host = new();
        Preferences.Open(null);
        State.Clear();
        State.timeOfLastRequest = SFSManager.lastTimeStartedConnecting = float.NegativeInfinity;
        ApiClient.lastSuccessfullResponseTime = ApiClient.lastHeartbeat = 0;
        SFSManager.SERVER_PORT = Server.World.Battles.Port;
        LoginConnectingOverlay.ENDPOINT_LIVE = Server.Address;
        LoginConnectingOverlay.isFirstShowOfSession = LoginConnectingOverlay.isWaitingForStartOfGameAction = true;
        GameScenes.Add();
        AppServices.Create().Spawn();
        Scenes.Load("Town");
        Await(() => ClickMap.Find("PLAY") != null);
    }

    /// The opponent gives up.
    async Task Win()
    {
        Await(() => Scenes.Current == "Game" && Game.instance!.IsReady());
        host.Run(1); // until the loading screen has gone
        Clock.Turn(600);
        using var opponent = new MatchClient(Server.World.Battles.Port);
        opponent.LogIn(Game.match!.TeamBUsers!.Single().Key!, Game.match.Key);
        opponent.Next(".room");
        opponent.Send("resign", new());
        Await(() => Game.instance!.gameOverScreen!.Owner.IsActive);
        Scene.Load(Scene.SCENE.MatchEnd);
        Await(() => Scenes.Current == "MatchEnd");
    }

    Quorvale.Server.Player Player => Server.World.Players.Find(State.profile.t!.Key)!;

    Profile Profile() => Server.World.Change(() => Player.Profile);

    bool IsQueued => Server.World.Change(() => Server.World.Queue.Holds(Player));

    /// The number that is seen beside an icon.
    int Shown(string icon)
    {
        var counters = World.Roots.SelectMany(root => root.FindAllBelow<Label>()).Where(label => label.Owner.Parent?.Name == icon && label.Owner.IsActive);
        return int.Parse(counters.First().Text.Replace(",", ""));
    }

    /// Sockets do not go by the game's clock.
    void Await(Func<bool> happened)
    {
        for (int i = 0; i < 3000 && !happened(); i++)
        {
            Thread.Sleep(1);
            host.Frame();
        }
        Assert.True(happened());
    }
}
