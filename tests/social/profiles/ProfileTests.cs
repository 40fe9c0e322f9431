/*
 * Checks the profile menu against a scripted server: which buttons it offers, what a friendship
 * request leads to, and whose match history it shows. The constructor signs in as "me", spawns the
 * screens and initialises their menus. Open shows a player and runs half a second for the answers.
 * As each request gets what server.Answer holds at that time, the tests set it just before the
 * step it is meant for.
 */
using Quorvale;

namespace Tests;

public sealed class ProfileTests : RestTest
{
    const string History =
        """{"matches": [{"teamAUsers": [{"username": "Anna"}], "teamBUsers": [{}], "dateFinished": "2026-01-01", "winningLoadout": "a"}]}""";

    public ProfileTests()
    {
        State.profile.Set(new() { Key = "me", Username = "Me" });
        var screen = new SceneObject("Town")
        {
            new Canvas(),
            ProfileScreen.Create(),
            AreYouSureScreen.Create(),
            MessagePromptScreen.Create(),
        };
        screen.Spawn();
        // Inactive menus are included, since a hidden menu would otherwise stay without its Init.
        foreach (var menu in screen.FindAllBelow<Menu>(withInactive: true))
            menu.Init();
    }

    /// <summary>
    /// As a value, Menu means this property; as a type argument, as in FindAllBelow&lt;Menu&gt;, it
    /// still means the type.
    /// </summary>
    static ProfileMenu Menu => ProfileMenu.instance!;

    static SceneObject Friendship => Menu.requestFriendshipButton.Owner;

    void Open(string player)
    {
        ProfileMenu.Show(new() { Key = player, Username = player });
        server.Host.Run(0.5f);
    }

    [Fact]
    public void Nobody_can_befriend_themselves_or_ask_the_same_person_twice()
    {
        State.friends.Set(new() { FriendRequestsSent = [new() { UserKeyWhoReceivedRequest = "asked" }] });
        (string Player, bool IsOwn, bool IsFriendshipOffered)[] cases =
        [
            ("me", true, false),
            ("asked", false, false),
            ("new", false, true),
        ];
        foreach (var (player, isOwn, isOffered) in cases)
        {
            Open(player);
            // The player is part of both tuples so that a failure names its case.
            Assert.Equal((player, isOwn, isOffered), (player, Menu.ownButtons.Active, Friendship.Active));
        }
    }

    /// <summary>
    /// A status of 200 is not enough for a new request: "success": false keeps the button and shows
    /// the server's message. Ending a friendship succeeds with a bare "{}".
    /// </summary>
    [Theory]
    [InlineData("new", 200, """{"success": false, "message": "No more requests today"}""", "No more requests today", true)]
    [InlineData("new", 500, "out of order", "out of order", true)]
    [InlineData("new", 200, """{"success": true}""", "Friend request sent to new", false)]
    [InlineData("friend", 500, "out of order", "out of order", true)]
    [InlineData("friend", 200, "{}", "You are no longer friends with friend", false)]
    public void The_button_goes_only_when_the_server_has_agreed(string player, int status, string answer, string told, bool isKept)
    {
        State.friends.Set(new() { Friends = [new() { UserKey = "friend" }] });
        Open(player);
        // Set after Open, so that this answer goes to the button and not to the loading of the
        // profile.
        server.Answer = (status, answer);
        server.Host.Press(Friendship);
        if (player == "friend") // friends are not lost by a single click
            server.Host.Press("Yes");
        server.Host.Run(0.5f);
        Assert.Equal(isKept, Friendship.Active);
        // U+2060 is the invisible word joiner; it is removed so that only the visible text is
        // compared.
        Assert.Equal(told, MessagePrompt.instance!.text.Text.Replace("\u2060", ""));
    }

    [Fact]
    public void A_late_history_does_not_fill_the_next_profile()
    {
        server.Answer = (200, History);
        ProfileMenu.Show(new() { Key = "anna" });
        // Anna's answer has arrived, but the test runs no frames before Bert is opened. Bert's own
        // request fails, so any card shown there could only come from Anna's history.
        Http.AwaitAnswers();
        server.Answer = (500, "");
        Open("bert");
        Assert.Empty(Menu.matchHistoryPanel.cards.Shown);

        // The counter-check: the same history does fill the profile it belongs to.
        server.Answer = (200, History);
        Open("anna");
        Assert.Equal("Anna", Menu.matchHistoryPanel.cards.Shown.Single().username1.Text);
    }
}
