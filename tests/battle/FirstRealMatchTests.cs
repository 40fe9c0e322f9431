/*
 * Plays the level "firstRealGame" with ten seeds, once with a scripted newcomer and once with an
 * idle one, and compares winners and average lengths. PlayAll signs up a newcomer and builds the
 * battles inside one world change, then runs them in parallel outside it. Play sends its orders
 * through Orders and a ClientView, the way a client's orders are taken, rather than moving the
 * legend directly.
 */
using Quorvale.Server;
using Tests;

namespace Quorvale.Battlefield; // where `Unit` is the server's

public class FirstRealMatchTests : ServerTest
{
    const int Players = 10;

    /// <summary>
    /// A battle that reaches this limit ends without a winner, which fails the check on the playing
    /// newcomer. Idle games aren't checked for a winner, so such a one just counts with about 30
    /// minutes.
    /// </summary>
    const float MostMinutes = 30;

    // How often a newcomer gives an order, in battle steps.
    const int Attention = 10;

    [Fact]
    public void A_newcomer_wins_in_good_time_and_much_later_without_lifting_a_finger()
    {
        var played = PlayAll(isPlaying: true);
        Assert.All(played, battle => Assert.Equal(0, battle.Winner));
        Assert.InRange(Minutes(played), 6, 10);
        // If the played games last 8 minutes on average, the idle ones must last more than 11.2.
        Assert.True(Minutes(PlayAll(isPlaying: false)) > 1.4f * Minutes(played));
    }

    static float Minutes(IEnumerable<Battle> battles) => battles.Average(battle => battle.Time / 60);

    List<Battle> PlayAll(bool isPlaying)
    {
        var world = Server.World;
        var battles = world.Change(() =>
        {
            var newcomer = Newcomer.SignUp(world);
            world.Players.Add(newcomer);
            var level = world.Tables.Levels["firstRealGame"];
            var plan = new MatchPlan
            {
                Level = level,
                Difficulty = "normal",
                SideA = [newcomer],
                SideB = [world.Players.Find(level.User!)!],
            };
            return Enumerable.Range(1, Players).Select(Begin).ToList();

            // All battles share the plan and differ only in their seed, 1 to 10.
            Battle Begin(int seed) =>
                new(Battlefields.Rules, Battlefields.Map, new BattlePlans(world, Battlefields.Rules).Of(plan.Make(world.Now)), (uint)seed);
        });
        Parallel.ForEach(battles, battle => Play(battle, isPlaying));
        return battles;
    }

    // Steers one legend: follows the creeps, hits whoever is in reach, and steps back when hurt or shot at by a tower.
    static void Play(Battle battle, bool isPlaying)
    {
        var hero = battle.Sides[0].Legends.First(legend => legend.Directives.Lane == "mid");
        var lane = hero.Army.Lane("mid");
        var broadcaster = new Broadcaster(battle);
        var orders = new Orders(battle, broadcaster);
        var view = new ClientView(battle, hero.Commander, "Ada", 1) { IsReady = true };
        battle.Listener = broadcaster;
        broadcaster.Join(view);
        bool isHurt = false;
        for (int step = 0; battle.Winner == null && battle.Time < MostMinutes * 60; step++)
        {
            battle.Step();
            if (step % Attention != 0 || !hero.IsAlive || battle.Winner != null)
                continue;
            // Two thresholds keep the hero from turning back and forth. With a full health of 1000
            // it counts as hurt below 300, and then stays so until it has 850 again.
            isHurt = hero.Health < hero.FullHealth * (isHurt ? 0.85f : 0.3f);
            bool isShotAt = hero.Army.Other.Towers.Append(hero.Army.Other.Core).Any(tower => tower.Target == hero);
            // The idle newcomer takes control as well and gives no order after that.
            if (view.Steered == null)
                Order("Control", new());
            else if (!isPlaying)
                continue;
            else if (isHurt || isShotAt)
                WalkTo(lane.WayOf(0, hero.Place) - 4);
            else if (Target() is { } foe)
                Order("ControlAttackTarget", new Fields().Put("targetId", foe.Id));
            else
                WalkTo(Front() - 1);
        }

        Unit? Target() =>
            battle
                .Units.Where(unit => unit.IsFoeOf(hero) && unit.IsAlive && unit.CanBeHarmed && hero.Weapon.Reaches(unit, 1))
                .OrderBy(unit => unit is Legend ? 0 : 1)
                .FirstOrDefault(unit => !unit.IsHiddenFrom(0));

        // How far the foremost own creep near the lane has come, seen from side 0. Before there is
        // one, a third of the lane stands in: 20 on a lane of 60, so the hero waits at 19.
        float Front() =>
            battle
                .Units.Where(unit => unit is Creep { Side: 0, IsAlive: true } && lane.DistanceTo(unit.Place) < 3)
                .Select(unit => lane.WayOf(0, unit.Place))
                .DefaultIfEmpty(lane.Length / 3)
                .Max();

        void WalkTo(float way)
        {
            // Stepping back 4 from a way of 2 would give -2, which is clamped to the start of the
            // lane.
            var place = lane.At(0, Math.Clamp(way, 0, lane.Length));
            Order("ControlPosition", new Fields().Put("x", place.X).Put("y", place.Y));
        }

        void Order(string order, Fields more) => orders.Take(view, "u", more.Put("c", order).Put("id", hero.Id));
    }
}
