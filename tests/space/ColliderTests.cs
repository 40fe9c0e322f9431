namespace Tests;

public class ColliderTests : CoreTest
{
    static T Put<T>(T collider, float x, float y, float angle = 0, float width = 1, float height = 1)
        where T : Collider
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

    [Fact]
    public void Shapes_follow_their_object()
    {
        var circle = Put(new CircleCollider { Radius = 1 }, 10, 0, height: 0.5f);
        Assert.True(circle.Contains(new(10.9f, 0)) && circle.Contains(new(10, -0.4f)));
        Assert.False(circle.Contains(new(10, 0.6f)) || circle.Contains(new(10.8f, 0.4f)));
        circle.Owner.LocalPosition = default;
        circle.Radius = 2;
        Assert.True(circle.Contains(new(-1.9f, 0)));
        Assert.False(circle.Contains(new(10, 0)));

        var triangle = Put(Triangle(), 10, 0, angle: 90, width: -1);
        Assert.True(triangle.Contains(new(9.1f, 0)) && triangle.Contains(new(10.9f, 0.9f)));
        Assert.False(triangle.Contains(new(9.1f, 0.9f)));
        triangle.Points = [];
        Assert.False(triangle.Contains(new(10, 0)));

        var box = Put(new BoxCollider(), 20, 0, angle: 45, width: 2, height: 2);
        Assert.True(box.Contains(new(21.3f, 0)));
        Assert.False(box.Contains(new(20.9f, 0.9f)));
        box.Owner.LocalScale = default;
        Assert.False(box.Contains(new(20, 0)));
    }

    [Fact]
    public void Points_find_what_is_there_and_active_on_the_layer()
    {
        var forest = Put(new BoxCollider { Layer = "Boundaries" }, 0, 0);
        var tower = Put(Triangle(), 0, 0);
        List<Collider> found = [];
        Colliders.At(Vector2.Zero, found);
        Assert.Equal([forest, tower], found);
        Assert.Same(forest, Colliders.At(Vector2.Zero));
        forest.Owner.Active = false;
        Assert.Same(tower, Colliders.At(Vector2.Zero));
        Assert.Null(Colliders.At(Vector2.Zero, "Boundaries"));
        tower.Destroy();
        Assert.Null(Colliders.At(Vector2.Zero));
    }

    [Fact]
    public void A_ray_reports_what_it_hits_first_and_where()
    {
        Put(new BoxCollider { Layer = "far" }, 8, 0);
        var near = Put(new BoxCollider { Layer = "near" }, 4, 0.2f, width: -2, height: 2);
        var hit = Colliders.Ray(Vector2.Zero, new(5, 0), 10)!.Value;
        Assert.Equal((near, new Vector2(3, 0), new Vector2(-1, 0), 3f), (hit.Collider, hit.Point, hit.Normal, hit.Distance));
        Assert.Equal(7.5f, Colliders.Ray(Vector2.Zero, Vector2.UnitX, 10, "far")!.Value.Distance);
        Assert.Null(Colliders.Ray(Vector2.Zero, Vector2.UnitX, 2.9f));
        Assert.Null(Colliders.Ray(Vector2.Zero, -Vector2.UnitX, 10));
        Assert.Null(Colliders.Ray(Vector2.Zero, Vector2.Zero, 10));
    }

    public static TheoryData<Collider, float, Vector2> Slopes =>
        new()
        {
            { Triangle(), 0, new(1, 1) },
            {
                new CircleCollider { Radius = 1 },
                0.4f,
                new(0.6f, 1.6f)
            },
        };

    [Theory]
    [MemberData(nameof(Slopes))]
    public void Normals_stand_upright_on_squashed_and_mirrored_shapes(Collider shape, float height, Vector2 normal)
    {
        Put(shape, 0, 0, width: -1, height: 0.5f);
        var hit = Colliders.Ray(new(5, height), -Vector2.UnitX, 10)!.Value;
        Assert.InRange(Vector2.Distance(hit.Normal, normal.Unit), 0, 1e-5);
        Assert.True(shape.Contains(hit.Point - hit.Normal * 0.001f) && !shape.Contains(hit.Point + hit.Normal * 0.001f));
    }

    [Fact]
    public void A_collider_in_which_the_ray_starts_counts_only_if_asked_for()
    {
        var around = Put(new CircleCollider { Radius = 1 }, 0, 0);
        var behind = Put(new BoxCollider(), 4, 0);
        var hit = Colliders.Ray(Vector2.Zero, Vector2.UnitX, 10)!.Value;
        Assert.Equal((around, 0f, -Vector2.UnitX), (hit.Collider, hit.Distance, hit.Normal));
        Assert.Same(behind, Colliders.Ray(Vector2.Zero, Vector2.UnitX, 10, meetsStart: false)!.Value.Collider);
    }

    [Fact]
    public void Queries_allocate_nothing()
    {
        Put(new CircleCollider(), 5, 0);
        Put(new BoxCollider(), 4, 0);
        Put(Triangle(), 3, 0);
        List<Collider> found = [];
        Assert.Equal(
            0,
            Allocations.During(() =>
            {
                found.Clear();
                Colliders.At(new(3, 0), found);
                Colliders.At(new(9, 0), "none");
                Colliders.Ray(default, Vector2.UnitX, 9, "");
            })
        );
    }
}
