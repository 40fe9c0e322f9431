/*
 * Runs whole battles in the simulation and checks how they end or what single spells do.
 * Battlefields supplies the sides, rules and map. Each test begins its own battle, may place or
 * steer legends, lets battle time pass with Run and then reads the state.
 */
using Quorvale.Battlefield;

namespace Tests;

public class BattleTests
{
    [Fact]
    public void The_same_seed_and_orders_end_the_same()
    {
        // Seeds also choose the teams: 7 gives teams 1 and 2, 8 gives 2 and 0. The second
        // assertion shows that the text compared does depend on the seed.
        Assert.Equal(Fight(7), Fight(7));
        Assert.NotEqual(Fight(7), Fight(8));

        static string Fight(uint seed)
        {
            var battle = Battlefields.Begin(seed);
            battle.Run(240);
            return string.Join('\n', battle.Units.Select(unit => $"{unit.Id} {unit.Place} {unit.Health}"));
        }
    }

    [Fact]
    public void Equal_sides_fight_to_the_end_and_both_can_win()
    {
        int[] wins = [0, 0];
        // Seeds 0 to 19 are fought on several threads. Each has its own battle, so only the
        // counters are shared, and they need Interlocked.
        Parallel.For(
            0,
            20,
            seed =>
            {
                var battle = Battlefields.Begin((uint)seed);
                // At most 25 minutes of battle time; Run returns earlier once there is a winner.
                battle.Run(25 * 60);
                Assert.True(battle.Winner != null, $"seed {seed} goes on and on");
                // With sides 0 and 1, one minus the winner is the loser.
                Assert.False(battle.Sides[1 - battle.Winner.Value].Core.IsAlive);
                Interlocked.Increment(ref wins[battle.Winner.Value]);
            }
        );
        // Of 20 battles, 1 to 19 wins mean that neither side takes them all.
        Assert.All(wins, won => Assert.InRange(won, 1, 19));
    }

    [Fact]
    public void The_people_of_a_side_are_paid_alike_whosever_legends_fight()
    {
        var plan = Battlefields.Side(0, 1, isHuman: true);
        plan.Commanders.Add(new("mate", "Mate", IsHuman: true));
        plan.Commanders.Add(new("computer", "Computer", IsHuman: false));
        var battle = new Battle(Battlefields.Rules, Battlefields.Map, new() { Sides = [plan, Battlefields.Side(1, 2, false)] }, 1);
        battle.Run(60);
        var purses = battle.Sides[0].Commanders;
        Assert.True(purses[0].Gold > 500);
        // Compares in pairs: both humans hold the same gold, the computer player holds none.
        Assert.Equal((purses[0].Gold, 0), (purses[1].Gold, purses[2].Gold));
    }

    [Fact]
    public void No_light_circles_the_wand_once_the_last_has_flown()
    {
        // Seed 3 gives side 0 the first team, the only one with a "treeEnt" or an "elvenArcher";
        // with another remainder by three, Find would return null.
        var battle = Battlefields.Begin(seed: 3, isHuman: true);
        var tree = battle.Sides[0].Legends.Find(legend => legend.Rules.Key == "treeEnt")!;
        tree.Directives.Steering.Begin(tree.Commander);
        tree.Spells[0].Cast(new(tree.Place));
        battle.Run(1);
        Assert.True(tree.Effects.Has(EffectKind.TreeEntWisps));
        battle.Run(1.6f);
        Assert.False(tree.Effects.Has(EffectKind.TreeEntWisps));
    }

    [Fact]
    public void An_arrow_strikes_nobody_behind_the_archer()
    {
        var battle = Battlefields.Begin(seed: 3, isHuman: true);
        var archer = battle.Sides[0].Legends.Find(legend => legend.Rules.Key == "elvenArcher")!;
        // All three stand in a line, the archer between the foes, and he aims at the one at -14.
        var foes = battle.Sides[1].Legends;
        (foes[0].Place, archer.Place, foes[1].Place) = (new(-14, 0), new(-15, 0), new(-16, 0));
        // The stun outlasts the second that is run, so the foes do not walk out of line.
        foes.ForEach(foe => foe.Effects.Add(EffectKind.Stun, 9));
        archer.Directives.Steering.Begin(archer.Commander);
        // Raises the archer's level before the cast, which must succeed for the test to mean
        // anything.
        archer.Growth.Reach(5);
        Assert.True(archer.Greatest.Cast(new(foes[0].Place)));
        battle.Run(1);
        Assert.Equal([true, false], foes[..2].Select(foe => foe.Effects.Has(EffectKind.Freeze)));
    }
}
