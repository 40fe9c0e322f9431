/*
 * Checks what the player reads on the screen: chat, news and short messages. Keys and server
 * commands go in, Heard gives what the client sent, and Shows tells whether a text is on the
 * screen. Many checks lie just before and just after the moment a line should change, so they
 * depend on the display times and on their order.
 */
namespace Tests;

public sealed class ChatAndFeedTests : HudTest
{
    [Fact]
    public void Return_opens_the_chat_which_keeps_the_keys_to_itself()
    {
        Host.Key(Keys.Enter);
        Host.Type("we");
        // Holding a key is not typing, so the message has to stay "we".
        Host.Hold(Keys.W, 0.1f);
        Host.Key(Keys.Enter);
        var line = Assert.Single(Heard("chat"));
        Assert.Equal(("Tessa", "we"), (line.Text("u"), line.Text("m")));
        Assert.True(Chat.IsInChat());
        // Sending leaves the chat open, an Enter on the empty line closes it.
        Host.Key(Keys.Enter);
        Assert.False(Chat.IsInChat());

        Host.Key(Keys.Enter);
        Host.Key(Keys.Escape);
        // Escape closes the chat and must not open the pause menu as well.
        Assert.Equal((false, false), (Chat.IsInChat(), Game.pauseMenu!.IsActive));
    }

    [Fact]
    public void A_full_info_feed_drops_its_oldest_lines_early()
    {
        string[] news = ["a", "b", "c", "d", "e"];
        foreach (string line in news)
            Game.infoFeed!.NewInfo(line);
        // The letters are the lines still shown after each wait: one goes about every half second,
        // then the rest run out.
        foreach (var (seconds, left) in new[] { (0.6f, "bcde"), (0.6f, "cde"), (3, "") })
        {
            Host.Run(seconds);
            Assert.Equal(left, string.Concat(news.Where(line => Shows(Screen, line))));
        }
    }

    [Fact]
    public void Lines_follow_each_other_and_tell_friends_from_foes()
    {
        Game.userProfiles["friend"] = new() { Key = "friend", Username = "Maro" };
        // Maro is an ally because his profile's key is in the team, Korrag has no profile and
        // counts as an enemy.
        Game.teamALoadout = new() { Users = ["me", "friend"] };
        Do("chat", new Fields().Put("u", "Maro").Put("message", "Hello <b>all</b>"));
        Do("chat", new Fields().Put("u", "Korrag").Put("message", "Boo!"));
        // A line stays about 2.5 seconds and the next one waits for it: Maro at 2.4, Korrag at
        // 2.6, nothing at 5.1.
        Host.Run(2.4f);
        Assert.True(Shows(Screen, "Maro (Ally)") && Shows(Screen, "Hello <b>all</b>"));
        Host.Run(0.2f);
        Assert.True(Shows(Screen, "Korrag (Enemy)") && Shows(Screen, "Boo!"));
        Host.Run(2.5f);
        Assert.False(Shows(Screen, "Boo!"));
    }

    [Fact]
    public void Nobody_talks_or_sprays_without_end()
    {
        for (int i = 0; i < 500; i++)
        {
            Do("chat", new Fields().Put("u", "Korrag").Put("message", $"Boo {i}!"));
            Do("decal", new Fields().Put("px", 1f).Put("py", 1f));
        }
        Host.Run(1);
        Assert.Equal(20, World.FindAll<GroundSpray>().Count);
        Host.Run(25);
        // At 2.5 seconds a line, 500 lines would take over 20 minutes. The last one shows after 26
        // seconds, so most must have been dropped.
        Assert.True(Shows(Screen, "Boo 499!"));
        Host.Run(2.5f);
        Assert.False(Shows(Screen, "Boo 499!"));
    }

    [Fact]
    public void A_repeated_message_stays_longer_without_popping_up_again()
    {
        var refusal = new Fields().Put("message", "Not yet!").Put("t", 1f);
        Do("message", refusal);
        Host.Run(0.8f);
        Do("message", refusal);
        // Full size right after the repetition means that it didn't pop up anew. Its second now
        // counts from 0.8, so it is there at 1.6 and gone at 1.9.
        Assert.Equal(1, Hud.instance!.messageOverlay!.Owner.LocalScale.X, 0.01f);
        Host.Run(0.8f);
        Assert.True(Shows(Screen, "Not yet!"));
        Host.Run(0.3f);
        Assert.False(Shows(Screen, "Not yet!"));
    }
}
