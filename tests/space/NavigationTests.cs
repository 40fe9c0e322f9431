/*
 * Checks path finding on a mesh made of a border polygon and holes, then the agents that walk on
 * it. FindWay fills a list owned by the caller with the corners to walk to, without the start and
 * ending at the destination. Agents are given a mesh and spawned, and they move only while the
 * host runs frames. Their depth of 7 lies outside the mesh's plane and has to survive the walking.
 */
namespace Tests;

public class NavigationTests : CoreTest
{
    static readonly Vector2[] field = [new(-10, -5), new(10, -5), new(10, 5), new(-10, 5)];

    /// <summary>
    /// Corners run clockwise, opposite to those of the field.
    /// </summary>
    static Vector2[] Block(float left, float bottom, float right, float top) =>
        [new(left, bottom), new(left, top), new(right, top), new(right, bottom)];

    /// <summary>
    /// Reused by successive searches, so a call has to replace the earlier contents; the exact
    /// comparisons below would fail on leftovers.
    /// </summary>
    readonly List<Vector2> way = [];

    NavigationAgent Agent(NavigationMesh mesh, float x, float y)
    {
        var owner = new SceneObject("walker") { LocalPosition = new(x, y, 7) };
        var agent = new NavigationAgent { Mesh = mesh, Speed = 2 };
        owner.Add(agent);
        owner.Spawn();
        return agent;
    }

    [Fact]
    public void Ways_go_straight_and_turn_at_corners()
    {
        var mesh = new NavigationMesh(field, [Block(-1, -2, 1, 3)]);
        Assert.True(mesh.FindWay(new(-5, 4), new(5, 4), way));
        Assert.Equal([new(5, 4)], way);
        Assert.True(mesh.FindWay(new(-5, 0), new(5, 0), way));
        // Below the block the way is 4.47 + 2 + 4.47 = 10.9 long, above it 5 + 2 + 5 = 12, so it
        // turns at the lower corners.
        Assert.Equal([new(-1, -2), new(1, -2), new(5, 0)], way);
        Assert.True(mesh.FindWay(new(5, 1), new(-5, 2), way));
        // With these ends the upper way is shorter, about 10.6 against 12.7.
        Assert.Equal([new(1, 3), new(-1, 3), new(-5, 2)], way);
        Assert.True(mesh.FindWay(new(-5, 0), new(0, 2.9f), way)); // leads to the nearest reachable point
        // The target lies 0.1 below the top edge of the block, so the way ends on that edge.
        Assert.Equal(new(0, 3), way[^1]);
    }

    [Fact]
    public void Holes_may_touch_and_overlap_each_other_and_the_border()
    {
        // The first block sticks out of the lower border, the second overlaps it and the third
        // stands on the second. Together they form a wall up to y = 4, which leaves a gap of 1
        // below the upper border.
        var wall = new[] { Block(-1, -6, 1, 0), Block(0, -1, 2, 3), Block(0.5f, 3, 1, 4) };
        var mesh = new NavigationMesh(field, wall);
        Assert.True(mesh.FindWay(new(-5, 0), new(5, 0), way));
        Assert.Contains(new(1, 4), way);
        // One more block from y = 4 past the border closes the gap, and the search reports
        // failure.
        Assert.False(new NavigationMesh(field, [.. wall, Block(0, 4, 3, 9)]).FindWay(new(-5, 0), new(5, 0), way));
    }

    [Fact]
    public void The_nearest_ground_counts_only_within_the_radius()
    {
        var mesh = new NavigationMesh(field, [Block(-1, -2, 1, 3)]);
        Assert.Equal(new(3, 3), mesh.Nearest(new(3, 3), 0));
        // Inside the hole, 0.6 from its left edge, so within the radius of 1.
        Assert.Equal(new(-1, 0), mesh.Nearest(new(-0.4f, 0), 1));
        Assert.Equal(new(10, 5), mesh.Nearest(new(11, 6), 2));
        // The corner (10, 5) is 1.414 away, just beyond 1.4.
        Assert.Null(mesh.Nearest(new(11, 6), 1.4f));
        Assert.Null(mesh.Nearest(new(float.NaN, 0), 100));
    }

