/*
 * Covers the ways into the first lesson and what happens when one is blocked. The tests open the
 * title, press PLAY and answer the question about the game, and in between they break something:
 * the connection, the match on the server, the level in its tables or the setting that starts
 * tutorials. Keys of matches tell a lesson that is continued from one that has been started anew.
 */
using static OnboardingManager;

namespace Tests;

public sealed class NewcomerTests : LocalGame
{
    /// <summary>
    /// The id names the level in the client's match and is also its key in the server's table, from
    /// which one test removes it.
    /// </summary>
    const string Tutorial = "goblinTutorial1";

    [Theory]
    [InlineData("NEVER HEARD OF IT")]
    [InlineData("PLAYED BEFORE")]
    public void Newcomers_who_want_the_tutorial_are_led_into_its_match(string answer)
    {
        OpenTitle();
        Host.Press("PLAY");
        Host.Press(answer);
        Await(() => Scenes.Current == "Game");
        Assert.Equal(Tutorial, Game.match!.Level!.VersionedLevelId);
    }

    [Fact]
    public void Whoever_loses_the_connection_goes_on_with_the_same_lesson()
    {
        Expect("LOST CONNECTION");
        OpenTitle();
        Host.Press("PLAY");
        Host.Press("NEVER HEARD OF IT");
        // The scene alone is not enough: the match must be ready, so that the disconnection hits
        // one that is really being played.
        Await(() => Scenes.Current == "Game" && Game.instance!.IsReady());
        string? lesson = Game.match!.Key;
        SFSManager.Disconnect();
        Await(() => Scenes.Current == "Town");
        Await(() => MessagePrompt.instance?.text.Text == "The connection to the match was lost."); // not after the onboarding
        Await(() => Scenes.Current == "Game" && Game.instance!.IsReady());
        // The same key means that the client has rejoined its match and not begun another.
        Assert.Equal(lesson, Game.match.Key);
    }

    [Fact]
    public void A_lesson_begins_again_as_it_was()
    {
        OpenTitle();
        Host.Press("PLAY");
        Host.Press("NEVER HEARD OF IT");
        Await(() => Scenes.Current == "Game" && Game.instance!.IsReady());
        var (lesson, difficulty) = (Game.match!.Key, Game.match.Difficulty);
        PauseMenu.RestartButton();
        // A restart makes a new match, so its key must differ; only the difficulty is carried
        // over.
        Await(() => Game.match!.Key != lesson);
        Assert.Equal(difficulty, Game.match.Difficulty);
    }

    [Fact]
    public void Whoever_quit_in_a_lesson_that_is_over_reads_so_and_begins_it_again()
    {
        OpenTitle();
        Host.Press("PLAY");
        Host.Press("NEVER HEARD OF IT");
        Await(() => Scenes.Current == "Game" && Game.instance!.IsReady());
        string lesson = Game.match!.Key!;
        // Ended on the server just before the restart, so the client starts up with a lesson that
        // no longer runs.
        Server.World.Change(() => Server.World.Matches.End(lesson, new() { Winner = 1, Reason = "left" }));
        StartAgain();
        Await(() => ClickMap.Find("PLAY") != null);
        Host.Press("PLAY");
        // The question comes again because the lesson was never finished.
        Host.Press("NEVER HEARD OF IT");
        Await(() => MessagePrompt.instance!.IsShowing());
        Host.Run(0.5f);
        Host.Press("Okay");
        Await(() => Scenes.Current == "Game");
    }

    [Fact]
    public void A_tutorial_that_cannot_start_can_be_tried_again()
    {
        Expect("turned down: There is no such level");
        Expect("Could not start the tutorial");
        OpenTitle();
        // Without its level the server turns the match down. Remove hands the level out, so it can
        // be put back for the second try.
        Assert.True(Server.World.Tables.Levels.Remove(Tutorial, out var level));
        Host.Press("PLAY");
        Host.Press("NEVER HEARD OF IT");
        Await(() => MessagePrompt.instance!.Owner.IsActive);
        // An overlay left open here would keep the player from trying again.
        Assert.False(LoadingMatchOverlay.instance!.Owner.IsActive);
        Host.Run(0.3f);
        Host.Press(MessagePrompt.instance!.okayButton.Owner);
        Host.Run(0.5f);

        Server.World.Tables.Levels.Add(Tutorial, level);
        Host.Press("PLAY");
        Host.Press("NEVER HEARD OF IT");
        Await(() => Scenes.Current == "Game");
    }

    [Fact]
    public void Without_automatic_tutorials_the_town_opens_at_once()
    {
        OpenTitle();
        string file = Path.GetTempFileName();
        File.WriteAllText(file, """{"shouldAutoStartTutorialLevels": false}""");
        // The file is read before it is deleted, and the update then hands the setting on. All of
        // this has to happen before PLAY, where the choice is made whether to start a tutorial.
        RemoteSettings.Open(file);
        File.Delete(file);
        RemoteTuningVariables.HandleRemoteUpdate();
        Host.Press("PLAY");
        Host.Press("Okay"); // the name
        Await(() => ClickMap.Find("Legends") != null);
        Assert.True(HasFinishedOnboarding());
        // The stored step is still the first one, so the onboarding counts as finished because of
        // the setting and not because the step was moved on.
        Assert.Equal("InGameTutorialMatch", Preferences.GetText("onboardingStep"));
    }

    [Fact]
    public void Whoever_quits_after_the_scripted_part_goes_on_in_town()
    {
        OpenTitle();
        SetFinishedScriptedPartOfTutorial();
        Host.Press("PLAY");
        // The client skips the match and goes on with the first chapter in town, so no match may
        // be loading.
        Await(() => currentOnboardingStep == OnboardingStep.TownOrientation);
        Assert.False(LoadingMatchOverlay.instance!.Owner.IsActive);
    }
}
