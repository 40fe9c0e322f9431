namespace Tests;

// The developers' window in the town, and the lock on it.
public sealed class DeveloperWindowTests : TownVisit
{
    static DevUnlockAccess Window => DevUnlockAccess.instance!;

    public DeveloperWindowTests() => Enter();

    [Theory]
    [InlineData(null, "", false)]
    [InlineData("", "", false)]
    [InlineData("sesame42", "Sesame42", false)]
    [InlineData("sesame42", "sesame42", true)]
    public void Only_the_passcode_opens_it(string? passcode, string typed, bool isRight)
    {
        DevUnlockAccess.passcode = passcode;
        Open();
        Host.Type(typed);
        Host.Press("UNLOCK");
        Assert.Equal(isRight, QuorvaleSettings.IsDevModeAccess());
        Assert.Equal((!isRight, isRight), (Window.question.IsActive, Window.thingsToEnable[0].IsActive));
    }

    [Fact]
    public void Who_leaves_developer_mode_needs_the_passcode_again()
    {
        QuorvaleSettings.SetIsDevModeAccess(true);
        Open();
        Host.Press("LEAVE DEVELOPER MODE");
        Host.Run(0.5f);
        Open();
        Assert.Equal((true, false), (Window.question.IsActive, Window.thingsToEnable[0].IsActive));
    }

    void Open()
    {
        MultiplayerSelectMenu.instance!.ShowMenu();
        Host.Run(0.5f);
        var line = MultiplayerSelectMenu.instance.Owner.FindBelow<ShowAfterNClicks>()!.Owner;
        for (int i = 0; i < 5 && !Window.IsRunning; i++)
            Host.Press(line);
        Host.Run(0.5f);
        Assert.True(Window.IsRunning);
    }
}
