/*
 * Plays whole matches against a fake server on this machine: entering, playing, leaving, losing
 * the connection and being refused. A test lets the client connect, has the server send or
 * withhold commands, and then looks at the current scene, at what the server heard and at what the
 * player was told. Game time passes only while the host runs frames, so a wait of 45 seconds costs
 * little real time. Waiting for the network is done with tiny frames instead, which hardly move
 * the game's clocks. Several tests set the server's welcome before they connect, as it is sent as
 * soon as the login arrives.
 */
namespace Tests;

public class ConnectionTests : MatchTest
{
    [Fact]
    public void A_match_is_entered_when_it_is_ready_and_left_when_it_has_ended()
    {
        // The end of a match may lead to this scene, and the common setup registers only the town,
        // the connecting scene and the game.
        Scenes.Add("MatchEnd", () => []);
        ConnectToGameController.ConnectToGame(Match());
        Await(() => SFSManager.gameRoom != null);
        Assert.Equal("match", Server.Heard.First().Fields.Object("parameters").Text("matchKey"));
        Host.Run(3.5f);
        Assert.Equal("ConnectToGame", Scenes.Current); // players want to see whom they fight with
        Host.Run(0.8f);
        Assert.Equal("Game", Scenes.Current);
        Await(() => Server.Heard.Any(heard => heard.Command == "settings"));
        // Pings depend on timing, so they are left out before the order of the commands is
        // compared.
        Assert.Equal([".login", "ready", "settings"], Server.Heard.Where(heard => heard.Command != ".ping").Select(heard => heard.Command));
        var cover = Game.instance!.waitingForOpponent!;
        Assert.True(cover.IsActive);

        Say("start", new Fields().Put("side", 1));
        Assert.False(cover.IsActive);
        Assert.Equal((1, false), (Game.instance!.side, Game.IsSpectating()));

        Say("end", new Fields().Put("winner", 1));
        // After "end" a closed connection is no accident: the scene stays until the player leaves
        // it, whereas the same drop in a running match leads to the town.
        Server.Drop();
        Await(() => !SFSManager.instance!.IsConnected());
        Assert.Equal("Game", Scenes.Current); // the result stays on the screen
        Game.instance!.BackToTown();
        Host.Frame();
        Assert.Equal("Town", Scenes.Current);
    }

    [Fact]
    public void Logging_out_leads_to_the_town_without_a_message()
    {
        Enter();
        SFSManager.Logout();
        Await(() => Server.Heard.Any(heard => heard.Command == ".logout"));
        // The fake server answers only pings and logins by itself, so the reply to the logout has
        // to be sent here.
        Server.Say(".logout", new());
        Await(() => Scenes.Current == "Town");
    }

    [Fact]
    public void A_match_that_is_begun_from_within_another_leads_through_the_town()
    {
        Enter();
        ConnectToGameController.ConnectToGame(Match("next"));
        Host.Frame();
        Assert.Equal("Town", Scenes.Current);
        Assert.False(SFSManager.instance!.IsConnected());
    }

    [Theory]
    [InlineData("the server dies")]
    [InlineData("kicked")]
    [InlineData("silence")]
    [InlineData("a broken frame")]
    [InlineData("a flood")]
    public void A_lost_connection_leads_home_and_the_next_match_works(string accident)
    {
        Expect("LOST CONNECTION");
        Enter();
        Say("start", new Fields().Put("side", 0));
        // This case takes two steps: the server first says why, and then the last branch below
        // closes the connection as well.
        if (accident == "kicked")
            Server.Say(".end", new Fields().Put("message", "Somebody else is you"));
        if (accident == "a broken frame")
            Server.Say([1, 0, 0, 0x7F, 1, 2, 3]);
        else if (accident == "a flood")
            Flood();
        else if (accident == "silence")
            Host.Run(45.1f);
        else
            Server.Drop();
        Await(() => Scenes.Current == "Town");
        Assert.Contains(Said, text => text.Contains("The connection to the match was lost"));
        if (accident == "kicked")
            Assert.Contains(Said, text => text.Contains("Somebody else is you"));
        // Only the player who was sent away with a reason finds the match closed for now; after
        // the other accidents it may be entered again.
        Assert.Equal(accident == "kicked", ConnectToGameController.IsOutOfReach(Match()));

        // Entering waits until "settings" has been heard, and the one from the first match would
        // end that wait too early.
        Server.Heard.Clear();
        Enter("next");
        Say("start", new Fields().Put("side", 1));
        Assert.Equal((1, "next"), (Game.instance!.side, Game.match!.Key));
    }

