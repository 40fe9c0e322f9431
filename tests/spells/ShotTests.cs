/*
 * Follows projectiles, beams and shells from the server message that starts them to the moment
 * they are gone. Projectiles are looked up by id in game.projectiles and effects by type in the
 * world, while Effect.effectMap must be empty once an effect has ended. Many tests remove a unit
 * in between. Destroying its owner stands for leaving sight, after which a unit with the same id
 * may return, whereas Death is final for what depends on it.
 */
namespace Tests;

// Projectiles with special paths, beams and shields.
public sealed class ShotTests : UnitTest
{
    /// <summary>
    /// Builds the message for a shot by unit 1 from the origin to (x, 0). The last argument goes to
    /// "m" as it is: the card test passes 9 units a second, but the rocket tests pass the flight
    /// time in seconds.
    /// </summary>
    Fields Shot(string kind, int id, float x, float speed) =>
        new Fields()
            .Put("id", id)
            .Put("p", (int)Tuner.GetProjectileParameter(kind, "id").Number)
            .Put("uID", 1)
            .Put("s", 1)
            .Put("sx", 0f)
            .Put("sy", 0f)
            .Put("tx", x)
            .Put("ty", 0f)
            .Put("m", speed);

    [Theory]
    [InlineData(6, 1.1f)]
    [InlineData(-2, 1.1f)]
    [InlineData(1, 0.3f)]
    public void A_rocket_wanders_but_is_there_in_time(float x, float seconds)
    {
        Create("cannonMan", 1, 0);
        var target = Create("ogre", 2, x, isOwn: false);
        Say("up", Shot("cannonRocket", 50, x, seconds).Put("t", 2));
        var rocket = (Rocket)game.projectiles[50];
        // Stops about 0.05 s before the arrival, so that the rocket can be seen close to its
        // target and not yet removed. The 0.1 s afterwards carry it past that moment.
        for (float left = seconds - 0.05f; left > 0; left -= Time.Step)
        {
            var last = rocket.position;
            host.Frame();
            // However it wanders, it must not jump more than 1 in a frame.
            Assert.InRange(Vector2.Distance(rocket.position, last), 0, 1);
        }
        Assert.False(rocket.hasBeenRemoved);
        Assert.InRange(Vector2.Distance(rocket.position, target.position), 0, 1.5f);
        host.Run(0.1f);
        Assert.True(rocket.hasBeenRemoved);
        Assert.Empty(game.projectiles);
    }

    [Fact]
    public void A_rocket_is_fired_even_if_its_cannoneer_falls()
    {
        var cannoneer = Create("cannonMan", 1, 0);
        // The launch is delayed by the 0.3 under "l", and the caster vanishes before it. At 0.4 s
        // the parts that appear on launch must be on.
        Say("up", Shot("cannonRocket", 50, 4, 0.5f).Put("l", 0.3f));
        var rocket = game.projectiles[50];
        cannoneer.Owner.DestroyNow();
        host.Run(0.4f);
        Assert.False(rocket.hasBeenRemoved);
        Assert.All(rocket.enableOnLaunch, part => Assert.True(part.IsActive));
    }

    [Theory]
    [InlineData("cannonRocket")]
    [InlineData("cannonball")]
    public void A_spell_fires_nothing_once_its_caster_has_fallen(string kind)
    {
        var cannoneer = Create("cannonMan", 1, 0);
        // Announces the cast, with the projectile's kind under "up". The shot object exists from
        // the start, and the caster dies 0.2 s into the 1.5 s given here, so it has to go without
        // having been fired.
        Say("a", Shot(kind, 1, 4, 0).Put("up", (int)Tuner.GetProjectileParameter(kind, "id").Number).Put("as", 1.5f));
        var shot = Assert.Single(All<Projectile>());
        host.Run(0.2f);
        cannoneer.Death();
        host.Run(0.1f);
        Assert.True(shot.hasBeenRemoved);
    }

