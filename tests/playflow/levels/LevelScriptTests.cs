/*
 * Checks what level scripts and level commands do to the client's interface. Begin loads a level
 * without a server match, Command and Do hand the client messages as if the server had sent them,
 * and Host.Run lets the time pass in which delays and repeats take effect. The assertions then
 * read the interface's shared instances or count objects in the world; Messages goes the other way
 * and collects what the script has reported. One test runs a real battle with its lesson instead,
 * to obtain the commands that a returning player gets.
 */
using Quorvale.Api.Model;
using Quorvale.Battlefield;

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
        // IsType accepts only the exact type, so level7 passes with the plain LevelManager but
        // would fail with a script derived from it.
        Assert.IsType(script, Game.levelManager);
    }

    [Fact]
    public void An_open_shop_is_reported_once_a_second()
    {
        Begin("goblinTutorial1");
        Host.Run(2.5f);
        CommandHud.instance!.OpenShop();
        // Throws away what was reported up to now, so only the next 3.5 seconds are counted.
        Messages();
        Host.Run(3.5f);
        // At one report a second, 3.5 seconds hold three or four, depending on how far the current
        // second had got.
        Assert.InRange(Messages().Count(message => message == "hasOpenedShop"), 3, 4);
    }

    [Fact]
    public void A_delayed_command_waits_and_can_be_dropped()
    {
        Begin("goblinTutorial1");
        Command("hideTowerTargettingRadius", 2);
        // With a delay of 2, nothing may have changed after 1 second, and the command must have
        // taken effect after 2.5.
        Host.Run(1);
        Assert.False(UserInterface.instance!.isHidingTowerTargetIndicator);
        Host.Run(1.5f);
        Assert.True(UserInterface.instance.isHidingTowerTargetIndicator);

        Command("showTowerTargettingRadius", 2);
        // Drops the command that is still waiting. Three seconds exceed its delay of 2, so it
        // would have shown the indicator again by then.
        Do("levelCommand", new Fields().Put("clear", true));
        Host.Run(3);
        Assert.True(UserInterface.instance.isHidingTowerTargetIndicator);
    }

    [Fact]
    public void The_way_to_the_flag_is_gone_once_the_player_is_there()
    {
        Begin("goblinTutorial1");
        var points = new FieldList();
        points.Add(new Fields().Put("x", 0f).Put("y", 0f));
        points.Add(new Fields().Put("x", 5f).Put("y", 0f));
        Do("levelCommand", new Fields().Put("c", "line").Put("p", points).Put("t", 45f));
        Host.Frame();
        // Proves that there was a line at all; without it the check for none below would pass even
        // if nothing had been drawn.
        Assert.Single(World.FindAll<LineEffect>());
        Command("eraseLine");
        Host.Frame();
        Assert.Empty(World.FindAll<LineEffect>());
    }

    [Fact]
    public void The_lane_menu_opens_again_until_the_next_command()
    {
        Begin("goblinTutorial1");
        Command("SelectTopLane");
        Host.Run(2.5f);
        // The choice of a lane is still open, so closing the menu by hand must not last: a tenth
        // of a second later it is back.
        CommandWheel.instance!.CloseMenu();
        Host.Run(0.1f);
        Assert.True(CommandWheel.instance.IsShowing());
        Command("doneSelectingLane");
        Host.Run(0.1f);
        Assert.False(CommandWheel.instance.IsShowing());
    }

    // The player's client hears again what lasts, and the first lesson opens the lane menu for a while.
    [Fact]
    public void Whoever_comes_back_to_the_first_lesson_finds_the_lane_menu_closed()
    {
        var battle = Battlefields.Begin(isHuman: true);
        var broadcaster = new Broadcaster(battle);
        battle.Listener = broadcaster;
        var lesson = Lessons.Find("goblinTutorial1", battle, broadcaster)!;
        var first = Enter();
        // Each look at the condition also moves the battle on by one step, through Told. The
        // assertion in the body ends the loop with a failure if the battle is decided before the
        // command comes.
        while (!Told(first).Any(told => told.Command == "levelCommand" && told.Fields.Text("c") == "doneSelectingLane"))
            Assert.Null(battle.Winner);

        // The second view joins only after the lane has been dealt with, so an order to open the
        // menu can reach it only as something repeated for newcomers.
        broadcaster.Leave(first);
        var second = Enter();
        Begin("goblinTutorial1");
        // Covers four seconds of battle time. Every step is followed by a frame of the same
        // length, so delays in the client run at the battle's pace.
        for (float end = battle.Time + 4; battle.Time < end; Host.Frame(Battle.StepTime))
            foreach (var (_, fields) in Told(second).Where(told => told.Command == "levelCommand"))
                Do("levelCommand", fields);
        Assert.False(CommandWheel.instance!.IsShowing());

        // Both views belong to the same commander, so the second stands for the same player coming
        // back.
        ClientView Enter()
        {
            var view = new ClientView(battle, battle.Sides[0].Commanders[0], "Pupil", 1) { IsReady = true };
            broadcaster.Join(view);
            view.Look(default, new(1));
            return view;
        }

        // What the client is told in the next step.
        IEnumerable<(string Command, Fields Fields)> Told(ClientView view)
        {
            // The order matters: the lesson reacts to the battle's new state, and the view is
            // updated last so that it includes what the lesson has just said.
            battle.Step();
            lesson.Step();
            view.Update();
            return view.Take();
        }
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

    [Fact]
    public void Nobody_is_sent_shopping_in_a_fight()
    {
        Allow("Could not load sound"); // there is no sound in tests
        // The field is static and would keep the short wait for later tests, so the usual value is
        // put back in finally, even after a failed assertion.
        float usual = LevelManager.TIME_TO_WAIT_BEFORE_TELLING_TO_BUY;
        LevelManager.TIME_TO_WAIT_BEFORE_TELLING_TO_BUY = 2;
        try
        {
            Begin("level7");
            Create(7, "hero", new(3, 0));
            // Twice the shortened wait, so the hint would be up by now if the fight did not hold
            // it back.
            Host.Run(4);
            Assert.Equal(0, StoryMessage.instance!.Room);
            // After this command for unit 7 nothing holds the hint back, and it must come within a
            // second.
            Do("d", new Fields().Put("id", 7).Put("d", true));
            Host.Run(1);
            Assert.True(StoryMessage.instance.Room > 0);
        }
        finally
        {
            LevelManager.TIME_TO_WAIT_BEFORE_TELLING_TO_BUY = usual;
        }
    }

    /// <summary>
    /// The short run gives the script time to start before a test sends it commands.
    /// </summary>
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
        // The mark is cleared along with the rest. If it stayed, the next call would find the old
        // one and not wait for its own.
        Server.Heard.Clear();
        return messages;
    }
}
