using Quorvale.Desktop;

namespace Tests;

// Plays the real program in a real window, as a new player would.
public sealed class EveryDoorTests : IDisposable
{
    sealed class GameFactAttribute : FactAttribute
    {
        public GameFactAttribute()
        {
            if (!GameWindow.IsPossible)
                Skip = "There is no virtual screen";
        }
    }

    const string Passcode = "open";

    readonly string folder = Directory.CreateTempSubdirectory("walk").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [GameFact]
    public void Every_door_opens_and_leads_back_and_a_match_ends_with_its_rewards()
    {
        using var game = new GameWindow(folder, options: ["--passcode", Passcode]);
        var walk = new DoorWalk(game);
        try
        {
            game.AwaitThing("PLAY");
            walk.VisitAll(except: "PLAY");
            EnterTown(game);
            VisitTown(game, walk);
            EnterMatch(game);
            walk.VisitAll(except: ["RESTART", "RESIGN", "DEV"]);
            WinMatch(game);
            Assert.Equal(0, game.Close());
        }
        catch (Exception error) when (error is IOException or InvalidOperationException)
        {
            walk.Tell(error.Message);
        }
        walk.ReadLog();
        Assert.True(walk.Troubles is [], string.Join('\n', [.. walk.Troubles, $"The first one's picture is {DoorWalk.Picture}"]));
    }

    [GameFact]
    public void Tmp_match_only()
    {
        using var game = new GameWindow(folder, options: ["--passcode", Passcode]);
        var walk = new DoorWalk(game);
        try
        {
            EnterTown(game);
            EnterMatch(game);
            walk.VisitAll(except: ["RESTART", "RESIGN", "DEV"]);
            WinMatch(game);
            Assert.Equal(0, game.Close());
        }
        catch (Exception error) when (error is IOException or InvalidOperationException)
        {
            walk.Tell(error.Message);
        }
        walk.ReadLog();
        Assert.True(walk.Troubles is [], string.Join('\n', [.. walk.Troubles, $"The first one's picture is {DoorWalk.Picture}"]));
    }

    static void EnterTown(GameWindow game)
    {
        game.Press("PLAY");
        game.Press("I KNOW IT WELL");
        game.Press("Your name");
        game.Key("ctrl+a");
        game.Type("Walker");
        game.Press("Okay");
        game.AwaitThing("Doors/legends");
    }

    static void VisitTown(GameWindow game, DoorWalk walk)
    {
        // Matches begin with these.
        string[] except = ["Match/Text", "START", "READY", "WATCH", "SPECTATE", "Tutorial/PLAY", "goblinTutorial1/Play"];
        walk.VisitAll(except);
        game.Drag(1000, 500, 100, 500);
        game.Drag(1000, 500, 100, 500);
        walk.VisitAll(except);
        for (int i = 0; i < 4; i++)
            game.Drag(100, 500, 1000, 500);
        walk.VisitAll(except);
    }

    // As a developer, who can win it.
    static void EnterMatch(GameWindow game)
    {
        game.Press("altar");
        game.Press("CHOOSE A MATCH");
        game.Press("MULTIPLAYER");
        for (int i = 0; i < 5; i++)
            game.Press("Standing/Text"); // the line about the server hides the developers' door
        game.AwaitThing("Passcode");
        game.Type(Passcode);
        game.Key("Return");
        game.AwaitThing("Tabs/Levels");
        game.Press("close");
        game.Press("back");
        game.Press("PRACTICE/Picture/Inside/Band/Levels/Normal");
        game.Press("Match/Text");
        game.AwaitThing("ShopButton");
    }

    static void WinMatch(GameWindow game)
    {
        game.Press("Menu");
        game.Press("DEV");
        game.Press("Scroll bar");
        game.Press("AUTO WIN");
        game.Press("Game Over/CONTINUE");
        game.Press("Match end/CONTINUE");
        game.Press("Legend rewards/Post game/CONTINUE");
        game.AwaitThing("Doors/legends");
    }
}