    [Fact]
    public void Roots_find_a_target_that_was_out_of_sight_for_a_moment()
    {
        Create("treeEnt", 1, 0);
        Create("fighter", 2, 4);
        Say(
            "cue",
            new Fields().Put("type", "roots").Put("uID", 1).Put("p", "treeRoots").Put("tx", 4f).Put("ty", 0f).Put("it", 0.6f).Put("tID", 2)
        );
        var roots = Assert.Single(All<TreeRoot>());
        host.Run(0.5f);
        // Gone at 0.5 s and back at 0.6 s as a new object with the same id, 3 higher. The roots
        // can only end at (4, 3) if they look the target up again by id instead of keeping the old
        // unit or the announced point.
        game.units[2].Owner.DestroyNow();
        host.Run(0.1f);
        Create("fighter", 2, 4, y: 3);
        host.Run(1);
        Assert.Equal(new(4, 3), roots.Owner.Position.AsVector2());
    }

    [Fact]
    public void A_card_bursts_once_and_comes_home_when_it_is_called()
    {
        var magician = Create("magician", 1, 0);
        // At speed 9 the 4.5 take 0.5 s, so the burst is there after 0.7 s.
        Say("up", Shot("cardBoomerang", 50, 4.5f, 9).Put("rD", 1.04f).Put("bR", 0.9f));
        host.Run(0.7f);
        var burst = Assert.Single(All<ProjectileBurstImplosion>());
        Assert.All(burst.pieces, card => Assert.InRange(card.Owner.LocalPosition.Length(), 0.4f, 1.1f));
        var cards = (BoomerangProjectile)game.projectiles[50];
        // While the burst shows the cards, the flying ones are hidden; they return with the call
        // home.
        Assert.All(cards.enableOnLaunch, part => Assert.False(part.IsActive));
        host.Run(1.3f);
        Assert.All(burst.pieces, card => Assert.False(card.Owner.IsActive));
        // A message for a known projectile redirects it: "nt" names the unit to fly to. The way
        // back takes 0.5 s again, so it is in flight after 0.2 s and gone after 0.6 s.
        Say("up", new Fields().Put("id", 50).Put("nt", magician.id));
        host.Run(0.2f);
        Assert.All(cards.enableOnLaunch, part => Assert.True(part.IsActive));
        host.Run(0.4f);
        Assert.True(cards.hasBeenRemoved);
        host.Run(2);
        Assert.Empty(All<ProjectileBurstImplosion>());
    }

    [Fact]
    public void A_ray_gets_stronger_and_ends_with_its_target()
    {
        Create("nexus", 1, 0, isOwn: false);
        var struck = Create("fighter", 2, 4);
        Say("e", new Fields().Put("id", 70).Put("p", "laser").Put("f", 1).Put("t", 2));
        var ray = Assert.Single(All<LaserEffect>());
        host.Run(0.5f);
        float first = ray.lineRenderer.EndWidth;
        foreach (var (strength, width) in new[] { (1.3f, 2), (1.6f, 4), (1, 1) })
        {
            Say("e", new Fields().Put("id", 70).Put("c", new Fields().Put("r", strength)));
            // In these samples the width doubles for each 0.3 of strength above 1. It is taken
            // from the first width and not from the last one, so strength 1 restores it exactly.
            Assert.Equal(first * width, ray.lineRenderer.EndWidth);
        }
        // The line's points are relative to the ray's owner, so its place is added to get world
        // coordinates.
        Assert.Equal(struck.position.X, ray.Owner.X + ray.lineRenderer.Points[1].X, 0.01f);
        struck.Owner.DestroyNow();
        host.Run(0.6f);
        // With the target gone the line has shrunk to a single point.
        Assert.Equal(ray.lineRenderer.Points[1], ray.lineRenderer.Points[0]);
        host.Run(2); // its last sound dies away
        Assert.False(ray.Owner.IsActive);
        Assert.Empty(Effect.effectMap);
    }

