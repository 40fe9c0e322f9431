/*
 * Shows the screens after a match from made-up results and reads their texts, bars and cards as
 * time passes. Show puts the result into the shared state before it loads the rewards scene, since
 * the scene takes no argument. The tests that need a match, legends, friends or a history set
 * these beforehand. The base class supplies the server object, whose Host moves time, whose Answer
 * is what the client receives and whose Asked lists the requests.
 */
using Quorvale;
using Quorvale.Api.Model;
using Quorvale.Desktop;

namespace Tests;

public sealed class PostMatchTests : RestTest
{
    void Show(MatchRedeemRewardData data)
    {
        State.skins.Set(new() { Skins = [] });
        data.Rewards ??= [];
        State.matchRedeemRewardData = data;
        Scenes.Add("LegendRewards", LegendRewardsScene.Create);
        Scenes.Add("Town", () => []);
        Scenes.Load("LegendRewards");
        server.Host.Run(0.1f);
    }

    [Fact]
    public void The_experience_bar_takes_ten_seconds_a_level_and_rolls_over()
    {
        Show(
            new()
            {
                PreviousLvl = 1,
                PreviousExperience = 250,
                CurrentExperience = 420,
            }
        );
        var bar = World.Find<PostMatchAccountExp>()!;
        server.Host.Run(2.2f);
        Assert.Equal("1", bar.currentLevel.Text);
        // The next level's number is about nine tenths of full size shortly before the rollover;
        // after it, with the bar at 0.4, it is at 0.63.
        Assert.InRange(bar.nextLevel.Owner.LocalScale.X, 0.88f, 0.93f);
        server.Host.Run(5);
        Assert.Equal(("2", "3", 0.63f), (bar.currentLevel.Text, bar.nextLevel.Text, bar.nextLevel.Owner.LocalScale.X));
        Assert.Equal(0.4f, bar.currentBar.Share, 0.001f);
    }

    [Fact]
    public void The_lines_are_counted_one_by_one_and_then_the_legends_with_training_points_appear()
    {
        Tuner.Load(HudTest.Tables);
        string[] owned = ["first", "second", "idle"];
        State.champions.Set(owned.ToDictionary(key => key, key => new Champion { Key = key, ChampionClass = "fighter" }));
        Game.match = new()
        {
            Key = "this",
            DateStarted = "2026-01-01T10:00:00.000Z",
            DateFinished = "2026-01-01T10:12:30.000Z",
            TeamAUsers = [new() { Key = "foe" }],
            TeamALoadoutFrozen = new() { Top = "foe's" },
            TeamBLoadoutFrozen = new() { Top = "first", Mid = "friend's" },
            LegendStatistics =
            [
                new() { LegendKey = "foe's", Deaths = 4 }, // one by a tower
                new() { LegendKey = "first", Kills = 3 },
                new() { LegendKey = "friend's", Deaths = 2 },
            ],
        };
        // The match stands second in the history, behind one without statistics, so taking simply
        // the first would show no kills.
        State.matchHistory.Set([new() { Key = "another", LegendStatistics = [] }, Game.match]);
        Show(
            new()
            {
                PreviousCoins = 1000,
                CurrentCoins = 1330, // five more than the lines explain
                PreviousElo = 1200,
                CurrentElo = 1188,
                Rewards =
                [
                    new() { ReasonTitle = "Victory", Coins = 300 },
                    new() { ReasonTitle = "Without money" },
                    new() { ReasonTitle = "Towers", Coins = 25 },
                    new() { ChampionKey = "first", ChampionTrainingPoints = 2 },
                    new() { ChampionKey = "retired", ChampionTrainingPoints = 2 },
                    new() { ChampionKey = "idle" },
                    new() { ChampionKey = "second", ChampionTrainingPoints = 1 },
                ],
            }
        );
        var screen = World.Find<PostMatchController>()!;
        // The line without money is skipped. After Victory with 300 and Towers with 25, five coins
        // remain unexplained, so TOWERS is still up at the third look, and the counter ends at
        // 1,330 all the same.
        foreach (string reason in new[] { "VICTORY", "TOWERS", "TOWERS" })
        {
            server.Host.Run(0.65f);
            Assert.Equal((reason, true, false), (screen.reasonText.Text, screen.reasonText.Owner.Active, screen.trainingRewards.Active));
        }
        server.Host.Run(4);
        // The kills are the other side's deaths, 4, and not the 3 that the own legends scored,
        // because one fell to a tower. The deaths are those of the own side, 2.
        Assert.Equal("12:30     Kills  4     Deaths  2", screen.reasonText.Text);
        Assert.Equal(["1,330", "0", "1188"], World.FindAll<PostMatchCounter>().Select(counter => counter.currentAmount.Text));
        // The retired legend is left out because the player does not own it. The idle one is owned
        // and appears with +0 although its reward has no points.
        Assert.Equal(["+2", "+0", "+1"], World.FindAll<LegendRewardCard>().Select(card => card.progressionStats.trainingPoints.Text));
        Assert.Equal([true, true], World.FindAll<ChampMiniProfile>().Select(face => face.profile.Enabled));
    }

    [Fact]
    public void The_first_two_strangers_who_are_people_can_be_asked_for_friendship()
    {
        static Profile Player(string key, bool? isAi = false) =>
            new()
            {
                Key = key,
                Username = key,
                IsAi = isAi,
            };
        State.profile.Set(Player("me"));
        State.friends.Set(new() { Friends = [new() { UserKey = "friend" }] });
        // The robot, the player whose IsAi is null, the friend and the player himself are passed
        // over. That leaves foe, mate and third, and only the first two get a card.
        Game.match = new()
        {
            TeamALoadout = "a",
            TeamAUsers = [Player("robot", isAi: true), Player("unknown", isAi: null), Player("foe"), Player("friend")],
            TeamBUsers = [Player("me"), Player("mate"), Player("third")],
        };
        Show(new());
        var cards = World.FindAll<PlayerAddPostMatchCard>();
        Assert.Equal([("foe", false), ("mate", true)], cards.Select(card => (card.usernameText.Text, card.allyPanel.Active)));

        // The refusal comes first because the button disappears once a request is accepted. Both
        // answers have status 200, so the success field alone decides.
        foreach (bool isAccepted in new[] { false, true })
        {
            server.Answer = (200, $$"""{"success": {{(isAccepted ? "true" : "false")}}}""");
            server.Asked.Clear();
            server.Host.Press(cards[1].addFriendButton.Owner);
            server.Host.Run(0.1f);
            Assert.Single(server.Asked, line => line.StartsWith("GET /friend/request/mate"));
            Assert.Equal((!isAccepted, isAccepted), (cards[1].addFriendButton.Owner.Active, cards[1].requestSentPanel.Active));
        }
    }

    [Theory]
    [InlineData("MatchEnd")]
    [InlineData("LegendRewards")]
    public void The_server_goes_on_hearing_from_whoever_looks_at_the_rewards(string scene)
    {
        LoadedPlayer.FillState();
        Scenes.Add("MatchEnd", MatchEndScene.Create);
        Scenes.Add("LegendRewards", LegendRewardsScene.Create);
        Scenes.Add("Town", () => []);
        Scenes.Load(scene);
        server.Host.Run(10);
        // Forgets the requests made while loading, so only those of the following two seconds can
        // prove that polling continues.
        server.Asked.Clear();
        server.Host.Run(2);
        Assert.Contains(server.Asked, line => line.StartsWith("GET /user/state"));
    }
}
