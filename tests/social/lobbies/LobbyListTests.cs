/*
 * Opens the list of lobbies on answers written in the test and checks its rows, the joining and
 * the change to an open lobby. Open sets the answer first, because showing the menu asks for the
 * list, and returns once a row is there. Later requests get whatever server.Answer holds at that
 * time, so a test changes it before the next step.
 */
using Quorvale;

namespace Tests;

// The lobby list, filled by a scripted server.
public sealed class LobbyListTests : RestTest
{
    /// <summary>
    /// Only the inside of a JSON object: the tests add the braces, and one of them adds matches to
    /// it.
    /// </summary>
    const string Lobbies = """
        "lobbies": [
            {"key": "new", "dateCreated": "2026-02-02", "leader": {"username": "Zoe"}, "users": [{}, {}, {}]},
            {"key": "old", "dateCreated": "2026-01-01", "leader": {"username": "Ada"}, "users": [{}], "matchKey": "m"}]
        """;

    [Fact]
    public void Lobbies_can_be_joined_until_they_have_begun()
    {
        Open($"{{{Lobbies}}}");
        // The older lobby comes first, although the answer has it last. Ada's has a match and can
        // only be watched; Zoe's has three of ten places taken.
        Assert.Equal(["Ada's Lobby: SPECTATE", "Zoe's Lobby: JOIN (3/10)"], Rows);
        // Without developer access, the game does not even ask for the matches.
        Assert.DoesNotContain(server.Asked, line => line.StartsWith("GET /match "));
        server.Answer = (200, """{"success": false, "message": "This lobby is full"}""");
        server.Host.Press("JOIN (3/10)");
        server.Host.Run(0.3f);
        Assert.Equal("This lobby is full", MessagePrompt.instance!.text.Text);
    }

    [Fact]
    public void Developers_also_see_the_running_matches()
    {
        QuorvaleSettings.SetIsDevModeAccess(true);
        // 75 minutes and 30 seconds ago, expected below as "75:30", so the minutes run on past the
        // hour.
        string start = (Time.Utc - new TimeSpan(0, 75, 30)).ToString("o");
        Open(
            $$"""
            {{{Lobbies}}, "matches": [
                {"dateCreated": "3", "teamAUsers": [{"username": "A"}], "teamBUsers": [{"username": "B"}], "dateStarted": "{{start}}"},
                {"dateCreated": "2", "teamAUsers": [{"username": "A"}], "teamBUsers": []},
                {"dateCreated": "1", "teamAUsers": [{"username": "A"}], "level": {"versionedLevelId": "goblinTutorial1"} }]}
            """
        );
        // The two lobbies are skipped. The matches follow from the oldest, with "?" for an empty
        // team and "-" for one that has not started.
        Assert.Equal(["A Tutorial 1: SPECTATE", "A vs ? - : SPECTATE", "A vs B - 75:30: SPECTATE"], Rows.Skip(2));
    }

    [Fact]
    public void The_lobby_opens_once_while_the_list_closes()
    {
        Open($"{{{Lobbies}}}");
        server.Answer = (200, """{"key": "mine"}""");
        State.currentParty.Set(new() { Key = "mine" });
        server.Host.Frame();
        // Remembered after the first frame, so that a second opening while the list closes would
        // show as a later time.
        float opened = LobbyMenu.instance!.timeActivated;
        server.Host.Run(0.3f);
        Assert.Equal((false, true), (LobbiesMenu.instance!.Owner.IsActive, LobbyMenu.instance.Owner.IsActive));
        Assert.Equal(opened, LobbyMenu.instance.timeActivated);
    }

    static IEnumerable<string> Rows => LobbiesMenu.instance!.cards.Shown.Select(card => $"{card.title.Text}: {card.numberOfUsers.Text}");

    void Open(string answer)
    {
        server.Answer = (200, answer);
        var screen = new SceneObject("Town") { new Canvas(), LobbiesScreen.Create(), LobbyScreen.Create(), MessagePromptScreen.Create() };
        screen.Spawn();
        foreach (var menu in screen.FindAllBelow<Menu>(withInactive: true))
            menu.Init();
        LobbiesMenu.instance!.ShowMenu();
        // The answer must hold at least one lobby or match, or this wait would not be met.
        Waiting.Await(() => LobbiesMenu.instance.cards.Shown.Any(), () => server.Host.Frame());
        server.Host.Run(0.3f);
    }
}
