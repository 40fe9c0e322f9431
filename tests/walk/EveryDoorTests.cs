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

    // Small, since the processor draws it and has other tests to run.
    const int Width = 960,
        Height = 540;

    // What ends the match, and the developers' page.
    static readonly string[] inMatch = ["RESTART", "RESIGN", "DEV"];

    readonly string folder = Directory.CreateTempSubdirectory("walk").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [GameFact]
    public void Every_door_opens_and_leads_back_and_a_match_ends_with_its_rewards()
    {
        using var game = new GameWindow(folder, Width, Height, options: ["--passcode", Passcode]);
        var walk = new DoorWalk(game);
        try
        {
            game.AwaitThing("PLAY");
            walk.VisitAll(except: "PLAY");
            EnterTown(game);
            VisitTown(game, walk);
            WatchMatch(game, walk);
            EnterMatch(game);
            walk.VisitAll(inMatch);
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
        // These begin a match.
        string[] except =
        [
            "Match/Text",
            "START",
            "READY",
            "WATCH",
            "SPECTATE",
            "Tutorial/PLAY",
            "TUTORIAL/LESSON 1",
            "goblinTutorial1/Play",
            "Standing/Text",
        ];
        walk.VisitAll(except);
        // the street's left end, then its right one
        foreach (var (from, to, house) in new[] { (50, Width - 50, "Signs/gym"), (Width - 50, 50, "Signs/hall-of-fame") })
        {
            for (int i = 0; i < 5; i++)
                game.Drag(from, Height * 2 / 3, to, Height * 2 / 3);
            game.AwaitThing(house);
            walk.VisitAll(except);
        }
    }

    // Watches one of the matches between simulated players, of which there is always one.
    static void WatchMatch(GameWindow game, DoorWalk walk)
    {
        game.Press("Party/Play/PLAY");
        game.Press("Buttons/WATCH");
        game.Press("Match/WATCH");
        game.AwaitThing("SWITCH SIDES");
        walk.VisitAll(inMatch);
        game.Press("Menu");
        game.Press("RESIGN");
        game.AwaitThing("Doors/legends");
    }

    // As a developer, who can win it.
    static void EnterMatch(GameWindow game)
    {
        game.Press("Party/Play/PLAY");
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
        FillLanes(game);
        game.Press("Match/Text");
        game.AwaitThing("ShopButton");
    }

    // The walk may have hired a legend and retired another one, who stood in a lane.
    static void FillLanes(GameWindow game)
    {
        game.AwaitThing("Lanes/Lane/Card");
        while (game.AwaitRest().Things.FirstOrDefault(thing => thing.IsNamed("Lane/Empty")) is { } lane)
        {
            game.Press(lane);
            var legends = game.AwaitRest().Things;
            var free = legends.First(thing => thing.IsNamed("Legend/Card") && !thing.Text.Trim().Contains(' ')); // else it names a lane
            game.Press(legends.First(thing => thing.IsNamed("Legend/Choice") && thing.X == free.X));
        }
    }

    static void WinMatch(GameWindow game)
    {
        game.Press("Menu");
        game.Press("DEV");
        game.Press("Scroll bar");
        game.Press("AUTO WIN");
        game.Press("Game Over/CONTINUE");
        game.Press("Match end/CONTINUE");
        game.Await(() => game.Look().Scene == "LegendRewards");
        game.Press("CONTINUE");
        game.AwaitThing("Doors/legends");
    }
}
