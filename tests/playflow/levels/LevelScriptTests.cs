using Quorvale.Api.Model;

namespace Tests;

public class LevelScriptTests : InputTest
{
    [Theory]
    [InlineData("goblinTutorial1", typeof(GoblinLevel1))]
    [InlineData("goblinTutorial2", typeof(GoblinTutorial2))]
    [InlineData("skipAheadDebugLevel", typeof(SkipAheadDebugLevel))]
    [InlineData("level7", typeof(LevelManager))]
    public void A_level_gets_its_script(string level, Type script)
    {
        Begin(level);
        Assert.IsType(script, Game.levelManager);
    }

    [Fact]
    public void An_open_shop_is_reported_once_a_second()
    {
        Begin("goblinTutorial1");
        Host.Run(2.5f);
        CommandHud.instance!.OpenShop();
        Messages();
        Host.Run(3.5f);
        Assert.InRange(Messages().Count(message => message == "hasOpenedShop"), 3, 4);
    }

    [Fact]
    public void A_delayed_command_waits_and_can_be_dropped()
    {
        Begin("goblinTutorial1");
        Command("hideTowerTargettingRadius", 2);
        Host.Run(1);
        Assert.False(UserInterface.instance!.isHidingTowerTargetIndicator);
        Host.Run(1.5f);
        Assert.True(UserInterface.instance.isHidingTowerTargetIndicator);

        Command("showTowerTargettingRadius", 2);
        Do("levelCommand", new Fields().Put("clear", true));
        Host.Run(3);
        Assert.True(UserInterface.instance.isHidingTowerTargetIndicator);
    }

    [Fact]
    public void The_lane_menu_opens_again_until_the_next_command()
    {
        Begin("goblinTutorial1");
        Command("SelectTopLane");
        Host.Run(2.5f);
        CommandWheel.instance!.CloseMenu();
        Host.Run(0.1f);
        Assert.True(CommandWheel.instance.IsShowing());
        Command("doneSelectingLane");
        Host.Run(0.1f);
        Assert.False(CommandWheel.instance.IsShowing());
    }

    [Fact]
    public void A_tutorial_hides_the_map_but_not_the_way_out()
    {
        Begin("goblinTutorial2");
        Assert.False(Hud.instance!.rightHudPanel!.Active);
        Assert.True(UserInterface.instance!.FindInterfaceElement("Menu")!.IsActive);
        Do("interface", new Fields().Put("m", "show").Put("e", "Map"));
        Assert.True(Hud.instance.rightHudPanel.Active);
    }

    void Begin(string level)
    {
        LevelManager.LoadLevel(new Level { VersionedLevelId = level });
        Host.Run(0.1f);
    }

    void Command(string command, float delay = 0) => Do("levelCommand", new Fields().Put("c", command).Put("d", delay));

    // What the script has told the server since the last call.
    List<string?> Messages()
    {
        SFSManager.Send("mark", new()); // once this has arrived, all earlier messages have too
        Await(() => Server.Heard.Any(heard => heard.Command == "mark"));
        List<string?> messages = [.. Server.Heard.Where(heard => heard.Command == "level").Select(heard => heard.Fields.Text("m"))];
        Server.Heard.Clear();
        return messages;
    }
}
