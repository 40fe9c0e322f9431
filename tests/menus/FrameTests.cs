/*
 * Puts two pages into one window frame and follows how they share it: which one shows, what the
 * title says, and when the frame opens, closes and goes inactive. The constructor builds the frame
 * anew for every test and sets the language to German. Times matter throughout, since a frame is
 * still active for a moment after it has stopped showing, and the tests look both during and after
 * its animations.
 */
namespace Tests;

public sealed class FrameTests : InterfaceTest
{
    /// <summary>
    /// Counts its calls, so a test can tell one notice from two.
    /// </summary>
    sealed class Page : OverlayContentMenu
    {
        public int Opened,
            Left;

        public override void FinishedOpeningAnimation() => Opened++;

        public override void ExitButtonHit() => Left++;
    }

    /// <summary>
    /// One title is to be translated and the other left alone, which the German title texts below
    /// tell apart.
    /// </summary>
    readonly Page legends = new() { title = "Settings", subtitle = "Okay" },
        training = new() { title = "Yes", shouldLocalizeTitle = false };
    readonly OverlayMenu frame;

    public FrameTests()
    {
        frame = Frame("Halls", legends, training);
        Languages.Current = "Deutsch";
    }

    OverlayMenu Frame(string name, params Page[] pages) =>
        Show(Frames.Window(name, 600, 400, "star", [.. pages.Select(page => new SceneObject("page", Place.Fill()) { page })]))
            .Find<OverlayMenu>()!;

    [Fact]
    public void A_frame_shows_one_of_its_menus_at_a_time()
    {
        legends.ShowMenu();
        training.ShowMenu();
        Assert.Equal((false, true), (legends.IsShowing(), training.IsShowing()));
        Assert.Equal([frame], Menu.openMenus);
        // Without a subtitle the colour tags stay, with nothing between them. YES is in capitals
        // but not in German, as this page turns translation off.
        Assert.Equal("<color=white></color> YES", frame.titleText!.Text);
        legends.ShowMenu();
        Assert.Equal("<color=white>OKAY</color> EINSTELLUNGEN", frame.titleText.Text);
    }

    [Fact]
    public void A_frame_pulled_apart_leaves_one_working_frame_for_each_menu()
    {
        frame.PullApart();
        legends.ShowMenu();
        training.ShowMenu();
        // Time for the shared frame to vanish; from then on each page's overlayMenu is a frame of
        // its own.
        host.Run(0.5f);
        Assert.False(frame.Exists());
        host.Press("close"); // of the frame in front
        Assert.Equal((true, false), (legends.overlayMenu!.IsShowing(), training.overlayMenu!.IsShowing()));
    }

    [Fact]
    public void A_menu_hears_once_that_it_is_fully_open()
    {
        legends.ShowMenu();
        // Still within the opening animation, so nothing may be reported yet.
        host.Run(0.15f);
        Assert.Equal((0, false), (legends.Opened, legends.IsOverlayAnimationComplete()));
        host.Run(0.5f);
        Assert.Equal((1, true), (legends.Opened, frame.IsShowingAndOpenAnimationComplete()));
    }

    [Fact]
    public void A_frame_that_opens_again_while_it_closes_stays()
    {
        legends.ShowMenu();
        host.Run(0.5f);
        legends.CloseMenu();
        host.Run(0.1f);
        // While closing, the frame no longer counts as showing but its object is still active.
        // Reopening now must call off the pending deactivation, or the frame would vanish half a
        // second later.
        Assert.Equal((false, true), (frame.IsShowing(), frame.Owner.IsActive));
        legends.ShowMenu();
        host.Run(0.5f);
        Assert.True(frame.Owner.IsActive);
        legends.CloseMenu();
        host.Run(0.3f);
        Assert.False(frame.Owner.IsActive);
    }

    [Fact]
    public void Close_button_tap_beside_and_escape_key_leave_a_menu_that_wants_no_answer()
    {
        canvas.Add(new EscapeKey());
        legends.isClosableByTapBlocker = false;
        legends.ShowMenu();
        host.Run(0.5f);
        host.Click(new(5, 5));
        host.Key(Keys.Escape);
        Assert.True(frame.IsShowing());
        Assert.Null(ClickMap.Find("close")); // it wants an answer
        legends.isClosableByTapBlocker = true;
        // Shown again so that the frame takes up the changed flag and brings its close button.
        legends.ShowMenu();
        host.Run(0.5f);
        host.Press("close");
        // Both pages hear of the exit, even the one that wasn't showing.
        Assert.Equal((false, 1, 1), (frame.IsShowing(), legends.Left, training.Left));

        foreach (Action leave in new[] { () => host.Click(new(5, 5)), () => host.Key(Keys.Escape) })
        {
            training.ShowMenu();
            host.Run(0.5f);
            leave();
            Assert.False(frame.IsShowing());
        }
    }
}
