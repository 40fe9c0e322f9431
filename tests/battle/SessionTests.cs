/*
 * Checks the server's battle sessions from outside, with clients that speak to it over real
 * sockets. Matches are set up through the web interface by BeginLevel or BeginTogether, then Enter
 * logs a client in and returns once it has been let into the room. From there a client must send
 * "ready" to be told the battle, and the tests wait for named commands in the order in which they
 * should come. The server works in parallel, so such a wait is also what makes sure that it has
 * got far enough before the next check.
 */
using System.Net;
using System.Net.Sockets;
using Quorvale.Api.Model;
using Quorvale.Server;

namespace Tests;

public class SessionTests : ServerTest
{
    int Port => Server.World.Battles.Port;

    [Fact]
    public async Task A_player_enters_and_is_told_the_battle_in_order()
    {
        var (user, match) = await BeginLevel();
        using var client = Enter(user, match);
        client.Send("ready", new());
        client.Send("settings", new Fields().Put("isOnlyUnitsOnScreenMode", true).Put("isAggregatingCommands", false));
        var (first, start) = client.Next();
        Assert.Equal(("start", 0), (first, start.Int("side")));
        var (x, y) = (start.Float("cameraStartX"), start.Float("cameraStartY"));
        client.Send("c", new Fields().Put("x", x).Put("y", y).Put("w", 14f).Put("h", 8f));

        var created = new List<string>();
        var known = new HashSet<int>();
        // Reads until five units other than buildings have been created. Only a "u" with a prefab
        // creates a unit, and an "s" for a known unit must follow directly. Other commands about a
        // unit may come only after its creation, as a client couldn't place them before.
        while (created.Count(kind => kind is not ("tower" or "nexus" or "barracks")) < 5)
        {
            var (command, fields) = client.Next();
            if (command == "u" && fields.Has("prefab"))
            {
                // Add returns false for an id that is already there, so a unit created twice fails
                // the test.
                Assert.True(known.Add(fields.Int("id")));
                created.Add(fields.Text("class")!);
                (command, fields) = client.Next();
                Assert.Equal(("s", true), (command, known.Contains(fields.Int("id"))));
            }
            else if (command is "u" or "s" or "w" or "i" or "effects")
                Assert.Contains(fields.Int("id"), known);
        }
        Assert.Equal((12, 2), (created.Count(kind => kind == "tower"), created.Count(kind => kind == "nexus")));
    }

    [Fact]
    public async Task Whoever_sends_rubbish_ends_only_the_own_session()
    {
        var (user, match) = await BeginLevel();
        using var player = Enter(user, match);
        player.Send("ready", new());

        byte[] endless = [255, 255, 255, 127, 1, (byte)'u'];
        byte[] torn = Frame.Write("u", new Fields().Put("c", "Top"))[..^3];
        // The first byte is lowered by as many bytes as were cut off, so that the frame's size
        // fits its torn content.
        torn[0] -= 3;
        // Both frames are well formed but carry a wrong type: a whole number where other tests
        // send a fraction, and a text in place of a numeric id.
        byte[] whole = Frame.Write("c", new Fields().Put("x", 1)),
            text = Frame.Write("o", new Fields().Put("id", "all"));
        foreach (byte[] rubbish in (byte[][])[endless, torn, whole, text])
        {
            using var hostile = Enter("somebody", match);
            hostile.Send(rubbish);
            Assert.True(hostile.IsClosed());
            Expect("The session of somebody ends");
        }
        using (var flood = Enter("somebody", match))
        {
            byte[] order = Frame.Write("u", new Fields().Put("c", "Top"));
            // Sends 3000 valid orders in one go, so that it is their number and not their content
            // that ends the session.
            flood.Send([.. Enumerable.Repeat(order, 3000).SelectMany(bytes => bytes)]);
            Assert.True(flood.IsClosed());
            Expect("too many commands");
        }
        // The time still rises for the first player, so neither the battle nor that session has
        // suffered.
        float time = player.Next("t").Float("t");
        Assert.True(player.Next("t").Float("t") > time);
    }

    /// <summary>
    /// A missing, empty or altered key is refused by the room, while a computer's player is refused
    /// at the login even with the right key. A second login of the same player is let in and closes
    /// the first session.
    /// </summary>
    [Fact]
    public async Task The_key_of_the_match_lets_in_everybody_but_the_computers_players()
    {
        var (user, match) = await BeginLevel();
        string computer = match.TeamBUsers!.Single().Key!;
        foreach (
            var (name, key, refusal) in new[]
            {
                (user, null, ".roomError"),
                (user, "", ".roomError"),
                (user, match.Key + "0", ".roomError"),
                (computer, match.Key, ".loginError"),
            }
        )
        {
            using var stranger = new MatchClient(Port);
            stranger.LogIn(name, key);
            Assert.NotEqual("", stranger.Next(refusal).Text("message"));
            Assert.True(stranger.IsClosed());
        }
        using var first = Enter(user, match);
        using var second = Enter(user, match);
        Assert.True(first.IsClosed());
        Expect("The same player has come in once more");
        second.Send("ready", new());
        Assert.Equal(0, second.Next("start").Int("side"));
    }

