/*
 * Clicks twice at one place, a tenth of a second apart, and checks that the second click does no
 * harm when the first has changed what lies there. The cases are a question that opens under the
 * pointer, a bubble that closes above a button, and a button that sends a request. Each test also
 * makes a later single click or press, to show that the block wears off.
 */
namespace Tests;

// Players who click twice where once is enough.
public sealed class DoubleClickTests : InterfaceTest
{
    int bought;

    void ClickTwice(Vector2 place)
    {
        host.Click(place);
        // Short enough for a double click; the full second after the second click lets the block
        // and the animations end.
        host.Run(0.1f);
        host.Click(place);
        host.Run(1);
    }

    [Fact]
    public void A_question_is_not_answered_by_the_second_click_on_what_asks_it()
    {
        Show(AreYouSureScreen.Create()).FindBelow<OverlayContentMenu>(withInactive: true)!.Init();
        var question = AreYouSureMenu.instance!;
        void Ask() => AreYouSureMenu.Show("Buy?", no: () => { }, yes: () => bought++);
        // The question is opened once just to learn where its Yes lies, then closed again. The
        // double click goes to that very spot.
        Ask();
        host.Run(1);
        var yes = ClickMap.Find("Yes")!.Value.Area.Center;
        question.CloseMenu();
        host.Run(1);
        // The shelf fills the screen behind the question, so the first click asks and the second
        // would land on Yes.
        Show(new SceneObject("Shelf", Place.Fill()) { new TouchArea(), new Button(Ask) }).SiblingIndex = 0;

        ClickTwice(yes);
        Assert.True(question.overlayMenu!.IsShowing());
        Assert.Equal(0, bought);
        host.Click(yes);
        Assert.Equal(1, bought);
    }

    [Fact]
    public void The_second_click_on_a_speech_bubbles_button_opens_nothing_behind_it()
    {
        int opened = 0;
        Show(new SceneObject("House", Place.Fill()) { new TouchArea(), new Button(() => opened++) });
        Show(PopUpMessageScreen.Create()).FindBelow<PopUpMessage>(withInactive: true)!.Init();
        PopUpMessage.ShowMessage("The town is yours", buttonAction: () => { });
        host.Run(1);

        ClickTwice(ClickMap.Find("Okay")!.Value.Area.Center);
        Assert.False(PopUpMessage.instance!.IsShowing());
        Assert.Equal(0, opened);
        host.Press("House");
        Assert.Equal(1, opened);

        PopUpMessage.ShowMessage("The town is yours", buttonAction: () => { });
        host.Run(1);
        PopUpMessage.instance.CloseMenu(); // by a key: the next click is the first
        host.Run(0.1f);
        host.Click(ClickMap.Find("House")!.Value.Area.Center);
        Assert.Equal(2, opened);
    }

    [Fact]
    public void A_double_click_sends_one_request()
    {
        var button = new Button();
        // Set after construction, because the action refers to the button itself.
        button.Action = () => button.Send(() => bought++);
        Show(new SceneObject("Skip", Place.Center(200, 60)) { new TouchArea(), button });

        ClickTwice(ClickMap.Find("Skip")!.Value.Area.Center);
        Assert.Equal(1, bought);
        host.Press("Skip");
        Assert.Equal(2, bought);
    }
}
