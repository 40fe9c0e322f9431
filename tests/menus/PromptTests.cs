/*
 * Exercises the three boxes that speak to the player: the message prompt, the question with yes
 * and no, and the pop-up bubble. The constructor shows and initialises all three, after which the
 * tests reach them through their static instances and Show methods. Callbacks write into heard, so
 * a test can check both that an answer came and that it came once. Most waits of 0.3 seconds let a
 * box finish opening or closing before the next key or press.
 */
namespace Tests;

public sealed class PromptTests : InterfaceTest
{
    readonly List<string> heard = [];

    public PromptTests()
    {
        foreach (var prompt in new[] { MessagePromptScreen.Create(), AreYouSureScreen.Create(), PopUpMessageScreen.Create() })
            Show(prompt).FindBelow<OverlayContentMenu>(withInactive: true)!.Init();
    }

    /// <summary>
    /// Short of gems, short of coins in two wordings and in different case, and a message that is
    /// about neither, which gets a plain Okay.
    /// </summary>
    [Theory]
    [InlineData("NOT ENOUGH GEMS to buy skin", "Get gems")]
    [InlineData("You have not enough coins", "Get coins")]
    [InlineData("Not enough legend coins!", "Get coins")]
    [InlineData("The \"match\" is over", "Okay")]
    public void A_message_offers_what_the_player_is_short_of(string message, string button)
    {
        Languages.Current = "Deutsch";
        MessagePrompt.ShowMessage(message);
        host.Run(0.3f);
        var prompt = MessagePrompt.instance!;
        // An offer comes with a way to decline; a plain message has one button.
        string[] offered = button == "Okay" ? [button] : [button, "Not now"];
        Assert.Equal(offered, prompt.Owner.FindAllBelow<Button>().Select(b => b.Owner.Name));
        string shown = prompt.text.Text;
        Assert.Equal(message.Replace("\"", ""), shown);
        host.Press(button);
        // The offer may lead to another message in the same prompt, so it is enough that this text
        // is gone or the prompt is closed.
        Assert.False(prompt.overlayMenu!.IsShowing() && prompt.text.Text == shown);
    }

    [Fact]
    public void A_reason_is_translated_by_itself_and_cut_when_it_is_a_whole_page()
    {
        Languages.Current = "Deutsch";
        var text = MessagePrompt.instance!.text;
        // The parts before and after the colon are looked up apart, so any reason can follow a
        // known beginning.
        MessagePrompt.ShowMessage("Unable to join matchmaking: You need a key");
        Assert.Equal("Matchsuche nicht möglich: Du brauchst einen Schlüssel", text.Text);
        MessagePrompt.ShowMessage("");
        Assert.Equal("Das hat nicht geklappt. Bitte versuche es noch einmal.", text.Text);
        // A text of 18,006 characters, like an error page sent in place of a reason. It must
        // shrink to at most 400 and lose its line breaks.
        MessagePrompt.ShowMessage("<html>" + string.Concat(Enumerable.Repeat("\nx", 9000)));
        Assert.InRange(text.Text.Length, 100, 400);
        Assert.DoesNotContain('\n', text.Text);
    }

    [Fact]
    public void The_enter_key_says_okay_once()
    {
        MessagePrompt.ShowMessage("one", buttonAction: () => heard.Add("okay"));
        host.Run(0.3f);
        host.Key(Keys.Enter);
        // Comes while the message is closing and must not run the action again.
        host.Key(Keys.Enter);
        Assert.Equal(["okay"], heard);
    }

    [Theory]
    [InlineData(Keys.Enter)]
    [InlineData(Keys.Space)]
    public void A_key_answers_the_herald_once_his_button_is_there_and_no_message_covers_him(Keys key)
    {
        PopUpMessage.ShowMessage("Turn the key!", buttonAction: () => heard.Add("herald"), okayButtonShowDelay: 1);
        // At 0.5 seconds the button, due after 1, is missing and the key does nothing. A second
        // later it is there, but the message lies above and the key must not reach the herald.
        // Once that has closed, the same key answers him.
        host.Run(0.5f);
        host.Key(key);
        host.Run(1);
        MessagePrompt.ShowMessage("one");
        host.Run(0.3f);
        host.Key(key);
        Assert.Empty(heard);
        MessagePrompt.instance!.CloseMenu();
        host.Run(0.3f);
        host.Key(key);
        Assert.Equal(["herald"], heard);
    }

