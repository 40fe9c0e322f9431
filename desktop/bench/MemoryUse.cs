namespace Quorvale.Desktop;

// The resident memory of the real program, played by a new player on a new machine: in the town, in the match that follows, and how it
// has grown after some rounds of town, menus and a match.
static class MemoryUse
{
    const int Rounds = 5;

    // The time until a newly opened screen is fully drawn, and the time until what only the match has shown is freed.
    static readonly TimeSpan settling = TimeSpan.FromSeconds(5),
        tidying = TimeSpan.FromSeconds(20);

    // What leads from the town into menus: all of the HUD, and the buildings that are in sight.
    static readonly string[] doors = ["TownUI/Hud/", "World/Town/Signs/"];

    // In megabytes; the growth is a ratio.
    public static (double Town, double Match, double Growth) Measure()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        try
        {
            using var game = new GameWindow(folder);
            EnterTown(game);
            double town = Megabytes(game),
                match = 0,
                first = 0,
                last = 0;
            for (int round = 0; round < Rounds; round++)
            {
                OpenMenus(game);
                StartMatch(game);
                if (round == 0)
                    match = Megabytes(game);
                LeaveMatch(game);
                if (round is 0 or Rounds - 1)
                    Thread.Sleep(tidying);
                last = Megabytes(game);
                if (round == 0)
                    first = last;
            }
            return (town, match, last / first);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    static double Megabytes(GameWindow game)
    {
        Thread.Sleep(settling);
        return game.Memory / (double)(1 << 20);
    }

    static void EnterTown(GameWindow game)
    {
        game.Press("PLAY");
        game.Press("I KNOW IT WELL");
        game.Press("Your name");
        game.Press("Okay");
        game.AwaitThing("Doors/legends");
    }

    static void OpenMenus(GameWindow game)
    {
        var inSight = game.AwaitRest().Things.Where(thing => doors.Any(thing.Path.StartsWith)).Select(thing => thing.Path);
        foreach (string door in inSight.ToArray())
        {
            game.Press(door);
            game.AwaitRest();
            while (game.Look().Find("Doors/legends") == null)
            {
                game.Key("Escape");
                game.AwaitRest();
            }
        }
    }

    static void StartMatch(GameWindow game)
    {
        game.Press("altar");
        game.Press("CHOOSE A MATCH");
        game.Press("Levels/Normal");
        game.Press("Match/Text");
        game.AwaitThing("ShopButton");
    }

    static void LeaveMatch(GameWindow game)
    {
        game.Press("Menu");
        game.Press("RESIGN");
        game.Press("Yes");
        game.Press("Match end/CONTINUE");
        game.Press("Legend rewards/CONTINUE");
        game.AwaitThing("Doors/legends");
    }
}
