/*
 * Feeds match records to the state through a local server and checks when the client asks to enter
 * a match. Hear sets the server's answer, forces an update and lets one frame pass; Entered then
 * reads the keys of the entry requests from the server's log. The scene and Game.match decide
 * whether a match is entered, so each test sets them first.
 */
using Quorvale;
using Quorvale.Desktop;

namespace Tests;

public sealed class FoundMatchTests : RestTest
{
    public FoundMatchTests()
    {
        LoadedPlayer.FillState();
        foreach (string scene in new[] { "Town", "Game", "MatchEnd" })
            Scenes.Add(scene, () => []);
        Scenes.Add("ConnectToGame", ConnectToGameScene.Create);
    }

    void Hear(string match)
    {
        // With three dollar signs only three braces in a row insert a value, so the JSON braces
        // stand as they are.
        server.Answer = (200, $$$"""{"matchMakingStatus": {"isInQueue": false}, "party": {}, "currentMatch": {{{match}}}}""");
        State.stateBundler.Update(true);
        server.Host.Frame();
    }

    /// <summary>
    /// "POST /match/new/..." split at the slashes gives "POST ", "match", "new", so index 2 is the
    /// key.
    /// </summary>
    string[] Entered => [.. server.Asked.Where(request => request.StartsWith("POST /match/")).Select(request => request.Split('/')[2])];

    [Theory]
    [InlineData("Town", "")]
    [InlineData("Game", "watched")]
    public void A_found_match_is_entered_once(string scene, string match)
    {
        Game.match = match == "" ? null : new() { Key = match };
        Scenes.Load(scene);
        server.Host.Frame();
        // A match with an empty server address is heard of but not entered yet.
        Hear("""{"key": "new", "gameServerIP": ""}""");
        Assert.Empty(Entered);

        // The same record arrives three times, and the later two must not send another request.
        for (int i = 0; i < 3; i++)
            Hear("""{"key": "new", "gameServerIP": "127.0.0.1"}""");
        Assert.Equal(["new"], Entered);
        Assert.Equal(("new", "ConnectToGame"), (Game.match?.Key, Scenes.Current));
    }

    [Fact]
    public void A_match_that_lets_nobody_in_is_tried_once()
    {
        Scenes.Load("Town");
        server.Host.Frame();
        const string far = """{"key": "far", "gameServerIP": "127.0.0.1", "gameServerPort": 1}"""; // where nobody answers
        Hear(far);
        Assert.Equal("ConnectToGame", Scenes.Current);
        // The attempt has been given up by 20.2 seconds, and the player is back in the town.
        server.Host.Run(20.2f);
        Assert.Equal("Town", Scenes.Current);
        for (int i = 0; i < 3; i++)
            Hear(far);
        Assert.Equal((1, "Town"), (Entered.Length, Scenes.Current));

        // Another match on screen would normally be left for a found one, so here it is the
        // earlier failure with "far" that holds the player back.
        Game.match = new() { Key = "watched" };
        Scenes.Load("Game");
        server.Host.Frame();
        Hear(far);
        Assert.Equal((1, "Game"), (Entered.Length, Scenes.Current));
    }

    [Theory]
    [InlineData("Game", "new")]
    [InlineData("MatchEnd", "last")]
    public void A_match_is_not_entered_from_itself_or_on_the_way_back(string scene, string match)
    {
        Game.match = new() { Key = match };
        Scenes.Load(scene);
        server.Host.Frame();
        Hear("""{"key": "new", "gameServerIP": "127.0.0.1"}""");
        Assert.Empty(Entered);
        Assert.Equal("new", State.currentMatch.t?.Key);

        // A JSON null takes the record away again, so the match does not linger in the state.
        Hear("null");
        Assert.Null(State.currentMatch.t);
    }
}
