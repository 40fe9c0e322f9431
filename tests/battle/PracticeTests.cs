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
                shoppers[0] = shoppers[0] with { IsHuman = false };
                return new(Battlefields.Rules, Battlefields.Map, battle, (uint)seed);
            }
        });
        Parallel.ForEach(battles, battle => battle.Run(30 * 60));
        Assert.InRange(battles.Count(battle => battle.Winner == 0), least, most);
    }
}
