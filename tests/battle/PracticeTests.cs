/*
 * Checks how hard practice levels are for a newcomer. The first test plays 24 battles without a
 * steering player and counts the wins; the second only builds a plan and compares the training of
 * the first legends on both sides. Both sign up the newcomer and make the plans inside a world
 * change, and the battles run after it.
 */
using Quorvale.Api.Model;
using Quorvale.Battlefield;
using Quorvale.Server;

namespace Tests;

public class PracticeTests : ServerTest
{
    // The newcomer's legends play and shop by themselves here; a player who steers does better.
    [Theory]
    [InlineData("practiceNormal", 11, 21)]
    [InlineData("practiceInsane", 0, 2)]
    public void A_newcomer_wins_so_many_of_24_against_the_twelve_nearest_in_rating(string level, int least, int most)
    {
        var world = Server.World;
        var battles = world.Change(() =>
        {
            var newcomer = Newcomer.SignUp(world);
            world.Players.Add(newcomer);
            var foes = world
                .Players.All.Where(player => player.IsSimulated)
                .OrderBy(player => (Math.Abs(player.Profile.TrueElo!.Value - newcomer.Profile.TrueElo!.Value), player.Key))
                .Take(12)
                .ToList();
            // Each foe is met twice with different seeds: foes[1] in battles 1 and 13.
            return Enumerable.Range(0, 2 * foes.Count).Select(seed => Meet(foes[seed % foes.Count], seed)).ToList();

            Battle Meet(Player foe, int seed)
            {
                var plan = new MatchPlan
                {
                    Level = world.Tables.Levels[level],
                    Difficulty = "normal",
                    SideA = [newcomer],
                    SideB = [foe],
                };
                var battle = new BattlePlans(world, Battlefields.Rules).Of(plan.Make(world.Now));
                var shoppers = battle.Sides[0].Commanders;
                // This has to happen before the battle is built from the plan, so that the
                // newcomer's legends act by themselves.
                shoppers[0] = shoppers[0] with { IsHuman = false };
                return new(Battlefields.Rules, Battlefields.Map, battle, (uint)seed);
            }
        });
        // A battle without a winner after 30 minutes doesn't count as won.
        Parallel.ForEach(battles, battle => battle.Run(30 * 60));
        Assert.InRange(battles.Count(battle => battle.Winner == 0), least, most);
    }

    [Theory]
    [InlineData("practiceNormal", "player-littleSprout", 20, 0.75f)] // has trained nothing
    [InlineData("level10", "player-littleSprout", 20, 0)]
    public void Drawn_foes_train_almost_as_much_as_the_player(string level, string foe, int trained, float share)
    {
        var world = Server.World;
        var sides = world.Change(() =>
        {
            var player = Newcomer.SignUp(world);
            world.Players.Add(player);
            // Raises all attributes of all the newcomer's legends by the same number of levels, so
            // it doesn't matter which legend the plan puts first.
            foreach (var attribute in player.Legends.SelectMany(legend => legend.Stats!))
                attribute.Current = AttributeLevel.Untrained.Plus(trained).Current;
            var plan = new MatchPlan
            {
                Level = world.Tables.Levels[level],
                Difficulty = "normal",
                SideA = [player],
                SideB = [world.Players.Open(foe)],
            };
            return new BattlePlans(world, Battlefields.Rules).Of(plan.Make(world.Now)).Sides;
        });
        var (own, foes) = (sides[0].Legends[0].Training!, sides[1].Legends[0].Training!);
        // With a share of 0.75 an own value of 40 asks for 30 on the foe's side; with 0 the foe
        // must have no training at all. Values are compared to three decimals.
        Assert.All(Enum.GetValues<Stat>(), stat => Assert.Equal(share * own[stat], foes[stat], 3));
    }
}
