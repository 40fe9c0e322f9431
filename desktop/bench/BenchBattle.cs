namespace Quorvale.Desktop;

// A full match fighting in the middle of the screen. There is no server: the benchmark sends its commands.
static class BenchBattle
{
    const int Legends = 10,
        Creeps = 80,
        Structures = 22,
        Shots = 60,
        Effects = 100;

    // Slow enough that units and shots keep moving for the whole measurement.
    const float Speed = 0.02f;

    // A match with nobody in it yet.
    public static Game Open(HeadlessHost host)
    {
        Scenes.Add("Game", GameScene.Create);
        Scenes.Load("Game");
        host.Frame();
        var game = Game.instance!;
        game.Enabled = false; // keeps it from noticing that there is no server
        host.Frame(); // lets the camera move into position
        game.ProcessCommand("start", new Fields().Put("side", 0));
        return game;
    }

    public static Game Begin(HeadlessHost host)
    {
        string[] legends = Bench.LoadTuning();
        var game = Open(host);
        for (int i = 1; i <= Legends + Creeps + Structures; i++)
        {
            string kind =
                i <= Legends ? legends[i % legends.Length]
                : i <= Legends + Creeps ? "creepMelee"
                : "tower";
            var unit = new Fields().Put("id", i).Put("prefab", Tuner.GetUnitParameter(kind, "prefab").Text ?? kind).Put("class", kind);
            game.ProcessCommand("u", At(i, unit.Put("key", $"{i}").Put("tm", i % 2).Put("o", i % 2 == 0).Put("h", 400f).Put("m", 700f)));
            host.Frame();
            game.ProcessCommand("u", new Fields().Put("id", i).Put("x", 5f).Put("y", 0f).Put("l", 1000f).Put("w", Speed));
        }
        int bolt = (int)Tuner.GetProjectileParameter("creepBolt", "id").Number;
        for (int i = 0; i < Shots; i++)
        {
            var shot = new Fields().Put("id", i).Put("p", bolt).Put("m", Speed);
            game.ProcessCommand("p", shot.Put("sx", i % 8 - 4f).Put("sy", i / 8 - 3f).Put("tx", 5f).Put("ty", 0f));
        }
        for (int i = 0; i < Effects; i++)
        {
            var zone = new Fields().Put("p", "mendingCircle").Put("d", 1000f);
            game.ProcessCommand("e", zone.Put("px", i % 10 - 5f).Put("py", i / 10 % 6 - 3f));
        }
        host.Run(2);
        return game;
    }

    // Places units in rows around the centre.
    static Fields At(int number, Fields unit) => unit.Put("x", number % 12 - 6f).Put("y", number / 12 % 6 - 3f).Put("l", 0.1f).Put("w", 2f);
}
