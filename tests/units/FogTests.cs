/*
 * Measures the opacity of the fog at chosen places after units have been created around them. The
 * first test covers Fog in two resolutions, the second FogOfWar on the battlefield's area. Both
 * need the fog spawned and time or a frame to pass before OpacityAt tells anything about the
 * units.
 */
namespace Tests;

public sealed class FogTests : UnitTest
{
    const float Dark = 0.5f,
        Clear = 0.11f;

    // The coarse fog is painted by different code.
    [Theory]
    [InlineData(80, 1f)]
    [InlineData(48, 1.5f)]
    public void Own_units_clear_the_fog_up_to_the_woods_as_long_as_they_live(int width, float unitsToPixels)
    {
        // The wood covers x from 1.5 to 4.5, so it stands between the legend at 0 and the place at
        // 5, which must stay dark.
        var wood = new PolygonCollider { Layer = "Boundaries", Points = [new(1.5f, -6), new(4.5f, -6), new(4.5f, 6), new(1.5f, 6)] };
        new SceneObject("Wood") { wood }.Spawn();
        var fog = new Fog();
        fog.InitFog(new(width, width), width, unitsToPixels, isOnlyWhatUserCanSee: true);
        new SceneObject("Fog") { fog }.Spawn();
        game.side = 0;
        Create("fighter", 1, 0);
        // The enemy stands at -10, where darkness proves that it clears nothing for the player.
        Create("magician", 2, -10, isOwn: false);
        host.Run(1.5f);
        Assert.InRange(fog.OpacityAt(new(-3, 0)), 0, Clear);
        Assert.Equal((Dark, Dark), (fog.OpacityAt(new(5, 0)), fog.OpacityAt(new(-10, 0))));
        Say("respawn", new Fields().Put("id", 1).Put("t", 8f));
        // Finishes the fog's update without a frame, so the death alone must have darkened the
        // place.
        fog.CompleteUpdateOfFog();
        Assert.Equal(Dark, fog.OpacityAt(new(-3, 0)), 0.001f);
    }

    [Fact]
    public void Fog_that_is_switched_on_shows_at_once_what_is_seen_now()
    {
        var fog = new FogOfWar { map = new BattlefieldMap().Area };
        new SceneObject("Fog") { fog }
            .Spawn()
            .Active = false;
        game.homeBasePosition = new(-20, 0, 0);
        // The unit is created while the fog is inactive, and a single frame after the switch has
        // to be enough.
        Create("fighter", 1, 0);
        fog.Owner.Active = true;
        host.Frame();
        Vector2[] clear = [new(0, 2), new(-25, 0), new(30, 20)]; // near the legend, at home, beyond the field
        Assert.All(clear, place => Assert.InRange(fog.OpacityAt(place), 0, Clear));
        Assert.Equal(Dark, fog.OpacityAt(new(25, 0)));
    }
}
