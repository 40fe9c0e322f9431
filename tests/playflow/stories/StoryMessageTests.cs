/*
 * Drives the story banner through StoryMessage.QueueMessage and reads back what it shows after
 * given times. The tests cover the queue with forced messages, a tip that waits for an answer, and
 * a message timed by its voice line. The waits add up: each Host.Run goes on from where the last
 * one ended.
 */
namespace Tests;

public sealed class StoryMessageTests : HudTest
{
    static StoryMessage Herald => StoryMessage.instance!;

    // What the banner says, without the marks of letters that fade in.
    static string? Shown => Herald.messageBanner.IsActive ? TextOf(Herald.messageText.Owner.Label).Trim() : null;

    static void Say(string text, float delay = 0, bool forced = false, float duration = 3) =>
        StoryMessage.QueueMessage(text, null, duration, delay, forced);

    [Fact]
    public void Messages_wait_for_their_turn_unless_they_are_forced()
    {
        Say("one");
        Say("two");
        Host.Run(0.5f);
        Assert.Equal("one", Shown);
        // 3.4 seconds in all, just past the 3 that Say gives a message.
        Host.Run(2.9f);
        Assert.Null(Shown); // a pause
        Host.Run(1);
        Assert.Equal("two", Shown);

        Say("dropped");
        // It must be up within a second, its delay included, although "two" has at least a second
        // left.
        Say("urgent", delay: 0.5f, forced: true);
        Host.Run(1);
        Assert.Equal("urgent", Shown);
        Host.Run(10);
        Assert.Null(Shown);
    }

    [Fact]
    public void A_tip_points_and_waits_for_its_answer()
    {
        var ticks = new List<bool>();
        bool isDone = false;
        void Tip() =>
            StoryMessage.QueueMessage(
                "tip",
                null,
                0,
                hitOkayToDismiss: true,
                hasCheckBox: true,
                pointAtInterfaceTarget: "ShopButton",
                checkBoxAction: ticks.Add,
                autoCloseIf: () => isDone
            );
        var hand = UserInterface.instance!.pointAtInterface!.pointer;

        Tip();
        // The tip outlasts this wait although its duration is 0, since it waits for Okay.
        Host.Run(5);
        Host.Key(Keys.Space); // it strikes
        Host.Run(0.5f);
        Assert.Equal(("tip", true), (Shown, hand.IsActive));
        Host.Press("CheckBox");
        Host.Press("Okay");
        Host.Run(0.5f);
        Assert.Equal([true], ticks);
        Assert.Equal((null, false), (Shown, hand.IsActive));

        Tip();
        Host.Run(2);
        Assert.Equal("tip", Shown);
        // The closure reads the variable anew at each check, so this closes the tip without a
        // button.
        isDone = true;
        Host.Run(0.5f);
        Assert.Equal((null, false), (Shown, hand.IsActive));
    }

    [Fact]
    public void A_message_stays_as_long_as_its_voice_line()
    {
        new SceneObject("Sounds") { new SoundManager() }.Spawn();
        // 0.2 seconds would be over long before the look at 1.5; the voice line keeps the message
        // up.
        StoryMessage.QueueMessage("spend", "its-very-important-to-buy-items", duration: 0.2f);
        Host.Run(1.5f);
        Assert.Equal("spend", Shown);
        Host.Run(1.5f);
        Assert.Null(Shown);
    }
}
