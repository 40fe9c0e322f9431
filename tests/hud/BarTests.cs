/*
 * Checks the bars above units: what share they show, when they are there, and how large and where
 * they are on the screen. Tests change a unit directly or send a server command with Do, let the
 * host run so that the bar can follow, and then read the bar through unit.healthBar. Places and
 * sizes are compared in world units or converted with the camera's PixelsPerUnit, so the camera
 * has to settle first where the zoom matters.
 */
namespace Tests;

public sealed class BarTests : InputTest
{
    /// <summary>
    /// Needs a unit whose bar has been made, a missing one fails the test here.
    /// </summary>
    static HealthBarDisplay HealthOf(Unit unit) => unit.healthBar!.healthBarComponents!.healthBar;

    [Fact]
    public void What_a_legend_loses_shows_at_once_and_stays_pale_for_a_moment()
    {
        var hero = Game.units[Hero];
        var bar = HealthOf(hero);
        hero.health = 70;
        Host.Run(0.2f);
        // At 0.2 seconds the pale bar still waits at full, at 0.4 it is on its way down, and at
        // the end it has to meet the other exactly.
        Assert.Equal((0.7f, 1f), (bar.bar.Share, bar.catchUpBar.Share));
        Host.Run(0.2f);
        Assert.InRange(bar.catchUpBar.Share, 0.71f, 0.99f);
        Host.Run(2);
        Assert.Equal(0.7f, bar.catchUpBar.Share);
    }

    [Fact]
    public void What_a_unit_lost_out_of_sight_does_not_drain_from_its_bar()
    {
        var foe = Create(7, "hero", new(2, 0));
        Host.Run(0.5f);
        // A moment passes in hiding before the loss. Health and sight then change without a frame
        // between them, so the bar comes back with a loss that it has not shown.
        foe.Hidden = true;
        Host.Run(0.1f);
        foe.health = 40;
        foe.Hidden = false;
        Host.Run(0.1f);
        Assert.Equal((true, 0.4f), (foe.healthBar!.Owner.IsActive, HealthOf(foe).catchUpBar.Share));
    }

    [Fact]
    public void A_bar_is_gone_with_its_unit_and_full_again_when_that_returns()
    {
        var hero = Game.units[Hero];
        hero.health = 0;
        Do("respawn", new Fields().Put("id", Hero).Put("t", 5f));
        Host.Frame();
        Assert.False(hero.healthBar!.Owner.IsActive);
        Do("u", new Fields().Put("id", Hero).Put("x", 0f).Put("y", 0f).Put("l", 0.1f).Put("h", 100f));
        Host.Run(0.1f);
        Assert.True(hero.healthBar.Owner.IsActive);
        Assert.Equal(1, HealthOf(hero).bar.Share);
    }

    [Fact]
    public void A_unit_that_changes_sides_changes_its_colour_and_keeps_one_bar()
    {
        var creep = Create(7, "creepMelee", new(2, 0));
        Host.Frame();
        // Kept as text, because the picture is a different one after the change of sides. The two
        // paths are expected to differ only in "enemy" and "own".
        string foe = HealthOf(creep).bar.Picture!.Path;
        Do("u", new Fields().Put("id", 7).Put("o", true));
        Host.Frame();
        Assert.Equal((foe.Replace("enemy", "own"), 1), (HealthOf(creep).bar.Picture!.Path, creep.healthBar!.Owner.Children.Count));
    }

