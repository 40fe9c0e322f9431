/*
 * Runs small battles on the shared test map and measures where units end up when they crowd, leap,
 * walk past a camp or stand in a hazard. Each test places its units by hand, lets the battle step
 * for a while and then compares distances, mostly against Separation.Room. xUnit builds a new
 * instance for each case, so no test sees units that another has moved.
 */
using Tests;

namespace Quorvale.Battlefield; // where `Unit` is the battle's, not the client's

// Figures are drawn larger than their bodies, so units that fight or wait together have to spread.
public class CrowdTests
{
    readonly Battle battle = Battlefields.Begin(isHuman: true);

    [Fact]
    public void All_who_strike_the_same_foe_reach_it_and_can_be_told_apart()
    {
        var lane = battle.Map.Lanes["mid"];
        var middle = lane.At(0, lane.Length / 2);
        var foe = Put("creepBig", 1, middle, factor: 100);
        // The four start 3 to the left of the foe and only 0.1 apart, at 0, -0.1, -0.2 and -0.3,
        // so they nearly cover each other and must spread on the way.
        Unit[] band = [.. Enumerable.Range(0, 4).Select(i => Put("creepMelee", 0, middle - new Vector2(3, 0.1f * i), factor: 100))];
        battle.Run(5);
        Assert.All(band, one => Assert.True(one.Weapon.Reaches(foe, 0.3f), $"{one.Place - foe.Place}"));
        // Comparing each with those before it and with the foe covers every pair once: 6 within
        // the band and 4 with the foe.
        foreach (var (i, one) in band.Index())
        foreach (var other in band[..i].Append(foe))
            Assert.InRange(Vector2.Distance(one.Place, other.Place), 0.75f * Separation.Room(one, other), 10);

        Creep Put(string kind, int side, Vector2 place, float factor)
        {
            var creep = new Creep(battle, battle.Rules.Units[kind], side, lane, place, default, factor);
            battle.Add(creep);
            return creep;
        }
    }

    [Fact]
    public void A_legend_that_its_player_moves_is_pushed_by_nobody()
    {
        var side = battle.Sides[0];
        Legend steered = side.Legends[0],
            other = side.Legends[1];
        steered.Directives.Steering.Begin(side.Commanders[0]);
        steered.Directives.Steering.Push(steered.Place, default);
        var place = other.Place = steered.Place;
        battle.Run(1);
        Assert.Equal(place, steered.Place);
        // Without this the test would also pass if nobody were pushed at all.
        Assert.NotEqual(place, other.Place);
    }

    [Fact]
    public void A_legend_that_leaps_onto_others_lands_beside_them()
    {
        Legend leaper = battle.Sides[0].Legends[0],
            friend = battle.Sides[0].Legends[1],
            foe = battle.Sides[1].Legends[0];
        var lane = battle.Map.Lanes["mid"];
        var place = lane.At(0, lane.Length / 2);
        leaper.Place = place - new Vector2(4, 0);
        friend.Place = place;
        foe.Place = place + new Vector2(0.6f, 0);
        leaper.Movement.Rush(place, speed: 10);
        // Stops with the step that ends the rush, so the distances show the landing itself and not
        // a later drifting apart.
        while (leaper.Movement.IsRushing)
            battle.Step();
        foreach (var other in new[] { friend, foe })
            Assert.InRange(Vector2.Distance(leaper.Place, other.Place), 0.8f * Separation.Room(leaper, other), 3);
    }

    // Both camps lie where the way between two forests is narrow.
    [Theory]
    [InlineData(8.1f, -5.4f, 8.6f, 12)]
    [InlineData(5, -12.7f, -20.6f, -0.5f)]
    public void A_legend_gets_past_a_camp(float x, float y, float toX, float toY)
    {
        battle.Run(battle.Rules.Game.CampFirst + 1);
        var side = battle.Sides[0];
        var legend = side.Legends[0];
        var goal = new Vector2(toX, toY);
        legend.Place = new(x, y);
        // Adds up the path from corner to corner and divides by the speed, which gives the time of
        // an unhindered walk. If that is 2 s, the loop below grants 1.3 * 2 + 1 = 3.6 s, in runs
        // of 1, 1, 1 and 0.6.
        float time = battle.Map.Pathfinder.Path(legend.Place, goal).Aggregate((Far: 0f, At: legend.Place), Add).Far / legend.Speed;
        legend.Directives.Steering.Begin(side.Commanders[0]);
        legend.Directives.Steering.WalkTo(goal);
        for (float left = 1.3f * time + 1; left > 0; left--)
        {
            battle.Run(MathF.Min(1, left));
            legend.Heal(legend.FullHealth); // the camp doesn't let it pass in peace
        }
        Assert.InRange(Vector2.Distance(legend.Place, goal), 0, 1);

        static (float Far, Vector2 At) Add((float Far, Vector2 At) way, Vector2 to) => (way.Far + Vector2.Distance(way.At, to), to);
    }

    [Fact]
    public void A_legend_leaves_burning_ground()
    {
        var legend = battle.Sides[1].Legends[0];
        battle.Run(1);
        var place = legend.Place = battle.Map.Lanes["mid"].At(1, 15);
        battle.Hazards.Add(battle.Sides[0].Legends[0], place, radius: 2, seconds: 4);
        // The ground burns for 4 s, so it is still burning when the distance is taken.
        battle.Run(2);
        Assert.InRange(Ellipse.Distance(place, legend.Place), 2, 4);
    }
}
