/*
 * Feeds commands to a match without a network and checks what becomes of its state. A command is a
 * name and its data, and "ag" bundles several, which ProcessCommand works through in turn, bundles
 * inside bundles included. The tuning is loaded before the game is spawned, and each test gets a
 * game of its own.
 */
namespace Tests;

public sealed class CommandTests : CoreTest
{
    readonly Game game = new();

    public CommandTests()
    {
        Tuner.Load("""{"game": {"ellipseRatio": 0.668}, "units": {}}""");
        new SceneObject("Game") { game }.Spawn();
    }

    static Fields Command(string name, Fields data) => new Fields().Put("c", name).Put("d", data);

    [Fact]
    public void One_bad_command_spoils_nothing_else_in_its_bundle()
    {
        var bundle = new FieldList()
            .Add(Command("t", new Fields().Put("t", 5)))
            .Add(Command("pause", new()))
            .Add(Command("kda", new()))
            .Add(Command("ag", new Fields().Put("a", new FieldList().Add(Command("t", new Fields().Put("t", 60f))))))
            .Add(Command("unheard of", new()));
        var error = Assert.Throws<CommandException>(() => game.ProcessCommand("ag", new Fields().Put("a", bundle)));
        const string failure = "Error in main exception response";
        // The error names the path to the first failure, from the bundle to "t" inside it.
        Assert.StartsWith($"{failure} ag CommandException: {failure} t Engine.FieldException", error.Message);
        // Both effects come from commands after the failed one, the time even from the inner
        // bundle.
        Assert.Equal((true, 60f), (game.isPaused, game.time));
        Expect("response kda");
    }

    [Fact]
    public void Kills_deaths_and_assists_are_counted_by_legend()
    {
        game.side = 1;
        var kill = new Fields()
            .Put("kUnit", "champion")
            .Put("kKey", "hero")
            .Put("kSide", 1)
            .Put("kk", 3)
            .Put("kd", 1)
            .Put("ka", 2)
            .Put("vUnit", "champion")
            .Put("vKey", "foe")
            .Put("vSide", 0)
            .Put("vd", 4)
            .Put("a", new FieldList().Add("helper").Add("hero"));
        game.ProcessCommand("kill", kill);
        // The assists are the 2 sent for the killer plus 1, because hero is also in the list of
        // helpers.
        Assert.Equal((3, 1, 3), KDA("hero"));
        Assert.Equal((0, 4, 0), KDA("foe"));
        Assert.Equal((0, 0, 1), KDA("helper"));

        var all = new FieldList().Add(new Fields().Put("key", "helper").Put("k", 7).Put("d", 8).Put("a", 9));
        game.ProcessCommand("kda", new Fields().Put("champions", all));
        // The totals replace what was counted before: assists are 9, not 1 + 9.
        Assert.Equal((7, 8, 9), KDA("helper"));

        (int, int, int) KDA(string legend) => game.unitStats[legend] is var stats ? (stats.Kills, stats.Deaths, stats.Assists) : default;
    }

    /// <summary>
    /// 3599 is 59 x 60 + 59, the last second before a full hour.
    /// </summary>
    [Theory]
    [InlineData(0, "00:00")]
    [InlineData(65, "01:05")]
    [InlineData(3599, "59:59")]
    public void The_clock_has_four_digits(int seconds, string text) => Assert.Equal(text, Game.FormatTime(seconds));
}
