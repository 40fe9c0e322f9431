using System.Numerics;
using Quorvale.Battlefield;
using Ground = Quorvale.Battlefield.Ground;

namespace Quorvale.Desktop;

// How freely a player steers over the battlefield.
static class FreeWalking
{
    // Game units: between the places where walks begin, and the length of a walk that doesn't stop.
    const float Grid = 1,
        Length = 8;

    // Those of the keys.
    public static readonly Vector2[] Directions =
    [
        .. Enumerable.Range(0, 8).Select(eighth => Vector2.Transform(Vector2.UnitX, Matrix3x2.CreateRotation(eighth * MathF.Tau / 8))),
    ];

    // The percentage of walks, from everywhere in all directions, that stop where a person would walk round.
    public static double Measure()
    {
        _ = new HeadlessHost();
        var map = BattleMap.Load(Path.Combine(AppContext.BaseDirectory, "content", "maps", "battlefield.xml"));
        Raise(map);
        var ways = new WaysRound();
        var walks = Places(map).SelectMany(place => Directions.Select(direction => new SteeredWalk(place, direction))).ToList();
        return 100.0 * walks.AsParallel().Count(walk => GetsStuck(walk, ways)) / walks.Count;
    }

    // Puts all that is in a walker's way into the world.
    public static void Raise(BattleMap map)
    {
        Boundaries.Create().Spawn();
        foreach (var building in map.Objects.Where(thing => thing.ColliderRadius > 0))
            new SceneObject(building.Name) { Building.ColliderOf(building.ColliderRadius) }
                .At(building.Place.X, building.Place.Y)
                .Spawn();
    }

    static IEnumerable<Vector2> Places(BattleMap map)
    {
        for (float x = (Grid - Ground.Width) / 2; x < Ground.Width / 2; x += Grid)
        for (float y = (Grid - Ground.Height) / 2; y < Ground.Height / 2; y += Grid)
            if (map.Ground.IsFree(new(x, y)) && Colliders.At(new(x, y)) == null)
                yield return new(x, y);
    }

    static bool GetsStuck(SteeredWalk walk, WaysRound ways)
    {
        for (var from = walk.Place; Vector2.Distance(from, walk.Place) < Length && !walk.HasStopped; )
            walk.Advance();
        return walk.IsStuck(ways);
    }
}