    // The server announces it once, so it has to survive that somebody is out of sight for a moment.
    [Fact]
    public void A_healing_beam_waits_until_both_its_ends_are_in_sight()
    {
        Create("healer", 1, 0);
        var friend = Create("fighter", 2, 4);
        Say("e", new Fields().Put("id", 70).Put("p", "healingBeam").Put("f", 1).Put("t", 2));
        var beam = Assert.Single(All<HealBeamEffect>());
        host.Run(0.5f);
        Assert.True(beam.lineRenderer.Owner.IsActive);
        friend.Owner.DestroyNow();
        host.Run(3);
        // Only the line is hidden; the effect lives on, or the returning fighter could not bring
        // it back.
        Assert.False(beam.lineRenderer.Owner.IsActive);
        Create("fighter", 2, 3);
        host.Run(0.1f);
        Assert.True(beam.lineRenderer.Owner.IsActive);
        Say("e", new Fields().Put("id", 70).Put("r", true));
        host.Run(1.5f);
        Assert.False(beam.Owner.IsActive);
        Assert.Empty(Effect.effectMap);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_healing_beam_goes_out_when_one_of_its_ends_falls(int fallen)
    {
        Create("healer", 1, 0);
        Create("fighter", 2, 4);
        Say("e", new Fields().Put("id", 70).Put("p", "healingBeam").Put("f", 1).Put("t", 2));
        host.Run(0.5f);
        game.units[fallen].Death();
        host.Run(0.1f);
        // Single demands that the effect still exists, so a fall hides the line without removing
        // the effect.
        Assert.False(Assert.Single(All<HealBeamEffect>()).lineRenderer.Owner.IsActive);
    }

    [Fact]
    public void A_bubble_flies_to_whom_it_protects_and_shows_how_much_is_left()
    {
        Create("healer", 1, 0);
        var friend = Create("fighter", 2, 4);
        Say("e", new Fields().Put("id", 70).Put("p", "shieldStatus").Put("f", 1).Put("t", 2));
        var shield = Assert.Single(All<DivineProtectionEffect>());
        // Starts at the healer at 0 and not at the friend at 4.
        Assert.True(shield.Owner.X < 1);
        host.Run(1);
        Assert.Equal(friend.Owner.X, shield.Owner.X);
        Assert.Equal(friend.Height / 5, shield.Owner.LocalScale.X, 0.001f);
        var colors = new List<Color>();
        foreach (float left in new[] { 70, 69.5f, 30, 29, 0 })
        {
            Say("e", new Fields().Put("id", 70).Put("c", new Fields().Put("t", 100f).Put("v", left)));
            host.Run(0.15f);
            colors.Add(shield.glow.CurrentColor);
        }
        // IndexOf gives the first place with an equal colour, so the list tells which samples
        // share one: 70 and 69.5 look alike, 30 differs from them, and 29 and 0 share a third
        // colour.
        Assert.Equal([0, 0, 2, 3, 3], colors.Select(color => colors.IndexOf(color)));
        Say("e", new Fields().Put("id", 70).Put("r", true));
        host.Run(1);
        Assert.False(shield.Owner.IsActive);
    }

    // Its caster may be out of sight, and a short one must not outlast its spell.
    [Theory]
    [InlineData("shieldStatus", 1.3f)]
    [InlineData("freezeStatus", 0.5f)]
    [InlineData("ironskinStatus", 1)]
    public void A_shell_that_is_removed_at_once_is_soon_gone(string shell, float seconds)
    {
        Create("fighter", 2, 4);
        // No unit has id 99, so the shell must do without its caster.
        Say("e", new Fields().Put("id", 70).Put("p", shell).Put("f", 99).Put("t", 2));
        host.Run(0.1f);
        Assert.True(Assert.Single(All<ShellEffect>()).Owner.LocalScale.X > 0);
        Say("e", new Fields().Put("id", 70).Put("r", true));
        // The time allowed for vanishing differs by shell, down to 0.5 s.
        host.Run(seconds);
        Assert.Empty(Effect.effectMap);
    }
}