    [Fact]
    public void In_the_town_every_meeting_point_can_be_reached()
    {
        var map = Json.Parse(Resources.ReadText("art/town/town.json")!);
        var mesh = new NavigationMesh(Points(map["walkable"]), map["blocked"].Items.Select(Points));
        // Meeting points may lie up to 1 off the ground and are moved onto it. One that is farther
        // off makes the test fail here, at Value.
        Vector2[] places = [.. map["meetingPoints"].Items.Select(p => mesh.Nearest(new(p["x"].Number, p["y"].Number), 1)!.Value)];
        foreach (var from in places)
        foreach (var to in places)
        {
            Assert.True(mesh.FindWay(from, to, way));
            Assert.Equal(to, way[^1]);
            Assert.All(way, corner => Assert.NotNull(mesh.Nearest(corner, 0.001f)));
        }

        static Vector2[] Points(Json list) => [.. list.Items.Select(p => new Vector2(p[0].Number, p[1].Number))];
    }

    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 7f)]
    public void An_agent_walks_at_its_speed_and_comes_to_rest_at_its_destination(float frame)
    {
        var agent = Agent(new(field, [Block(-1, -2, 1, 3)]), -5, 0);
        Assert.True(agent.GoTo(new(5, 0)));
        float fastest = 0;
        for (float t = 0; t < 3; t += frame)
        {
            host.Frame(frame);
            fastest = MathF.Max(fastest, agent.Velocity.Length());
        }
        // The way is 10.9 long and takes about 5.5 s at speed 2. After 3 s the agent has done 6:
        // 4.47 to the first corner and 1.53 along the block, so X is near 0.5. Four more seconds
        // are enough to arrive.
        Assert.Equal(2, fastest, 1e-4);
        Assert.InRange(agent.Owner.X, -1, 1);
        for (float t = 0; t < 4; t += frame)
            host.Frame(frame);
        Assert.Equal((new Vector3(5, 0, 7), Vector2.Zero), (agent.Owner.Position, agent.Velocity));
    }

    [Fact]
    public void An_agent_stops_goes_on_and_is_put_elsewhere()
    {
        var agent = Agent(new(field, []), -5, 0);
        agent.GoTo(new(5, 0));
        host.Run(1);
        agent.Stop();
        // Gives the agent time to come to rest before its place is noted.
        host.Run(0.5f);
        Assert.Equal(default, agent.Velocity);
        float x = agent.Owner.X;
        host.Run(1);
        Assert.Equal(x, agent.Owner.X);
        // Stopping keeps the destination, which is what Resume goes on to.
        Assert.Equal(new(5, 0), agent.Destination);
        agent.Resume();
        host.Run(1);
        Assert.True(agent.Owner.X > x + 1);

        // The point is 0.5 outside the field, so the agent is set down on the border at y = 5. It
        // stays there for a second, so the old destination no longer pulls it.
        Assert.True(agent.Warp(new(0, 5.5f)));
        host.Run(1);
        Assert.Equal(new(0, 5, 7), agent.Owner.Position);
        Assert.False(agent.Warp(new(0, 50)));
        // After a failed Warp the agent is off the mesh and refuses a destination.
        Assert.False(agent.IsOnMesh || agent.GoTo(default));
        agent.Owner.Position = default; // moved back by other code
        host.Frame();
        Assert.True(agent.IsOnMesh);
    }

    [Fact]
    public void Walking_allocates_nothing()
    {
        var mesh = new NavigationMesh(field, [Block(-1, -2, 1, 3)]);
        for (int i = 0; i < 20; i++)
        {
            var agent = Agent(mesh, -5 + i / 4f, -4);
            // New destinations are asked for during the measured run, so the path search is
            // covered as well as the walking. The closures are created before measuring starts.
            agent.Every(1, () => agent.GoTo(new(-agent.Owner.X, agent.Owner.Y)));
        }
        Assert.Equal(0, Allocations.During(() => host.Run(5)));
    }
}