    // Says more than the game may keep until its next frame, until it hangs up.
    void Flood()
    {
        byte[] frame = Frame.Write("unheard of", new Fields().Put("m", new string('a', 4000)));
        try
        {
            // No frame runs in here, so the game processes nothing meanwhile. The way out is the
            // exception that writing throws once the client has closed the connection.
            while (true)
                Server.Say(frame);
        }
        catch (IOException) { }
    }

    [Fact]
    public void A_player_who_is_not_let_in_goes_home_after_20_seconds_and_is_told_so_once()
    {
        Server.Welcome = [];
        ConnectToGameController.ConnectToGame(Match());
        Await(() => Server.Logins == 1);
        Host.Run(19);
        Assert.Equal("ConnectToGame", Scenes.Current);
        Host.Run(1.2f);
        Assert.Equal("Town", Scenes.Current);
        Assert.Null(SFSManager.sfs); // a late welcome would keep the player from the next match

        // The second call must not repeat the message, which is why exactly one is expected below.
        for (int i = 0; i < 2; i++)
            ConnectToGameController.DealWithPreviousMatchProblemStates();
        Assert.Single(Said, text => text.Contains("Was unable to start match"));
        Assert.True(ConnectToGameController.IsOutOfReach(Match()));
        Host.Run(30);
        Assert.False(ConnectToGameController.IsOutOfReach(Match()));
    }

    [Fact]
    public void Whoever_is_hung_up_on_tries_again_until_the_time_is_up()
    {
        Server.Welcome = [];
        ConnectToGameController.ConnectToGame(Match());
        Await(() => Server.Logins == 1);
        HangUp();
        Host.Run(1.1f);
        Await(() => Server.Logins == 2);
        // With the 1.1 seconds above this makes 19 since the start. A new attempt is due about a
        // second after the hang-up, at 20, which is also when the time is up; steps of 0.3 go from
        // 19.9 to 20.2 and pass both at once.
        Host.Run(17.9f);
        HangUp();
        while (Scenes.Current != "Town")
            Host.Frame(0.3f); // the last attempt falls due in the same frame as the end of them all
        Assert.Null(SFSManager.sfs);

        void HangUp()
        {
            Server.Drop();
            // Closing the socket reaches the client a little later, so the test goes on only when
            // the client knows of it.
            Await(() => !SFSManager.instance!.IsConnected());
        }
    }

    [Fact]
    public void A_full_match_sends_the_player_home_with_a_message()
    {
        Expect("Error joining room: full");
        Server.Welcome = [(".login", new Fields().Put("user", "me")), (".roomError", new Fields().Put("message", "full"))];
        ConnectToGameController.ConnectToGame(Match());
        // The town is still the current scene right after the call, so waiting for it alone would
        // succeed before anything has happened.
        Await(() => Scenes.Current == "ConnectToGame");
        Await(() => Scenes.Current == "Town");
        Assert.Contains(Said, text => text.Contains("Unable to join match"));
    }

    [Fact]
    public void A_pause_slows_the_game_down_to_a_halt_and_does_not_count_as_silence()
    {
        Enter();
        Say("start", new Fields().Put("side", 0));
        Server.Say("pause", new());
        Await(() => Time.Scale < 0.01f);
        // Longer than the 45.1 seconds of silence that end an unpaused match.
        Host.Run(60);
        Assert.Equal("Game", Scenes.Current);
        Server.Say("unpause", new());
        Await(() => Time.Scale > 0.99f);
    }
}
