using Quorvale.Api.Model;

namespace Tests;

public class SessionTests : ServerTest
{
    int Port => Server.World.Battles.Port;

    [Fact]
    public async Task A_player_enters_and_is_told_the_battle_in_order()
    {
        var (user, match) = await BeginLevel();
        using var client = new MatchClient(Port);
        client.LogIn(user, match.Key);
        Assert.Equal(user, client.Next(".login").Text("user"));
        Assert.Equal(1, client.Next(".room").Int("player"));

        client.Send("ready", new());
        client.Send("settings", new Fields().Put("isOnlyUnitsOnScreenMode", true).Put("isAggregatingCommands", false));
        var (first, start) = client.Next();
        Assert.Equal(("start", 0), (first, start.Int("side")));
        client.Send("c", new Fields().Put("x", start.Float("cameraStartX")).Put("y", start.Float("cameraStartY")).Put("w", 14f).Put("h", 8f));

        var (created, known) = (new List<string>(), new HashSet<int>());
        while (created.Count(kind => kind is not ("tower" or "nexus")) < 5)
        {
            var (command, fields) = client.Next();
            if (command == "u" && fields.Has("prefab"))
            {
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

    async Task<(string User, Match Match)> BeginLevel()
    {
        var player = await SignUp();
        var match = await player.Post<Match>("/match/level/practiceNormal/normal");
        return ((await player.Get<Profile>("/user")).Key!, match);
    }
}
