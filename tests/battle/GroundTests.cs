/*
 * Checks the real map in two ways. One test runs four seeded battles in parallel and samples twice
 * a second whether living units stand on free ground and creeps keep near a lane. The other walks
 * the pathfinder's corners home from a grid of places and compares each length with that of the
 * mirrored place for the other side.
 */
using System.Collections.Concurrent;
using Quorvale.Battlefield;
using Ground = Quorvale.Battlefield.Ground;

namespace Tests;

// Where units walk on the real map.
public class GroundTests
{
    static readonly BattleMap map = Battlefields.Map;

    [Fact]
    public void Units_stay_on_the_ground_and_waves_on_their_road()
    {
        // The four battles write to this at the same time, hence the concurrent bag here and
        // Interlocked for the counters.
        var outside = new ConcurrentBag<string>();
        int creeps = 0,
            strays = 0;
        Parallel.For(
            0,
            4,
            seed =>
            {
                var battle = Battlefields.Begin((uint)seed);
                while (battle.Time < 6 * 60)
                {
                    battle.Run(0.5f);
                    foreach (var unit in battle.Units.Where(unit => unit.IsAlive && !unit.Movement.IsRushing))
                    {
                        if (!map.Ground.IsFree(unit.Place))
                            outside.Add($"{unit.Rules.Key} at {unit.Place}");
                        if (unit is not Quorvale.Battlefield.Creep)
                            continue;
                        // Counts sightings, not creeps: one that lives for 20 s is counted about
                        // 40 times.
                        Interlocked.Increment(ref creeps);
                        if (map.Lanes.Values.Min(lane => lane.DistanceTo(unit.Place)) > 2)
                            Interlocked.Increment(ref strays);
                    }
                }
            }
        );
        Assert.Empty(outside);
        // One sighting in 50 may be off the road, so 1000 sightings allow 20 strays.
        Assert.InRange(strays, 0, creeps / 50);
    }

    [Fact]
    public void One_gets_home_from_everywhere_and_both_sides_walk_equally_far()
    {
        const float step = 1.7f;
        // Only positive x is scanned, since the mirrored place covers the other half.
        for (float x = step / 2; x < Ground.Width / 2; x += step)
        for (float y = -Ground.Height / 2; y < Ground.Height / 2; y += step)
        {
            Vector2 place = new(x, y),
                mirrored = new(-x, y);
            if (!map.Ground.IsFree(place) || !map.Ground.IsFree(mirrored))
                continue;
            float far = WayHome(place, 1),
                mirroredFar = WayHome(mirrored, 0);
            Assert.InRange(far - mirroredFar, -2, 2);
        }
    }

    static float WayHome(Vector2 place, int side)
    {
        var home = map.Find("Nexus", side).Place;
        float far = 0;
        for (int corners = 0; place != home; corners++)
        {
            // Next gives one corner at a time, so a route that runs in circles would otherwise
            // never end.
            Assert.True(corners < 60, $"stuck at {place}");
            var next = map.Pathfinder.Next(place, home);
            far += Vector2.Distance(place, next);
            place = next;
        }
        return far;
    }
}
