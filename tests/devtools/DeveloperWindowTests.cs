/*
 * Clicks through the menu of the town to the developers' window and checks when it appears and
 * what it shows. The static passcode is set before the town is entered; without one the window
 * stays shut however often the line is clicked. The window shows either the question for the
 * passcode or the developers' tools, depending on the access kept in QuorvaleSettings.
 */
namespace Tests;

// The developers' window in the town, and the lock on it.
public sealed class DeveloperWindowTests : TownVisit
{
    static DevUnlockAccess Window => DevUnlockAccess.instance!;

    public DeveloperWindowTests()
    {
        DevUnlockAccess.passcode = "sesame42";
        Enter();
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    public void Players_without_a_passcode_never_see_it(string? passcode)
    {
        DevUnlockAccess.passcode = passcode;
        ClickServersLine();
        Assert.False(Window.IsRunning);
    }

    /// <summary>
    /// The passcode is compared with regard to case, and empty input does not pass.
    /// </summary>
    [Theory]
    [InlineData("", false)]
    [InlineData("Sesame42", false)]
    [InlineData("sesame42", true)]
    public void Only_the_passcode_opens_it(string typed, bool isRight)
    {
        Open();
        Host.Type(typed);
        Host.Press("UNLOCK");
        Assert.Equal(isRight, QuorvaleSettings.IsDevModeAccess());
        Assert.Equal((!isRight, isRight), (Window.question.IsActive, Window.thingsToEnable[0].IsActive));
    }

    [Fact]
    public void Who_leaves_developer_mode_needs_the_passcode_again()
    {
        // Starts with access already given, so the window opens without asking and offers the way
        // out.
        QuorvaleSettings.SetIsDevModeAccess(true);
        Open();
        Host.Press("LEAVE DEVELOPER MODE");
        Host.Run(0.5f);
        Open();
        Assert.Equal((true, false), (Window.question.IsActive, Window.thingsToEnable[0].IsActive));
    }

    void Open()
    {
        ClickServersLine();
        Assert.True(Window.IsRunning);
    }

    void ClickServersLine()
    {
        MultiplayerSelectMenu.instance!.ShowMenu();
        Host.Run(0.5f);
        var line = MultiplayerSelectMenu.instance.Owner.FindBelow<ShowAfterNClicks>()!.Owner;
        // Stops as soon as the window runs, so no click lands on the line after that. When the
        // window stays shut, all five clicks are made.
        for (int i = 0; i < 5 && !Window.IsRunning; i++)
            Host.Press(line);
        Host.Run(0.5f);
    }
}