    [Fact]
    public async Task Whoever_resigns_hears_of_the_end_and_is_paid_already()
    {
        var (user, match) = await BeginLevel();
        using var client = Enter(user, match);
        client.Send("ready", new());
        client.Next("t");
        client.Send("resign", new());
        Assert.Equal(1, client.Next("end").Int("winner"));
        // The match must be gone from the server as soon as the client hears of the end, without
        // any further wait.
        Assert.Null(Server.World.Matches.Find(match.Key!));
    }

    [Fact]
    public async Task Whoever_is_still_loading_at_the_end_sees_it_too()
    {
        var (user, match) = await BeginLevel();
        using var client = Enter(user, match);
        client.Send("resign", new()); // the battle ends before anybody is ready
        // The end is worked out on the server's side, so this waits until the match has been
        // removed before the clock is turned and the client reports ready.
        Waiting.Await(() => Server.World.Matches.Find(match.Key!) == null, () => Thread.Sleep(1));
        Clock.Turn(5);
        client.Send("ready", new());
        var start = client.Next("start");
        Assert.Equal(1, client.Next("end").Int("winner"));
        // Units must still be shown to somebody who looks at the battle after its end.
        client.Send("c", start.Put("x", start.Float("cameraStartX")).Put("y", start.Float("cameraStartY")).Put("w", 14f).Put("h", 8f));
        client.Next("u");
        // The clock has moved on by 5, so a start time set only when the client became ready would
        // differ here.
        Assert.Equal(match.DateStarted, Server.World.Players.History.Single().Match.DateStarted); // and so not after its end
    }

    /// <summary>
    /// Builds the room and the session by hand, because the client has to arrive in a narrow gap:
    /// the battle is over but the room hasn't opened. The answer to the ping shows that the session
    /// is already running; only then is the room opened. The client must still get the start and
    /// the end.
    /// </summary>
    [Fact]
    public async Task Whoever_comes_back_at_the_very_end_sees_it_too()
    {
        var (user, match) = await BeginLevel();
        var battle = Battlefields.Begin();
        battle.End(winner: 1);
        var room = Server.World.Change(() => new MatchRoom(Server.World, match, battle, whenOver: () => { }));
        // Port 0 lets the system choose a free one, which the client then reads from the listener.
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        using var client = new MatchClient(((IPEndPoint)listener.LocalEndpoint).Port);
        client.LogIn(user, match.Key);
        _ = new Session(await listener.AcceptTcpClientAsync()).Run(_ => room);
        client.Send(".ping", new Fields().Put("id", 1));
        client.Next(".pong"); // now it waits for the room's next step
        room.Open();
        client.Next(".room");
        client.Send("ready", new());
        Assert.Equal(1, client.Next("end").Int("winner"));
        room.Close();
        room.Join(); // before its server stops
    }

    [Fact]
    public async Task Whoever_has_resigned_leaves_the_legend_to_the_others_and_can_only_watch()
    {
        Allow("The same player has come in once more"); // the server may not have noticed yet that the first one has gone
        var (ada, bo) = (await SignUp(), await SignUp());
        var match = await BeginTogether(ada, bo);
        var (keyOfAda, keyOfBo) = (match.TeamAUsers![0].Key!, match.TeamAUsers[1].Key!);

        using var other = Enter(keyOfAda, match);
        other.Send("ready", new());
        using var player = Enter(keyOfBo, match);
        player.Send("ready", new());
        Assert.Equal(0, player.Next("start").Int("side"));
        var look = new Fields().Put("w", 14f).Put("h", 8f);
        player.Send("c", look);
        Fields legend;
        // Skips other units until a legend comes whose "o" is true, as that is the one the orders
        // below are about.
        do legend = player.Next("u");
        while (!legend.Has("key") || !legend.Bool("o"));
        var steer = new Fields().Put("c", "Control").Put("id", legend.Int("id"));
        player.Send("u", steer);
        player.Next("controlStart");
        player.Send("resign", new());
        player.Next("end");
        // This order must have no effect after resigning. If it had, the friend couldn't take the
        // legend in hand right afterwards.
        player.Send("u", steer);
        player.Send("c", look);
        player.Next("u"); // by now the server has heard all of that
        other.Send("u", steer);
        other.Next("controlStart");
        player.Dispose();
        using var spectator = Enter(keyOfBo, match);
        spectator.Send("ready", new());
        // Side -1 means that the returning player only watches. The friend's match goes on, as the
        // last check shows.
        Assert.Equal(-1, spectator.Next("start").Int("side"));
        Assert.Equal(match.Key, (await ada.Get<Match>("/match/current")).Key);
    }

