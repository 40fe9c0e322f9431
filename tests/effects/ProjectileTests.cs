/*
 * Sends "p" commands to a running game and checks the flights that result: when they arrive, what
 * they leave behind, and how they are redirected, removed and reused. Tests go through Shoot,
 * which fills in the command, sends it with Say and returns the entry of game.projectiles with
 * that id. The host then advances the flight, and a test looks at hasBeenRemoved and at the effect
 * objects that All finds to tell a hit from a quiet removal.
 */
namespace Tests;

public sealed class ProjectileTests : EffectTest
{
    static int Kind(string projectile) => (int)Tuner.GetProjectileParameter(projectile, "id").Number;

    /// <summary>
    /// The callback more runs after the standard fields and before the speed is filled in, so a
    /// test can add fields or bring its own "m". Sending an id that is still in flight changes that
    /// projectile instead of making a new one.
    /// </summary>
    Projectile Shoot(string projectile, Vector2 from, Vector2 to, int id = 1, Action<Fields>? more = null)
    {
        var data = new Fields().Put("id", id).Put("p", Kind(projectile));
        data.Put("sx", from.X).Put("sy", from.Y).Put("tx", to.X).Put("ty", to.Y);
        more?.Invoke(data);
        if (!data.Has("m"))
            data.Put("m", Tuner.GetProjectileParameter(projectile, "speed").Number);
        Say("p", data);
        return game.projectiles[id];
    }

    // The server measures distances on the ground, which is drawn foreshortened.
    [Theory]
    [InlineData(6, 0)]
    [InlineData(0, 5)]
    [InlineData(-4, 3)]
    [InlineData(5, -1)]
    [InlineData(0.8f, 0.6f)]
    public void Shots_arrive_when_the_server_says_so(float x, float y)
    {
        var shot = Shoot("thorn", new(1, 1), new(1 + x, 1 + y));
        // Dividing y by the ratio turns the drawn offset into ground distance: (6, 0) stays 6
        // long, while (0, 5) becomes 5 / ELLIPSE_RATIO.
        float distance = new Vector2(x, y / Game.ELLIPSE_RATIO).Length(),
            expected = distance / shot.moveSpeed,
            start = Time.Now;
        host.RunUntil(() => shot.hasBeenRemoved);
        Assert.InRange(Time.Now - start, expected * 0.97f - 1 / 60f, expected * 1.03f + 2 / 60f);
        Assert.Single(All<CleanUpAfterTime>()); // the hit
        Assert.Empty(game.projectiles);
    }

    [Fact]
    public void A_shot_follows_its_target_and_hits_it_once()
    {
        Create("creepRanged", 1, x: 0);
        var target = Create("creepMelee", 2, x: 5, isOwn: false);
        var shot = Shoot("creepBolt", default, new(5, 0), more: data => data.Put("s", 1).Put("t", 2));
        host.Run(0.2f);
        // The target leaves the end point named in the command by 2 units, far more than the 0.4
        // allowed below, so a shot that flew straight on would fail.
        target.SetPlace(new(5, 2));
        host.RunUntil(() => shot.hasBeenRemoved);
        Assert.InRange(Vector2.Distance(shot.position, target.position), 0, 0.4f);
        Assert.Single(All<TowerBoltHit>());
    }

    [Fact]
    public void A_flare_goes_on_burning_where_it_lands()
    {
        var flare = Shoot("pyroFlare", default, new(3, 0));
        host.RunUntil(() => flare.hasBeenRemoved);
        host.Run(0.5f);
        // The flare is already removed here, so the fire has to be an object that outlives it.
        var fire = Assert.Single(All<PyroGroundFire>()).Owner;
        Assert.Equal(3, fire.X);
        Assert.Contains(fire.FindAllBelow<Particles>(), flames => flames.Alive.Length > 0);
        host.Run(5);
        Assert.Empty(All<PyroGroundFire>());
    }

    [Fact]
    public void A_shot_is_dropped_when_its_source_dies_before_the_launch()
    {
        var source = Create("creepRanged", 1, x: 0);
        var shot = Shoot("creepBolt", default, new(5, 0), more: data => data.Put("s", 1).Put("l", 1f));
        host.Run(0.5f);
        // With "l" at 1, half a second is still before the launch.
        Assert.All(shot.enableOnLaunch, part => Assert.False(part.IsActive));
        source.Owner.DestroyNow();
        host.Frame();
        Assert.True(shot.hasBeenRemoved);
        Assert.Empty(All<TowerBoltHit>());
    }

    // Timers and commands of its first flight must not affect the second.
    [Fact]
    public void A_reused_projectile_belongs_to_its_new_flight()
    {
        var first = Shoot("creepBolt", default, new(3, 0), more: data => data.Put("m", 30f));
        // 3 units at speed 30 take a tenth of a second, the rest of the time is for the trail.
        host.Run(1.3f); // it has arrived, and its trail has faded
        Assert.False(first.Owner.IsActive);
        int id = 1;
        // At speed 1 these shots need about 9 seconds, so they stay in flight and the loop goes on
        // until the game takes up the first object again. Afterwards id is that of the new flight.
        while (Shoot("creepBolt", default, new(9, 0), ++id, data => data.Put("m", 1f)) != first) { }
        // Id 1 was the first flight's, so this removal must not touch the object under its new id.
        Say("dp", new Fields().Put("id", 1));
        host.Run(3);
        Assert.True(first.Owner.IsActive);
        Assert.Same(first, game.projectiles[id]);
    }

    [Fact]
    public void The_server_can_redirect_and_remove_a_projectile()
    {
        var shot = Shoot("thorn", default, new(9, 0), more: data => data.Put("m", 1f));
        Shoot("thorn", default, new(2, 2), more: data => data.Put("nt", 99));
        Assert.Equal(new(2, 2), shot.endPosition);
        Say("dp", new Fields().Put("id", 1));
        Assert.True(shot.hasBeenRemoved);
        host.Run(0.1f);
        Assert.Empty(All<CleanUpAfterTime>()); // it hit nothing
        Assert.Throws<CommandException>(() => Shoot("thorn", default, default, id: 2, more: data => data.Put("m", 1.0)));
    }
}
