using Quorvale.Battlefield;
using Quorvale.Server;

namespace Tests;

public class FirstRealMatchTests : ServerTest
{
    const int Players = 10,
        MostMinutes = 12;

    // How often a newcomer gives an order, in battle steps.
    const int Attention = 20;

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_newcomer_who_only_walks_on_and_hits_wins_nine_times_in_ten_but_not_at_once(int lane)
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

            Battle Begin(int seed) =>
                new(Battlefields.Rules, Battlefields.Map, new BattlePlans(world, Battlefields.Rules).Of(plan.Make(world.Now)), (uint)seed);
        });
        Parallel.ForEach(battles, battle => Play(battle, battle.Sides[0].Legends[lane]));
        Assert.InRange(battles.Count(battle => battle.Winner == 0), Players * 9 / 10, Players);
        Assert.InRange(battles.Average(battle => battle.Time / 60), 5, 10);
    }

    static void Play(Battle battle, Legend hero)
    {
        var broadcaster = new Broadcaster(battle);
        var orders = new Orders(battle, broadcaster);
        var view = new ClientView(battle, battle.Sides[0].Commanders[0], "Ada", 1) { IsReady = true };
        battle.Listener = broadcaster;
        broadcaster.Join(view);
        for (int step = 0; battle.Winner == null && battle.Time < MostMinutes * 60; step++)
        {
            battle.Step();
            if (step % Attention != 0 || !hero.IsAlive)
                continue;
            if (view.Steered == null)
                Order("Control", new());
            else if (battle.Units.FirstOrDefault(unit => unit.Side == 1 && unit.IsAlive && hero.Weapon.Reaches(unit)) is { } foe)
                Order("ControlAttackTarget", new Fields().Put("targetId", foe.Id));
            else
                Order("ControlPosition", new Fields().Put("x", hero.Place.X + 2).Put("y", hero.Place.Y * 0.9f));
        }

        void Order(string order, Fields more) => orders.Take(view, "u", more.Put("c", order).Put("id", hero.Id));
    }
}
