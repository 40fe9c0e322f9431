/*
 * Fills the screens after a match from a summary and follows CONTINUE from the match's end through
 * the legend rewards to the town. The constructor registers the three scenes. Tests put the
 * summary into State before they load MatchEnd, run the host until the numbers have settled, and
 * read them by the icon beside them. Further tests cover a summary that does not come and the
 * order of the figures on the picture.
 */
using System.Text.Json;
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

// The screens after a match, filled from the server's summary.
public sealed class RewardTests : GameTest
{
    readonly HeadlessHost host = FreshGame.Start();

    public RewardTests()
    {
        AllowNoServer();
        State.skins.Set(new() { Skins = [] });
        Scenes.Add("MatchEnd", MatchEndScene.Create);
        Scenes.Add("LegendRewards", LegendRewardsScene.Create);
        // The town stays empty, as only the name of the current scene is checked.
        Scenes.Add("Town", () => []);
    }

    /// <summary>
    /// A victory, a defeat, and a summary that has neither a result nor totals, which has to be
    /// titled "Game Over".
    /// </summary>
    public static TheoryData<string, string> Summaries =>
        new()
        {
            {
                "Victory!",
                """
                    {"didWin": true, "previousCoins": 1200, "currentCoins": 1450, "previousGems": 10, "currentGems": 15, "previousElo": 1200,
                    "currentElo": 1216, "previousLvl": 1, "previousExperience": 250, "currentExperience": 1400, "rewards": [
                    {"reasonTitle": "Victory", "coins": 100}, {"reasonTitle": "Towers", "coins": 50, "gems": 5}, {"lootBoxes": 1}]}
                    """
            },
            {
                "Defeat",
                """{"didWin": false, "previousCoins": 0, "currentCoins": 90, "previousGems": 3, "currentGems": 8, "rewards": []}"""
            },
            { "Game Over", """{"rewards": [{"reasonTitle": "Good Fight"}]}""" },
        };

    [Theory]
    [MemberData(nameof(Summaries))]
    public void The_totals_end_where_the_server_has_them(string title, string summary)
    {
        var data = (MatchRedeemRewardData)JsonSerializer.Deserialize(summary, typeof(MatchRedeemRewardData), ApiJson.Default)!;
        State.matchRedeemRewardData = data;
        Scenes.Load("MatchEnd");
        host.Run(12);
        Assert.NotNull(World.Roots.SelectMany(root => root.FindAllBelow<Label>()).FirstOrDefault(label => label.Text == title));
        // A total that the summary lacks is null, and then no number may stand beside its icon.
        Assert.Equal((data.CurrentCoins, data.CurrentGems, data.CurrentElo), (Shown("coin"), Shown("gem"), Shown("Rating")));

        host.Press("CONTINUE");
        host.Run(6);
        // The second screen shows missing coins and gems as 0, but still no number for a missing
        // rating, which now stands beside the trophy.
        Assert.Equal((data.CurrentCoins ?? 0, data.CurrentGems ?? 0, data.CurrentElo), (Shown("coin"), Shown("gem"), Shown("trophy")));
        host.Press("CONTINUE");
        host.Frame();
        Assert.Equal("Town", Scenes.Current);
    }

    [Fact]
    public void What_the_match_has_brought_stands_beside_a_fortune()
    {
        State.matchRedeemRewardData = new() { PreviousCoins = 60_000, CurrentCoins = 60_052 };
        Scenes.Load("MatchEnd");
        host.Run(12);
        var texts = World.FindAll<Label>().Select(label => label.Text).ToList();
        Assert.Contains("60,052", texts);
        // The gain is the difference of the totals, 60,052 - 60,000, and is shown beside a sum a
        // thousand times as large.
        Assert.Contains("+52", texts);
    }

    [Fact]
    public void The_player_can_go_on_when_the_rewards_do_not_come()
    {
        Scenes.Load("MatchEnd");
        host.Run(5);
        // No summary was set. The screen still waits for it after five seconds and lets the player
        // go on by the seventh.
        Assert.Null(ClickMap.Find("CONTINUE"));
        host.Run(2);
        host.Press("CONTINUE");
        host.Run(3.5f);
        host.Press("CONTINUE");
        host.Frame();
        Assert.Equal("Town", Scenes.Current);
    }

    [Fact]
    public void Nobody_hides_a_smaller_legend_on_the_victory_picture()
    {
        string[] team = ["fighter", "blueNinja", "cannonMan", "healer", "giant"]; // a new player's
        Game.loadout = new()
        {
            Top = team[0],
            Jun = team[1],
            Mid = team[2],
            Sup = team[3],
            Adc = team[4],
        };
        // Key and class are the same here, so the names in the loadout lead straight to these
        // profiles.
        foreach (string legend in team)
            Game.legendProfiles[legend] = new() { Key = legend, ChampionClass = legend };
        Tuner.Load(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tables", "tuning.json")));
        Scenes.Load("MatchEnd");
        host.Frame();
        var figures = World.FindAll<PodiumLegends>().Single().Owner.FindAllBelow<FigureImage>();
        var heights = figures.Select(figure => figure.Skeleton.FindBone("top")!.Position.Y).ToList(); // from the back to the front
        // An empty list would count as sorted, so the number of figures is checked first.
        Assert.Equal(team.Length, heights.Count);
        // The figures are listed from the back, so none may reach higher than the one behind it.
        // Equal heights pass, for sorting leaves them as they are.
        Assert.Equal(heights.OrderDescending(), heights);
    }

    static int? Shown(string icon) => Purses.Shown(icon);
}
