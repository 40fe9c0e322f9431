/*
 * Plays a match through its pause menu, its orders wheel and its end, using key presses, button
 * presses and server commands. The base class has already started the match and selected a legend,
 * so each test begins in the middle of play. Host.Run moves time on, and the lengths of the waits
 * decide which stage of an opening, closing or ending the next check meets.
 */
namespace Tests;

public sealed class EndTests : HudTest
{
    [Fact]
    public void Resigning_asks_for_confirmation_even_while_the_match_is_paused()
    {
        Do("pause", new());
        Host.Run(1);
        Host.Key(Keys.Escape);
        Host.Press("RESIGN");
        Host.Run(0.3f);
        // Escape here answers only the question: the menu behind it stays, and nothing has been
        // sent. The check with Heard also empties the server's record, so the later one counts
        // from here.
        Host.Key(Keys.Escape);
        Assert.True(Game.pauseMenu!.IsActive);
        Assert.Empty(Heard("resign"));
        Host.Run(0.3f);
        Host.Press("RESIGN");
        Host.Run(0.3f);
        Host.Press("Yes");
        Assert.Single(Heard("resign"));
        Assert.False(Game.pauseMenu!.IsActive);
    }

    [Fact]
    public void Escape_closes_the_wheel_of_orders_before_it_opens_the_menu()
    {
        Host.Press("Lane");
        Host.Run(0.5f);
        Assert.True(CommandWheel.instance!.IsShowing());
        Host.Key(Keys.Escape);
        Assert.Equal((false, false), (CommandWheel.instance.IsShowing(), Game.pauseMenu!.IsActive));
        Host.Key(Keys.Escape);
        Assert.True(Game.pauseMenu.IsActive);
    }

    [Fact]
    public void A_menu_that_was_closed_twice_stays_open_when_it_is_opened_again()
    {
        Host.Key(Keys.Escape);
        Host.Run(0.5f);
        // Four presses in all leave the menu open, so Escape is no plain toggle: the second of
        // these comes 0.2 seconds into a closing and counts as another closing, and only the third
        // opens it.
        foreach (float pause in new[] { 0.2f, 0.25f, 0.3f })
        {
            Host.Key(Keys.Escape);
            Host.Run(pause);
        }
        Assert.True(Game.pauseMenu!.IsActive);
    }

    [Fact]
    public void A_player_need_not_wait_for_the_banner()
    {
        Scenes.Add("MatchEnd", () => []);
        Do("end", new Fields().Put("winner", 1));
        // The button already works at 0.6 seconds, although neither banner is up even after 2.5
        // seconds in the test of the full ending.
        Host.Run(0.6f);
        Host.Press("CONTINUE");
        Host.Run(0.1f);
        Assert.Equal("MatchEnd", Scenes.Current);
    }

    [Fact]
    public void Nothing_lies_over_the_end()
    {
        Scenes.Add("MatchEnd", () => []);
        StoryMessage.QueueMessage("Buy something!", null, hitOkayToDismiss: true, pointAtInterfaceTarget: "ShopButton");
        Host.Run(0.1f);
        var hand = UserInterface.instance!.pointAtInterface!;
        Assert.True(hand.IsPointing);
        Host.Key(Keys.Escape);
        Assert.True(Game.pauseMenu!.IsActive);
        // This message would come due within the half second after the end, so the check on the
        // hand covers waiting messages as well as the one on show.
        StoryMessage.QueueMessage("Buy more!", null, delay: 0.3f, pointAtInterfaceTarget: "ShopButton");
        Do("end", new Fields().Put("winner", 1));
        Host.Run(0.5f);
        Assert.False(Game.pauseMenu.IsActive);
        Assert.False(hand.IsPointing);
        Host.Key(Keys.Escape);
        Assert.False(Game.pauseMenu.IsActive);
    }

    [Fact]
    public void A_match_ends_once_and_leads_on_by_itself()
    {
        // The scene waits for this task, which holds the match in "Game" until the test lets it
        // go.
        var isReady = new TaskCompletionSource();
        Scenes.Add("MatchEnd", () => [], () => [isReady.Task]);
        Do("end", new Fields().Put("winner", 0));
        Host.Run(2.5f);
        var ending = Game.gameOverScreen!;
        Assert.Equal((false, false), (ending.victory.Active, ending.defeat.Active));
        Assert.True(Time.Scale < 0.01f);
        // A second end with the other winner changes nothing: the player is on side 0, so victory
        // must still show.
        Do("end", new Fields().Put("winner", 1));
        Host.Run(2);
        Assert.Equal((true, false), (ending.victory.Active, ending.defeat.Active));

        Rest.Asked.Clear();
        Host.Run(2);
        Assert.Equal(("Game", 1), (Scenes.Current, Time.Scale));
        Assert.Single(Rest.Asked, request => request.Contains("history"));
        isReady.SetResult();
        Host.Run(0.1f);
        Assert.Equal("MatchEnd", Scenes.Current);
    }
}
