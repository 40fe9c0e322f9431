using System.Collections.Concurrent;
using Quorvale.Battlefield;
using Quorvale.Desktop;

namespace Tests;

// Steers a legend along everything that stands on the real map.
public sealed class FreeWalkingTests : CoreTest
{
    // Game units: between the places at an edge where walks begin, from these to the edge, and the length of a walk.
    const float Step = 0.7f,
        Nearness = 0.1f,
        Length = 4;

    // A legend may turn round to leave a corner, and once more to go on.
    const int MostTurns = 4;

    static readonly BattleMap map = Battlefields.Map;

    [Fact]
    public void One_gets_along_every_edge_in_every_direction()
    {
        FreeWalking.Raise(map);
        var ways = new WaysRound();
        var places = Colliders.Running.SelectMany(PlacesAlong).ToList();
        Assert.InRange(places.Count, 500, 5000);
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(
            places,
            place =>
            {
                foreach (var direction in FreeWalking.Directions)
                    if (FaultOf(new(place, direction), ways) is { } fault)
                        faults.Add($"{fault}, from {place} in the direction {direction}");
            }
        );
        Assert.Empty(faults);
    }

    // Along the cliff, where the rail once hung over a narrow ledge, past the nook beside the lower bridge, and out of the corner
    // between the upper one and the bank.
    [Theory]
    [InlineData(-4, -22.95f, 1)]
    [InlineData(4, -22.95f, -1)]
    [InlineData(4, -21.5f, 1)]
    [InlineData(-4, -21, -1)]
    [InlineData(-6, 18.5f, 1)]
    public void One_gets_over_the_bridges_and_on(float start, float height, float direction)
    {
        FreeWalking.Raise(map);
        var walk = new SteeredWalk(new(start, height), new(direction, 0));
        while (!walk.HasStopped && MathF.Abs(walk.Place.X - start) < 8)
            walk.Advance();
        Assert.False(walk.HasStopped, $"stopped at {walk.Place}");
    }

    // On both sides of each edge, as far as one can walk there. The right half of the map mirrors the left one.
    static IEnumerable<Vector2> PlacesAlong(PolygonCollider wall)
    {
        Vector2[] corners = [.. wall.Points.Select(point => Vector2.Transform(point, wall.Owner.Matrix))];
        for (int i = 0; i < corners.Length; i++)
        {
            var (start, edge) = (corners[i], corners[(i + 1) % corners.Length] - corners[i]);
            var aside = new Vector2(-edge.Y, edge.X).Unit * Nearness;
            for (float gone = Step / 2; gone < edge.Length(); gone += Step)
                foreach (var place in (Vector2[])[start + edge.Unit * gone + aside, start + edge.Unit * gone - aside])
                    if (place.X < 0 && map.Ground.IsFree(place) && Colliders.At(place) == null)
                        yield return place;
        }
    }

    static string? FaultOf(SteeredWalk walk, WaysRound ways)
    {
        var (from, last, turns) = (walk.Place, Vector2.Zero, 0);
        while (Vector2.Distance(from, walk.Place) < Length && !walk.HasStopped)
        {
            var before = walk.Place;
            walk.Advance();
            if (Colliders.At(walk.Place) != null)
                return $"inside an obstacle at {walk.Place}";
            if (map.Ground.FreeNear(walk.Place) == null)
                return $"where the server can't follow at {walk.Place}";
            if (Vector2.Dot(walk.Place - before, last) < 0 && ++turns > MostTurns)
                return $"to and fro at {walk.Place}";
            last = walk.Place - before;
        }
        return walk.IsStuck(ways) ? $"stuck at {walk.Place}" : null;
    }
}
