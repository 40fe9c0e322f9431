using Quorvale.Battlefield;
using Quorvale.Server;

namespace Tests;

public class PracticeTests : ServerTest
{
    // The newcomer's legends play by themselves here; a player who steers and shops does better.
    [Theory]
    [InlineData("practiceNormal", 3, 10)]
    [InlineData("practiceInsane", 0, 1)]
    public void A_newcomer_wins_so_many_against_the_twelve_nearest_in_rating(string level, int least, int most)
    {
        var world = Server.World;
        var battles = world.Change(() =>
        {
            var newcomer = Newcomer.SignUp(world);
            world.Players.Add(newcomer);
            var foes = world
                .Players.All.Where(player => player.IsSimulated)
                .OrderBy(player => (Math.Abs(player.Profile.TrueElo!.Value - newcomer.Profile.TrueElo!.Value), player.Key));
            return foes.Take(12).Select(Meet).ToList();

            Battle Meet(Player foe, int seed)
            {
                var plan = new MatchPlan
                {
                    Level = world.Tables.Levels[level],
                    Difficulty = "normal",
                    SideA = [newcomer],
                    SideB = [foe],
                };
                var match = plan.Make(world.Now);
                return new(Battlefields.Rules, Battlefields.Map, new BattlePlans(world, Battlefields.Rules).Of(match), (uint)seed);
            }
        });
        Parallel.ForEach(battles, battle => battle.Run(30 * 60));
        Assert.InRange(battles.Count(battle => battle.Winner == 0), least, most);
    }
}
