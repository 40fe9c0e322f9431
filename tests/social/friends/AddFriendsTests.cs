/*
 * Drives the menu for adding friends with a scripted server. The constructor fills the state with
 * one friend and one request already sent, then builds the screen and opens the menu. The tests
 * type a search or set the match history and read the rows shown. Type returns after the answers
 * have arrived and a few frames have run, so the list can be checked at once.
 */
using Quorvale;

namespace Tests;

public sealed class AddFriendsTests : RestTest
{
    /// <summary>
    /// One user for each standing: the player, a friend, somebody already asked and a stranger. Two
    /// have no username, so their rows read as empty text.
    /// </summary>
    const string Found =
        """{"users": [{"key": "me", "username": "Me", "trueElo": 1}, {"key": "friend"}, {"key": "asked"}, {"key": "new", "username": "New", "trueElo": 9}]}""";

    readonly AddFriendsMenu menu;

    public AddFriendsTests()
    {
        // The key "me" is what marks the player's own row in the results.
        State.profile.Set(new() { Key = "me" });
        State.friends.Set(
            new() { Friends = [new() { UserKey = "friend" }], FriendRequestsSent = [new() { UserKeyWhoReceivedRequest = "asked" }] }
        );
        var screen = new SceneObject("Town") { new Canvas(), AddFriendsScreen.Create(), MessagePromptScreen.Create() };
        screen.Spawn();
        // Init has to reach inactive menus too, and comes before the menu is looked up by its
        // instance.
        foreach (var each in screen.FindAllBelow<Menu>(withInactive: true))
            each.Init();
        menu = AddFriendsMenu.instance!;
        menu.ShowMenu();
        server.Host.Run(0.5f);
    }

    string[] Names => [.. menu.players.Shown.Select(player => player.username.Text)];

    // One text after the other in the same frame.
    void Type(params string[] texts)
    {
        foreach (string text in texts)
            menu.textSearchInput.Text = text;
        Http.AwaitAnswers();
        server.Host.Run(0.1f);
    }

    [Fact]
    public void Only_the_newest_text_decides_what_is_listed()
    {
        server.Answer = (200, Found);
        Type("ab", "Guest");
        // Neither the two letters nor "Guest", which replaces them in the same frame, leads to a
        // search.
        Assert.DoesNotContain(server.Asked, line => line.Contains("/user/search"));
        Type("new", "newc");
        // The server names "me" first and "new" last, yet New with 9 stands above Me with 1, and
        // those without a rating follow.
        Assert.Equal(["New", "Me", "", ""], Names);

        server.Answer = (200, """{"users": []}""");
        Type("nobody", "no");
        // "no" replaces "nobody" before a frame has run, so the four earlier rows stay although
        // the server would now find nobody.
        Assert.Equal((4, false), (Names.Length, menu.noResult.Active));
        Type("nobody");
        Assert.Equal((0, "NOBODY could not be found"), (Names.Length, menu.noResultSearchText.Text));
        Type("no");
        Assert.Equal((true, "Look for your friends by their names."), (menu.noResult.Active, menu.noResultSearchText.Text));
    }

    [Fact]
    public void Only_strangers_can_be_asked_and_a_refusal_can_be_tried_again()
    {
        server.Answer = (200, Found);
        Type("new");
        // Single also proves that just one of the four rows offers the button.
        var stranger = menu.players.Shown.Single(player => player.requestFriendshipButton.Owner.Active);
        Assert.Equal("New", stranger.username.Text);
        Assert.Equal(["", "YOU", "FRIENDS", "REQUEST SENT"], menu.players.Shown.Select(player => player.standing.Text));

        server.Answer = (200, """{"success": false, "message": "Not today"}""");
        server.Host.Press("ADD");
        Http.AwaitAnswers();
        server.Host.Run(0.1f);
        // The button must still be there after the refusal, or the player could not ask again.
        Assert.Equal(("Not today", true), (MessagePrompt.instance!.text.Text, stranger.requestFriendshipButton.Owner.Active));
    }

    [Fact]
    public void People_met_in_matches_are_listed_once_and_computers_never()
    {
        State.matchHistory.Set([
            new() { TeamAUsers = [new() { Key = "me", IsAi = false }, new() { Key = "computer", IsAi = true }, new() { Key = "unknown" }] },
            new()
            {
                TeamAUsers =
                [
                    new()
                    {
                        // This person appears on both sides and is listed once. The player, the
                        // computer and the one whose IsAi is not given are left out.
                        Key = "a",
                        Username = "A",
                        IsAi = false,
                    },
                ],
                TeamBUsers = [new() { Key = "a", IsAi = false }],
            },
        ]);
        Assert.Equal(["A"], Names);
        Assert.True(menu.players.Shown.Single().recentlyPlayedWith.Active);
    }
}
