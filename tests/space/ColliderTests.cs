/*
 * Checks point and ray queries against polygon colliders whose owners are moved, turned, scaled or
 * mirrored. Put spawns an owner with the collider on it, after which the static Colliders queries
 * can find it. Expected values follow from the corner points below, carried through scale, then
 * angle, then position.
 */
namespace Tests;

public class ColliderTests : CoreTest
{
    /// <summary>
    /// Spawns the owner at depth 3, while the queries work in two dimensions only. A negative width
    /// mirrors the shape, which also reverses the winding of its corners.
    /// </summary>
    static PolygonCollider Put(PolygonCollider collider, float x, float y, float angle = 0, float width = 1, float height = 1)
    {
        var owner = new SceneObject("obstacle")
        {
            LocalPosition = new(x, y, 3),
            LocalAngle = angle,
            LocalScale = new(width, height, 1),
        };
        owner.Add(collider);
        owner.Spawn();
        return collider;
    }

    static PolygonCollider Triangle() => new() { Points = [new(-1, -1), new(1, -1), new(0, 1)] };

    static PolygonCollider Square(string layer = "") =>
        new() { Layer = layer, Points = [new(-0.5f, -0.5f), new(0.5f, -0.5f), new(0.5f, 0.5f), new(-0.5f, 0.5f)] };

    [Fact]
    public void Shapes_follow_their_object()
    {
        var triangle = Put(Triangle(), 10, 0, angle: 90, width: -1);
        // A local point (x, y) lands on (10 - y, -x) here: the tip (0, 1) goes to (9, 0) and the
        // base to the line x = 11. So 9.1 is inside only close to the axis, while at 10.9 the
        // shape is nearly 2 high.
        Assert.True(triangle.Contains(new(9.1f, 0)) && triangle.Contains(new(10.9f, 0.9f)));
        Assert.False(triangle.Contains(new(9.1f, 0.9f)));
        triangle.Owner.LocalPosition = default;
        Assert.True(triangle.Contains(new(-0.9f, 0)));
        Assert.False(triangle.Contains(new(10, 0)));
        triangle.Points = [];
        Assert.False(triangle.Contains(default));

        var square = Put(Square(), 20, 0, angle: 45, width: 2, height: 2);
        // Side 2 turned by 45 degrees puts a corner at 20 + 1.414, so 21.3 is inside. At (20.9,
        // 0.9) the offsets add up to 1.8, beyond the 1.414 that the slanted edge allows.
        Assert.True(square.Contains(new(21.3f, 0)));
        Assert.False(square.Contains(new(20.9f, 0.9f)));
        // A scale of zero leaves no area, so not even the centre counts as inside.
        square.Owner.LocalScale = default;
        Assert.False(square.Contains(new(20, 0)));
    }

    [Fact]
    public void Points_find_what_is_there_and_active()
    {
        var forest = Put(Square(), 0, 0);
        var tower = Put(Triangle(), 0, 0);
        // Both shapes cover the origin and the one put first is returned. An inactive owner or a
        // destroyed collider drops out without a frame in between.
        Assert.Same(forest, Colliders.At(Vector2.Zero));
        forest.Owner.Active = false;
        Assert.Same(tower, Colliders.At(Vector2.Zero));
        tower.Destroy();
        Assert.Null(Colliders.At(Vector2.Zero));
    }

    [Fact]
    public void A_ray_reports_what_it_hits_first_and_where()
    {
        // The far one is put first, so the nearest hit has to win over the order of creation.
        Put(Square("far"), 8, 0);
        var near = Put(Square("near"), 4, 0.2f, width: -2, height: 2);
        // The direction has length 5, yet the distance is in world units: the near square spans 3
        // to 5, hence 3. Its mirrored width must not turn the normal inwards.
        var hit = Colliders.Ray(Vector2.Zero, new(5, 0), 10)!.Value;
        Assert.Equal((near, new Vector2(3, 0), new Vector2(-1, 0), 3f), (hit.Collider, hit.Point, hit.Normal, hit.Distance));
        // The layer name skips the near square, leaving 8 - 0.5 = 7.5.
        Assert.Equal(7.5f, Colliders.Ray(Vector2.Zero, Vector2.UnitX, 10, "far")!.Value.Distance);
        Assert.Null(Colliders.Ray(Vector2.Zero, Vector2.UnitX, 2.9f));
        Assert.Null(Colliders.Ray(Vector2.Zero, -Vector2.UnitX, 10));
        Assert.Null(Colliders.Ray(Vector2.Zero, Vector2.Zero, 10));
    }

    [Fact]
    public void Normals_stand_upright_on_squashed_and_mirrored_shapes()
    {
        var shape = Put(Triangle(), 0, 0, width: -1, height: 0.5f);
        var hit = Colliders.Ray(new(5, 0), -Vector2.UnitX, 10)!.Value;
        // The scaled edge runs from (1, -0.5) to (0, 0.5), so its normal is (1, 1) made unit
        // length. Scaling the unscaled normal (2, 1) like a point would give (2, 0.5), which is
        // not upright on the edge.
        Assert.InRange(Vector2.Distance(hit.Normal, new Vector2(1, 1).Unit), 0, 1e-5);
        Assert.True(shape.Contains(hit.Point - hit.Normal * 0.001f) && !shape.Contains(hit.Point + hit.Normal * 0.001f));
    }

    [Fact]
    public void A_collider_in_which_the_ray_starts_is_hit_at_once()
    {
        var around = Put(Square(), 0, 0);
        Put(Square(), 4, 0);
        var hit = Colliders.Ray(Vector2.Zero, Vector2.UnitX, 10)!.Value;
        // Inside a shape there is no edge to take a normal from, so it is the reversed ray
        // direction, at distance 0.
        Assert.Equal((around, 0f, -Vector2.UnitX), (hit.Collider, hit.Distance, hit.Normal));
    }

    [Fact]
    public void Queries_allocate_nothing()
    {
        Put(Square(), 4, 0);
        Put(Triangle(), 3, 0);
        Assert.Equal(
            0,
            Allocations.During(() =>
            {
                // A point that hits, a point that misses and a ray, so both outcomes of the point
                // query are measured.
                Colliders.At(new(3, 0));
                Colliders.At(new(9, 0));
                Colliders.Ray(default, Vector2.UnitX, 9, "");
            })
        );
    }
}
