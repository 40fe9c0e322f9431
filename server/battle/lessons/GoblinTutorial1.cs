/*
 * Scripts a match as a sequence of exercises, with the changes to the battle written between them.
 * Teach is an iterator, so the code after a yield runs only when the next exercise is asked for,
 * and the script relies on that: gold drops once the dummy's exercise is over, and the waves march
 * after the spell. Legends, waves and towers are held back at the start and let loose step by
 * step. Locals such as tower and okays carry state from one exercise to the next.
 */
using System.Numerics;

namespace Quorvale.Battlefield;

// The first match: walk, hit, collect, cast, mind the towers, buy, lead a second legend, and win.
sealed class GoblinTutorial1(Battle battle, Broadcaster broadcaster) : Lesson(battle, broadcaster)
{
    const int Savings = 60;

    Legend Hero => Own.Legends[0];

    /// <summary>
    /// The script needs two legends on the player's side and one among the foes, or these indexes
    /// throw.
    /// </summary>
    Legend Friend => Own.Legends[1];

    protected override int Tasks => 9;

    protected override IEnumerable<Exercise> Teach()
    {
        // Everybody but the hero guards the core. The friend's lane task below counts on this, as
        // it ends when the friend no longer guards.
        foreach (var legend in Own.Legends.Skip(1).Concat(Foes.Legends))
            legend.Directives.GoTo("nex");
        Battle.Waves.IsHalted = Battle.Wild.IsHalted = true;
        foreach (var goal in Foes.Towers)
            goal.Fortify(float.PositiveInfinity); // or the creeps would destroy them before the player can
        Board.Command("gentleFollow");
        Board.Command("hideLaneChangeNotifications");
        Lead(Hero);
        yield return Read("Welcome, commander! I am the herald. I shout, you win. It has worked so far.");

        foreach (var exercise in WalkToFlag(Hero, new(-16.8f, -0.3f)))
            yield return exercise;

        var bob = PutDummy(-13.4f, -0.9f);
        // OrElse topples him after the default 45 seconds, so that the script can't get stuck
        // here.
        yield return new("Topple the dummy")
        {
            Say = "This is Straw Bob. He has volunteered. Walk up to him and hold the Space key until he falls over.",
            PointAt = () => bob,
            Until = () => !bob.IsAlive,
            OrElse = bob.Topple,
        };

        var savings = Battle.Loot.Drop(Savings, bob.Place, Player);
        yield return new("Collect the gold")
        {
            Say = "He has dropped his savings! Click on the gold before somebody honest comes along.",
            Until = () => !Battle.Loot.Holds(savings),
            Meanwhile = ShowWay(Hero, bob.Place),
            Patience = 19, // then the gold comes by itself
        };
        Board.CommandOnce("eraseLine");

        foreach (var exercise in CastSpell(Hero, new(-12.4f, 0.5f), new(-11.8f, -1)))
            yield return exercise;
        Battle.Waves.IsHalted = false;
        Battle.Waves.March();

        // First throws unless the foes have a front tower in the lane "mid".
        var tower = Foes.Towers.First(tower => tower is { IsFront: true, Lane.Name: "mid" });
        // Taken before the message is shown, so that earlier clicks don't count: after 2 of them,
        // only a third ends the wait.
        int okays = Doings.Okays;
        // Has no task and no words. It only gives the player time to read the last line before the
        // camera moves away.
        yield return new() { Until = () => Board.IsQuiet };
        Board.LookAt(tower.Place + new Vector2(0, 0.7f), 1.5f);
        Board.Explain(
            "A goblin tower. It was built in a day, and it hits whoever steps into its ring. It hits creeps first, so let them go first."
        );
        // The camera stays at the tower until LookBack, so the wait ends after 20 seconds even
        // without a click.
        yield return new() { Until = () => Doings.Okays > okays, Patience = 20 };
        Board.LookBack();
        Lead(Hero);
        Alarm(
            () => tower.Target == Hero && !tower.Weapon.IsReady,
            "Ouch! That tower means you. Out of the red ring, and let your creeps go first!"
        );
        // The hand keeps to one creep until it dies. Picking the foremost anew in every step would
        // make it jump whenever one creep overtakes another.
        Creep? leader = null;
        yield return new("Follow the creeps")
        {
            Say = "Walk to the right with your creeps, and stay behind them. They have helmets. You have me.",
            PointAt = () => leader = leader is { IsAlive: true } ? leader : Foremost(tower.Lane!),
            Until = () => !tower.IsAlive || (tower.Target is Creep && Hero.DistanceTo(tower) < 10),
        };

        foreach (var exercise in BuyItem(Hero))
            yield return exercise;

        LetGo();
        yield return new("Choose a legend")
        {
            Say = "You lead two legends! The other one is still at breakfast. Click on its portrait on the left.",
            PointAt = () => Friend.Key,
            Until = () => Doings.ChosenLegend == Friend.Id || Friend.Directives.IsSteered,
        };
        Board.LockTo(Friend);
        // Meanwhile runs in every step, so this flag lets the ring be opened just once. The
        // herald's 13 words take 2.5 + 13 * 0.33 = 6.79 seconds to read, and it opens after that.
        bool isRingOpen = false;
        yield return new("Send it to a lane")
        {
            Say = "Breakfast is over. Choose a lane, and off it goes, all by itself.",
            PointAt = () => Doings.IsChoosingLane ? "LaneTop" : "Lane",
            Until = () => !Friend.Directives.IsGuarding,
            Meanwhile = () =>
            {
                // The signs for lane and stance are hidden while the player steers, so the friend
                // is let go again whenever he takes it over.
                Board.ShowSigns(Friend);
                if (isRingOpen || !Board.IsQuiet)
                    return; // the ring of lanes covers the herald
                isRingOpen = true;
                Board.CommandOnce("SelectTopLane");
            },
            OrElse = () => Friend.Directives.GoTo("top"),
        };
        Board.CommandOnce("doneSelectingLane");
        // Never done, so it always lasts its full 3 seconds.
        yield return new() { Until = () => false, Patience = 3 }; // the player sees it set off

        LetGo();
        Board.Steer(Hero);
        Board.Command("disableGentleFollow");
        Board.Command("showLaneChangeNotifications");
        Board.Command("showRightHudPanel");
        Board.Command("endOfTutorial");
        Board.ShowControl("Menu");
        Board.Track("tutorial_wait_to_destroy_reactor");
        foreach (var goal in Foes.Towers)
            goal.Fortify(0);
        Foes.Legends[0].Directives.GoTo("mid");
        // The hints are set up before the last exercises, because nothing more runs here until
        // those are over. This one keeps still while the hero is dead, at home or on the way
        // there, when a click would be of little use.
        Whenever(
            () =>
                !Board.IsSteering
                && !Hero.Directives.Steering.IsAwaited
                && Hero is { IsAlive: true, IsAtHome: false, Recall.IsRunning: false },
            "Your legend is fighting by itself. Click on its portrait, and you steer it again."
        );
        Whenever(() => !Hero.IsAlive, "That happens to the best. Legends come back, and they are only a little grumpy.");
        Whenever(() => !tower.IsAlive, "One tower less! The next one guards their core. Take your creeps along.");
        Whenever(() => Foes.HasOpenBase, "Their core is open! It stands at the very end of the road, in the middle of their base.");
        yield return Read("School is out! Bring down the goblins' towers one by one, and then their core. I'll be shouting.");
        yield return FreePlay("Destroy the core");
    }

    /// <summary>
    /// The player's living creep furthest to the right, within 2 units of the lane; null if there
    /// is none.
    /// </summary>
    Creep? Foremost(Lane lane) =>
        Battle
            .Units.OfType<Creep>()
            .Where(creep => creep.Side == 0 && creep.IsAlive && lane.DistanceTo(creep.Place) < 2)
            .MaxBy(creep => creep.Place.X);
}
