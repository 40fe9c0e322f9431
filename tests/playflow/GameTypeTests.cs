/*
 * Goes through the cards for a lone player in one running game: easy practice, the replay of the
 * last level and the first lesson. Choose closes all menus and opens the card screen afresh before
 * each press, so no step depends on the menu that the last one left open.
 */
using Quorvale.Api.Model;

namespace Tests;

// The cards for playing alone, on a real server.
public sealed class GameTypeTests : LocalGame
{
    static PlayMenu Menu => PlayMenu.instance!;

    [Fact]
    public void Leads_to_easy_practice_back_to_the_last_opponent_and_into_the_first_lesson()
    {
        StartGame();
        Choose("Easy");
        Assert.Equal("PRACTICE", Menu.title);

        Await(() => Level.GetLevel("level1") != null);
        // Selecting the level without starting it is enough for REPLAY to lead back to it.
        Menu.SelectLevel(Level.GetLevel("level1"), autoStart: false, "hard");
        Choose("REPLAY");
        Assert.Equal((PlayMenu.GAME_MODES.LEVEL, "The Sleepy Bridge"), (Menu.gameMode, Menu.title));

        Choose("LESSON 1");
        Await(() => Scenes.Current == "Game");
        Assert.Equal("goblinTutorial1", Game.match!.Level!.VersionedLevelId);
    }

    void Choose(string button)
    {
        TownController.instance!.CloseAllMenus(forceClose: true);
        GameTypeSelectScreen.instance!.ShowMenu();
        Host.Run(0.5f);
        Host.Press(button);
        Host.Run(0.5f);
    }
}
