/*
 * Plays sandbox matches against a test server and checks both the developers' controls and the
 * commands they send. The constructor grants developer access and loads the tuning before a match
 * is entered. EnterSandbox marks the level, enters and starts the match; Heard then waits for a
 * command and hands over its fields.
 */
namespace Tests;

// What developers have on the screen in a sandbox match.
public sealed class SandboxTests : MatchTest
{
    static SandboxManager Sandbox => SandboxManager.instance!;

    public SandboxTests()
    {
        QuorvaleSettings.SetIsDevModeAccess(true);
        Tuner.Load(Battlefields.Tuning);
    }

    [Fact]
    public void A_composed_fight_is_sent_as_it_is_shown()
    {
        EnterSandbox();
        Host.Press("Compose");
        // Six presses give five legends, the most a side takes, and the last one is selected. The
        // choices below therefore go to index 4.
        for (int i = 0; i < 6; i++)
            Sandbox.AddLegendGoodButton();
        Assert.Equal(5, Sandbox.goodLegends.Count);
        Assert.Same(Sandbox.goodLegends[4], Sandbox.selectedLegend);
        Choose(Sandbox.legendTypeSelectDropdown, "ogre");
        Choose(Sandbox.legendLevelSelectDropdown, "10");
        Choose(Sandbox.legendStanceSelectDropdown, "AGRESSIVE");
        foreach (int item in new[] { 1, 2, 3, 4, 5, 5 })
            Sandbox.AddItem(item);
        Sandbox.RemoveItem(5);
        Host.Press("CONFIRM");

        var order = Heard("sandbox");
        Assert.Equal((5, 0), (order.List("good").Count, order.List("bad").Count));
        var ogre = order.List("good").Object(4);
        // The level is shown from 1 but sent from 0, so "10" arrives as 9.
        Assert.Equal(("ogre", "AGRESSIVE", 9), (ogre.Text("type"), ogre.Text("stance"), ogre.Int("level")));
        // Of the two 5s one outlasts the removal, and the earliest items, 1 and 2, have given way.
        Assert.Equal([3, 4, 5], Enumerable.Range(0, ogre.List("items").Count).Select(ogre.List("items").Int));
    }

    [Fact]
    public void Creeps_can_be_switched_off()
    {
        EnterSandbox();
        Host.Press("Disable Creeps");
        Assert.False(Heard("sandbox").Bool("creeps"));
        Assert.Equal("Enable Creeps", Sandbox.toggleCreepsText.Text);
    }

    [Fact]
    public void A_line_is_marked_with_both_mouse_buttons_while_space_is_held()
    {
        EnterSandbox();
        Host.KeyDown(Keys.Space);
        Host.Click(new(640, 360));
        Host.RightClick(new(740, 360));
        // Each click sends an update, so the second carries both ends: the left button's as a, the
        // right one's as b.
        Await(() => Server.Heard.Count(heard => heard.Command == "lineUpdate") == 2);
        var line = Server.Heard.Last(heard => heard.Command == "lineUpdate").Fields;
        Assert.True(line.Float("bx") > line.Float("ax"));
    }

    [Fact]
    public void Other_matches_have_no_sandbox()
    {
        Enter();
        Assert.False(Sandbox.Owner.IsActive);
    }

    [Fact]
    public void Players_have_nothing_of_it()
    {
        // Has to come before the match is entered. Unlike in an ordinary match, where the sandbox
        // exists but is inactive, there must be no instance.
        QuorvaleSettings.SetIsDevModeAccess(false);
        EnterSandbox();
        Assert.Null(SandboxManager.instance);
        Assert.Null(World.Find<DebugColliders>());
    }

    void EnterSandbox()
    {
        var match = Match();
        match.Level!.IsSandbox = true;
        Enter(match);
        Say("start", new Fields().Put("side", 0));
        Host.Run(1); // the cover lifts
    }

    /// <summary>
    /// Returns at once if the command was heard earlier. A test that needs a later one has to
    /// count, as the one for the line does.
    /// </summary>
    Fields Heard(string command)
    {
        Await(() => Server.Heard.Any(heard => heard.Command == command));
        return Server.Heard.Last(heard => heard.Command == command).Fields;
    }

    /// <summary>
    /// The text must match an option exactly; otherwise FindIndex gives -1.
    /// </summary>
    static void Choose(DropDown selector, string text) => selector.Index = selector.Options.FindIndex(option => option.Text == text);
}