    // Shields and ice are as large as their unit is tall.
    [Fact]
    public void Nobody_grows_when_a_crowd_moves_the_bars()
    {
        // The four stand from (-0.3, 0) to (0.6, 0.6), close enough for their bars to get in each
        // other's way.
        var crowd = Enumerable.Range(7, 4).Select(id => Create(id, "hero", new(0.3f * (id - 8), 0.2f * (id - 7)))).ToList();
        // ToList measures now. A lazy query would be read only at the end and compare the new
        // heights with themselves.
        var heights = crowd.Select(unit => unit.Height).ToList();
        Host.Run(1);
        // Makes sure that a bar was really pushed up, without which equal heights would prove
        // nothing.
        Assert.Contains(crowd, unit => unit.healthBar!.Owner.LocalPosition.Y > unit.Height + 0.3f);
        Assert.Equal(heights, crowd.Select(unit => unit.Height));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void A_bar_can_be_read_whatever_way_its_unit_looks_and_however_large_it_is(int direction)
    {
        var hero = Game.units[Hero];
        hero.scale = 1.5f;
        // The hero is turned both ways when its bar has long been there, the newcomer before a
        // frame has passed since its creation.
        hero.UpdateDirectionFacing(-direction, force: true);
        hero.UpdateDirectionFacing(direction, force: true);
        var newcomer = Create(7, "hero", new(2, 0));
        newcomer.UpdateDirectionFacing(direction, force: true);
        Host.Run(0.1f);
        // A mirrored bar would have -1 here, and one that grew with the hero 1.5.
        foreach (var unit in new[] { hero, newcomer })
            Assert.Equal(1, unit.healthBar!.Owner.WorldScale.X, 0.001f);
    }

    [Fact]
    public void A_bar_is_as_large_on_the_screen_however_near_the_camera_is()
    {
        // World width times pixels per unit gives the width in pixels.
        float Width() => Shape.BoundsOf(HealthOf(Game.units[Hero]).Owner).Width * Camera.Main!.PixelsPerUnit;

        Host.Run(3);
        float width = Width();
        float zoom = Camera.Main!.PixelsPerUnit;
        UserInterface.instance!.LetGo();
        Host.Run(3);
        // The zoom must have changed, or the equal widths would say nothing.
        Assert.NotEqual(zoom, Camera.Main.PixelsPerUnit);
        Assert.Equal(width, Width(), 0.1f);
    }

    /// <summary>
    /// The second number is how far down from the upper edge the bar must be at that place, in
    /// units of the interface.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 64)] // the score
    [InlineData(0.9f, 178)] // the minimap
    public void The_bar_of_a_unit_fighting_at_the_upper_edge_moves_below_the_hud(float across, float hidden)
    {
        Host.Run(3);
        var camera = Camera.Main!;
        var foe = Create(7, "tower", new(camera.Region.Left + across * camera.Region.Width, camera.Region.Top - 0.5f));
        Host.Run(0.5f);
        // While the tower is unhurt its bar may stay out of view, only the loss of health below
        // brings it down.
        Assert.True(foe.healthBar!.Owner.Y > camera.Region.Top);
        foe.health = 50;
        Host.Run(1);
        // Goes from world units to pixels and then, through Interface.Scale, to units of the
        // interface.
        float belowEdge = (camera.Region.Top - Shape.BoundsOf(HealthOf(foe).Owner).Top) * camera.PixelsPerUnit / Interface.Scale;
        Assert.InRange(belowEdge, hidden, hidden + 30);
    }

    [Fact]
    public void The_bars_of_legends_that_stand_together_stay_close_and_apart()
    {
        Unit[] legends = [Game.units[Hero], Create(7, "hero", new(0.2f, 0.1f)), Create(8, "hero", new(-0.3f, 0.1f))];
        Host.Run(2);
        Box[] bars = [.. legends.Select(AreaOfBar)];
        for (int i = 0; i < bars.Length; i++)
        {
            Assert.True(Vector2.Distance(bars[i].Center, legends[i].Face.Center) < 1.5f);
            // Compares only with the bars before it, so each pair is checked once and the first
            // bar with none.
            Assert.All(bars[..i], other => Assert.True(Box.Common(other, bars[i]).Area < other.Area / 10));
        }
    }

    [Theory]
    [InlineData(0.4f)]
    [InlineData(0.8f)]
    public void A_bar_leaves_the_face_behind_it_free(float y)
    {
        var behind = Create(7, "hero", new(0.1f, y));
        Host.Run(2);
        Assert.True(Box.Common(behind.Face, AreaOfBar(Game.units[Hero])).Area < behind.Face.Area / 2);
    }

    /// <summary>
    /// The room is given in units of the interface, so it is scaled up to pixels and then divided
    /// down to world units. The bar's position is the middle of the box's width and its lower edge.
    /// </summary>
    static Box AreaOfBar(Unit legend)
    {
        var bar = legend.healthBar!;
        var size = HealthBars.Room * (bar.healthBarComponents!.signs!.Scale * Interface.Scale / Camera.Main!.PixelsPerUnit);
        return new(bar.Owner.Position.AsVector2() - new Vector2(size.X / 2, 0), size);
    }

    /// <summary>
    /// Only a unit that isn't a tower and stands half a unit before the legend is put behind it; at
    /// 2 units it keeps its place in front. A greater Z is farther back.
    /// </summary>
    [Theory]
    [InlineData("hero", -0.5f, true)]
    [InlineData("creepMelee", -0.5f, true)]
    [InlineData("hero", -2, false)]
    [InlineData("tower", -0.5f, false)]
    public void Whoever_stands_closely_before_the_own_legend_does_not_hide_it(string kind, float y, bool isBehind)
    {
        var other = Create(7, kind, new(0.3f, y));
        Host.Frame();
        Assert.Equal(isBehind, other.Owner.Position.Z > Game.units[Hero].Owner.Position.Z);
    }
}