    [Fact]
    public void Enter_closes_the_message_that_a_text_has_caused_and_the_player_types_on()
    {
        var field = new SceneObject("Code", Place.Center(200, 40))
        {
            new TextField { Submitted = text => MessagePrompt.ShowMessage($"{text} is not valid") },
        };
        Show(field).Field.Focus();
        // The first Enter submits the text and raises the message; the second must close it
        // without submitting again, or it would be back at once. In the second round the b lands
        // behind the a without a new Focus, which gives ab.
        foreach (string typed in new[] { "a", "b" })
        {
            host.Type(typed);
            host.Key(Keys.Enter);
            host.Run(0.3f);
            Assert.True(MessagePrompt.instance!.IsShowing());
            host.Key(Keys.Enter);
            host.Run(0.3f);
            Assert.False(MessagePrompt.instance.IsShowing());
        }
        Assert.Equal(("ab", "ab is not valid"), (field.Field.Text, MessagePrompt.instance!.text.Text));
    }

    [Fact]
    public void Between_two_towns_the_last_message_waits()
    {
        MessagePrompt.instance!.overlayMenu!.Owner.DestroyNow(); // with the last town
        MessagePrompt.ShowMessage("first");
        // With no prompt there to show them, just the latest message is kept.
        MessagePrompt.ShowMessage("second");
        var prompt = Show(MessagePromptScreen.Create()).FindBelow<MessagePrompt>(withInactive: true)!;
        prompt.Init();
        Assert.False(prompt.IsShowing());
        MessagePrompt.ShowQueuedMessage();
        Assert.Equal((true, "second"), (prompt.IsShowing(), prompt.text.Text));
        host.Run(0.3f);
        host.Press("Okay");
        host.Run(0.3f);
        // The message was used up by the first call, so nothing comes back.
        MessagePrompt.ShowQueuedMessage();
        Assert.False(prompt.IsShowing());
    }

    [Fact]
    public void A_question_takes_one_answer_and_closes()
    {
        var frame = AreYouSureMenu.instance!.Owner.FindAbove<OverlayMenu>()!;
        foreach (string answer in new[] { "No", "Yes" })
        {
            AreYouSureMenu.Show("Retire <b>Orrin</b>?", () => heard.Add("No"), () => heard.Add("Yes"));
            host.Run(0.3f);
            host.Press(answer);
            Assert.False(frame.IsShowing());
        }
        Assert.Equal(["No", "Yes"], heard);
    }

    [Fact]
    public void A_pop_up_goes_by_itself_and_the_next_one_has_its_own_time()
    {
        var frame = PopUpMessage.instance!.Owner.FindAbove<OverlayMenu>()!;
        PopUpMessage.ShowMessage("one");
        host.Run(3);
        // The second message comes at 3 seconds and is still there at 6, so the first one's timer
        // must not close it. At 7.1, which is 4.1 after its own start, it has gone.
        PopUpMessage.ShowMessage("two");
        host.Run(3);
        Assert.True(frame.IsShowing());
        host.Run(1.1f);
        Assert.False(frame.IsShowing());
    }

    [Fact]
    public void A_pop_up_with_an_action_waits_for_its_button()
    {
        var bubble = PopUpMessage.instance!;
        var picture = Pictures.Get("art/ui/icons/star.svg");
        // A picture is passed as well, yet the announcer is what shows.
        PopUpMessage.ShowMessage("one", picture, isAnnouncer: true, buttonAction: () => heard.Add("okay"), okayButtonShowDelay: 2);
        host.Run(1.9f);
        Assert.Equal((false, true, false), (bubble.okayButton.Owner.Active, bubble.announcer.Active, bubble.picture.Active));
        float width = bubble.text.Owner.Place!.Size.X;
        // Far longer than a pop-up without an action would stay.
        host.Run(10);
        Assert.Equal(width, bubble.text.Owner.Place.Size.X); // the words do not move when the button comes
        host.Press("Okay");
        Assert.Equal(["okay"], heard);
        Assert.False(bubble.overlayMenu!.IsShowing());
    }
}