    [Fact]
    public async Task Friends_hear_of_whoever_gives_a_match_up_for_another()
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        var match = await BeginTogether(ada, bo);
        using var player = Enter(match.TeamAUsers![0].Key!, match);
        player.Send("ready", new());
        using (var friend = Enter(match.TeamAUsers[1].Key!, match))
        {
            friend.Send("ready", new());
            player.Next("start");
        }
        // This first message must be taken out of the way, or the next wait would find it instead
        // of the news about resigning.
        player.Next("lm"); // the friend has lost the connection
        await bo.Post<Match>("/match/level/level1");
        Assert.Equal("{0} has resigned.", player.Next("lm").Text("message"));
    }

    [Fact]
    public async Task Whoever_plays_on_hears_of_the_end_when_the_last_foe_begins_another_match()
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        await ada.Post<SuccessResponse>("/matchmaking/join/solo");
        await bo.Post<SuccessResponse>("/matchmaking/join/solo");
        await Pass(11, ada, bo);
        var match = await ada.Get<Match>("/match/current");
        string keyOfAda = (await ada.Get<Profile>("/user")).Key!;
        using var player = Enter(keyOfAda, match);
        player.Send("ready", new());
        await bo.Post<Match>("/match/level/level1");
        // The queue may put either player on either side, so the expected winner is found by
        // looking for Ada in the first team.
        Assert.Equal(match.TeamAUsers!.Exists(user => user.Key == keyOfAda) ? 0 : 1, player.Next("end").Int("winner"));
    }

    [Fact]
    public async Task Players_hear_who_drops_out_and_comes_back_and_a_match_that_all_have_left_ends()
    {
        var (ada, bo) = (await SignUp(), await SignUp());
        await ada.Post<Party>("/party/createlobby");
        string lobby = (await ada.Get<Party>("/party")).Key!;
        await bo.Post<StatusResponse>("/party/lobby/join/" + lobby);
        await ada.Post<StatusResponse>("/party/lobby/ready");
        await bo.Post<StatusResponse>("/party/lobby/ready");
        await ada.Post<StatusResponse>("/party/lobby/start");
        var match = await ada.Get<Match>("/match/current");
        var (keyOfAda, profileOfBo) = (match.TeamAUsers!.Single().Key!, match.TeamBUsers!.Single());

        using var first = Enter(keyOfAda, match);
        using (var second = Enter(profileOfBo.Key!, match))
        {
            first.Send("ready", new());
            second.Send("ready", new());
            first.Next("start");
        }
        Assert.Equal($"{profileOfBo.Username} has lost the connection.", News(first));
        // Being away for this long doesn't end the match, as one player is still there and the
        // other can come back.
        await Pass(60, ada, bo);
        using (var again = Enter(profileOfBo.Key!, match))
            Assert.Equal($"{profileOfBo.Username} is back.", News(first));
        // Takes the news that the second player has left again, so that from here on only the
        // first one is still playing.
        News(first);

        using var spectator = Enter("somebody", match);
        spectator.Send("ready", new());
        spectator.Next("start");
        first.Dispose();
        Assert.Equal($"{match.TeamAUsers![0].Username} has lost the connection.", News(spectator));
        // With both players gone the match still exists after 80 but not after 11 more. The
        // spectator doesn't keep it alive. Side 0 wins, since its player was the last to leave.
        await Pass(80, ada, bo);
        Assert.NotNull((await ada.Get<Party>("/party")).MatchKey);
        await Pass(11, ada, bo);
        Assert.Equal(0, spectator.Next("end").Int("winner"));
        Assert.True((await ada.Post<MatchRedeemRewardData>($"/match/{match.Key}/redeemreward")).DidWin);
        Assert.Null((await ada.Get<Party>("/party")).MatchKey);

        // The message has a placeholder for the player's name, which comes separately in "u".
        static string News(MatchClient client)
        {
            var news = client.Next("lm");
            return string.Format(news.Text("message")!, news.Text("u"));
        }
    }

    /// <summary>
    /// Waits for ".room", so the client has been let in before a test goes on. The caller has to
    /// dispose of the client, and some tests do that early to lose the connection on purpose.
    /// </summary>
    MatchClient Enter(string user, Match match)
    {
        var client = new MatchClient(Port);
        client.LogIn(user, match.Key);
        client.Next(".room");
        return client;
    }

    // Both on one side.
    static async Task<Match> BeginTogether(TestPlayer ada, TestPlayer bo)
    {
        // The order of these calls counts: the second player has to be in the lobby before being
        // moved to team 0, and both have to be ready before the start.
        string? lobby = (await ada.Post<Party>("/party/createlobby")).Key;
        await bo.Post<StatusResponse>("/party/lobby/join/" + lobby);
        await ada.Post<StatusResponse>($"/party/lobby/team/{(await bo.Get<Profile>("/user")).Key}/0");
        await ada.Post<StatusResponse>("/party/lobby/ready");
        await bo.Post<StatusResponse>("/party/lobby/ready");
        await ada.Post<StatusResponse>("/party/lobby/start");
        return await bo.Get<Match>("/match/current");
    }

    /// <summary>
    /// Returns the key from the player's profile, as clients log in with that and not with the
    /// name.
    /// </summary>
    async Task<(string User, Match Match)> BeginLevel()
    {
        var player = await SignUp();
        var match = await player.Post<Match>("/match/level/practiceNormal/normal");
        return ((await player.Get<Profile>("/user")).Key!, match);
    }
}
