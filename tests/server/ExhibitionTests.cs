using Quorvale.Api.Model;

namespace Tests;

// The matches that simulated players play for spectators.
public class ExhibitionTests : ServerTest
{
    [Fact]
    public async Task There_is_a_ranked_match_a_lobbys_match_and_a_tutorial_to_watch()
    {
        var player = await SignUp();
        var watched = (await player.Get<MatchesResponse>("/match/spectate")).Matches!;
        var lobby = (await player.Get<LobbiesList>("/party/lobbies")).Lobbies!.Find(lobby => lobby.MatchKey != null)!;
        Assert.Equal([false, true], watched.Select(match => match.IsRanked).Order());
        Assert.Contains(watched, match => match.Key == lobby.MatchKey);
        var tutorial = (await player.Get<MatchesResponse>("/match/recent/tutorial/juststarted")).Matches!.Single();
        watched.Add(tutorial);

        foreach (var match in watched)
        {
            using var spectator = new MatchClient(Server.World.Battles.Port);
            spectator.LogIn("player-of-elsewhere", match.Key);
            spectator.Next(".room");
            spectator.Send("ready", new());
            Assert.Equal(-1, spectator.Next("start").Int("side"));
            spectator.Send("c", new Fields().Put("x", 0f).Put("y", 0f).Put("w", 14f).Put("h", 8f));
            // the camera follows a legend of the first player
            var legends = new HashSet<int>();
            Fields? focus = null;
            while (focus == null || !legends.Contains(focus.Int("s")))
            {
                var (command, fields) = spectator.Next();
                if (command == "u" && fields.Has("prefab"))
                    legends.Add(fields.Int("id"));
                else if (command == "cf" && fields.Text("k") == match.TeamAUsers![0].Key)
                    focus = fields;
            }
        }
    }

    [Fact]
    public async Task A_match_that_nobody_watches_ends_and_the_next_begins()
    {
        var player = await SignUp();
        var first = (await player.Get<MatchesResponse>("/match/spectate")).Matches!;
        Clock.Turn(11 * 60);
        Assert.Empty((await player.Get<MatchesResponse>("/match/recent/tutorial/juststarted")).Matches!);
        Clock.Turn(30);
        var second = (await player.Get<MatchesResponse>("/match/spectate")).Matches!;
        Assert.Equal(2, second.Count);
        foreach (var match in first)
        {
            // whoever comes too late learns that it is over, and finds it in the players' past
            Assert.NotNull((await player.Get<Match>("/match/" + match.Key)).DateFinished);
            var past = await player.Get<MatchesResponse>("/match/history/" + match.TeamAUsers![0].Key);
            Assert.Equal(match.Key, past.Matches![0].Key);
        }
    }
}
