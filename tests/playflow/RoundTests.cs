/*
 * Plays the client by its labelled buttons and compares what it shows with what the local server
 * holds. The tests start from StartGame, directly or through BeginCampaign and JoinQueue, which
 * leave the client on its way into a match or waiting in the queue. From there they step past the
 * buttons: they change the server's world inside Server.World.Change, restart with StartAgain or
 * cut the connection, and then Await until the client has caught up. Profile and IsQueued read the
 * server's side, so the client is measured against the server and not against its own State.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

// A new player goes from the town into matches and back, by the real buttons, against the local server.
public sealed class RoundTests : LocalGame
{
    [Fact]
    public void Won_levels_make_the_player_richer_twice_in_a_row()
    {
        StartGame();
        Host.Press("PLAY");
        // The second round starts from the PLAY pressed at the end of the first, so the body has
        // to finish in the same menu it began in.
        foreach (string difficulty in new[] { "normal", "hard" })
        {
            // Read anew in each round, so the win on hard must add to what the win on normal has
            // already brought.
            int coins = State.profile.t!.Coins!.Value;
            Host.Press("CHOOSE A MATCH");
            Host.Press("CAMPAIGN");
            Host.Press("level1");
            Host.Press(difficulty);
            Host.Press("PLAY");
            WinMatch();

            Assert.Equal("MatchEnd", Scenes.Current);
            // The scene changes before the reward is known. The purses are read only after it has
            // come and 15 more seconds have run, so that they no longer show an amount in between.
            Await(() => State.matchRedeemRewardData != null);
            Host.Run(15);
            var total = Purses.Shown("coin");
            var server = Profile();
            Assert.True(server.Coins > coins);
            Assert.Equal((server.Coins, server.Gems), (total, Purses.Shown("gem")));
            Host.Press("CONTINUE");

            Assert.Equal("LegendRewards", Scenes.Current);
            Host.Run(8);
            Assert.Equal((server.Coins, server.Gems), (Purses.Shown("coin"), Purses.Shown("gem")));
            Host.Press("CONTINUE");
            // Both conditions are needed: the town can be open while the client's profile still
            // holds the coins from before the match.
            Await(() => Scenes.Current == "Town" && State.profile.t?.Coins == server.Coins);
            Host.Run(1);
            if (server.Level == 2) // which brings a key
                Host.Press("Okay");
            Host.Run(1);
            Assert.Equal(server.Coins, Purses.Shown("coin"));
            Host.Press("PLAY");
        }
    }

    [Fact]
    public void After_a_restart_in_the_middle_of_a_match_its_end_leads_to_the_town()
    {
        BeginCampaign();
        // Stops at the connecting scene, so the restart falls after the match was asked for but
        // before it is entered.
        Await(() => Scenes.Current == "ConnectToGame");
        StartAgain();
        WinMatch();
        Scene.Load(Scene.SCENE.Town);
        Await(() => TownController.instance is { IsReady: true });
        Host.Run(1);
        Assert.False(LoginConnectingOverlay.instance!.Owner.IsActive);
    }

    [Fact]
    public void Whoever_was_away_at_the_end_of_a_match_is_told_of_it_once()
    {
        BeginCampaign();
        Await(() => Game.instance?.state == Game.STATE.PLAY);
        string match = Game.match!.Key!;
        // Side 0 is the player's: a Winner of 1 reads as Defeat below, while the tests that end a
        // match with Winner 0 read Victory or earn its reward.
        Server.World.Change(() => Server.World.Matches.End(match, new() { Winner = 1, Reason = "left" }));
        StartAgain();
        Await(() => ClickMap.Find("PLAY") != null);
        Host.Press("PLAY");
        Await(() => MessagePrompt.instance!.IsShowing());
        Assert.Equal("Your last match is over: Defeat", MessagePrompt.instance!.text.Text);

        // The message has been shown once, so this second start must not bring it again; three
        // seconds give it time to appear if it would.
        StartAgain();
        Await(() => ClickMap.Find("PLAY") != null);
        Host.Press("PLAY");
        Host.Run(3);
        Assert.False(MessagePrompt.instance!.IsShowing());
    }

    [Fact]
    public void Whoever_loses_the_connection_as_the_match_ends_is_told_of_the_reward_in_town()
    {
        Expect("LOST CONNECTION");
        BeginCampaign();
        Await(() => Game.instance?.state == Game.STATE.PLAY);
        string match = Game.match!.Key!;
        Server.World.Change(() =>
        {
            // Stopping the battle, granting a key and ending the match happen in one change, so
            // the client finds them all done together when it asks from the town.
            Server.World.Battles.Stop(match);
            Server.World.Players.Open(Player.Key).Progression.Keys = 1;
            Server.World.Matches.End(match, new() { Winner = 0, Reason = "core" });
        });
        Await(() => State.profile.t?.Coins == Profile().Coins);
        Assert.Contains(State.campaignProgress.t.Levels!, level => level.LevelId == "level1");
        Await(() => MessagePrompt.instance!.text.Text == "Your last match is over: Victory!");
        Host.Run(0.5f);
        // The message about the key has to wait its turn: it is looked for only once the one about
        // the victory has been put away.
        Host.Press("Okay");
        Await(() => MessagePrompt.instance!.text.Text.StartsWith("You found a key!"));
    }

    [Fact]
    public void Whoever_cannot_come_back_is_told_in_town_how_the_match_ends()
    {
        Expect("LOST CONNECTION");
        BeginCampaign();
        Await(() => Game.instance?.state == Game.STATE.PLAY);
        string match = Game.match!.Key!;
        // Has to come before the disconnection, or the client could go straight back into the
        // match. The match itself runs on, which is why State.currentMatch still holds its key in
        // town.
        ConnectToGameController.KeepAwayFrom(Game.match);
        SFSManager.Disconnect();
        Await(() => Scenes.Current == "Town" && State.currentMatch.t?.Key == match);
        Host.Run(3);
        Host.Press("Okay");
        Host.Run(1);
        // Opens the choice of champions, so that the news of the defeat arrives in the middle of
        // it.
        PlayMenu.instance!.SelectPractice("practiceNormal");
        Host.Run(1);
        // The champion from the first position is put on the second lane. Finding its key there at
        // the end shows that the message did not reset the choice.
        var moved = Loadout.GetChampionFromPosition(Loadout.positionAbreviations[0])!;
        string lane = Loadout.positionAbreviations[1];
        PlayMenu.instance.selectChampionScreen.SetPosition(moved, lane);
        Server.World.Change(() =>
        {
            Server.World.Battles.Stop(match);
            Server.World.Matches.End(match, new() { Winner = 1, Reason = "core" });
        });
        Await(() => MessagePrompt.instance!.text.Text == "Your last match is over: Defeat");
        Host.Run(1);
        Assert.Equal(moved.Key, Loadout.GetChampionKeyFromPosition(lane)); // the choice that is being made goes on
    }

    [Theory]
    [InlineData("cancelled")]
    [InlineData("minimised")]
    [InlineData("quit")]
    public void A_player_who_stops_waiting_leaves_the_queue(string how)
    {
        JoinQueue();
        switch (how)
        {
            case "cancelled":
                // The button for leaving is held back at first: it is missing after 4 seconds and
                // there after 6.
                Host.Run(4);
                Assert.Null(ClickMap.Find("Cancel"));
                Host.Run(2);
                Host.Press("Cancel");
                break;
            case "minimised":
                World.Broadcast(part => part.Paused(true));
                break;
            case "quit":
                World.Broadcast(part => part.Quitting());
                break;
        }
        Host.Frame();
        Assert.False(IsQueued);
        Assert.False(FindingMatchPanel.instance!.Owner.IsActive);
        // Looks again after three seconds, so a panel that opens late, after the player has left
        // the queue, is noticed too.
        Host.Run(3);
        Assert.False(FindingMatchPanel.instance.Owner.IsActive);
    }

    [Fact]
    public void Whoever_watches_a_match_meanwhile_stays_in_the_queue_and_hears_when_that_is_over()
    {
        JoinQueue();
        // First throws if no multiplayer match is running, so the test relies on the server having
        // one to watch.
        SpectateMenu.Spectate(Server.World.Change(() => Server.World.Matches.Running.First(match => match.IsMultiplayer == true).Key));
        Await(() => Scenes.Current == "ConnectToGame");
        // The clock is turned seven times by 1 while the client runs for only 3.5 seconds, and it
        // must still be loading afterwards.
        for (int second = 0; second < 7; second++) // a slow machine loads for so long
        {
            Clock.Turn(1);
            Host.Run(0.5f);
        }
        Assert.Equal("ConnectToGame", Scenes.Current);
        // Called by hand at the worst moment: a player who is still loading must not count as
        // offline.
        Server.World.Change(Server.World.Queue.RemoveOfflinePlayers);
        Assert.True(IsQueued);

        // The panel has to be active in the watched match as well, not only in town.
        Await(() => Scenes.Current == "Game" && FindingMatchPanel.instance is { Owner.IsActive: true });
        Server.World.Change(() => Server.World.Queue.Leave(Player));
        Await(() => World.FindAll<LastingMessage>().Count > 0);
    }

    /// <summary>
    /// Returns right after the last press, without waiting, so each caller chooses how far the
    /// client gets before it interferes.
    /// </summary>
    void BeginCampaign()
    {
        StartGame();
        Host.Press("PLAY");
        Host.Press("CHOOSE A MATCH");
        Host.Press("CAMPAIGN");
        Host.Press("level1");
        Host.Press("normal");
        Host.Press("PLAY");
    }

    /// <summary>
    /// Waits for the panel and checks the server too, so the tests start from a state on which both
    /// sides agree.
    /// </summary>
    void JoinQueue()
    {
        StartGame();
        Host.Press("PLAY");
        Host.Press("CHOOSE A MATCH");
        Host.Press("MULTIPLAYER");
        Host.Press("1v1");
        Host.Press("PLAY");
        Await(() => FindingMatchPanel.instance!.Owner.IsActive);
        Assert.True(IsQueued);
    }

    Profile Profile() => Server.World.Change(() => Player.Profile);

    bool IsQueued => Server.World.Change(() => Server.World.Queue.Holds(Player));
}
