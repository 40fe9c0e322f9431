namespace Tests;

public sealed class GivesWayTests : InputTest
{
    static readonly Vector2 unseen = new(-1);

    static IEnumerable<GivesWay> PartsOver(Unit legend)
    {
        var camera = Camera.Main!;
        var face = camera.ToScreen(new(legend.Face.Center, 0));
        return GivesWay.All.Where(part => part.Area.Contains(face));
    }

    static float OpacityOf(GivesWay part) => part.Owner.Components.OfType<Group>().Min(group => group.Alpha);

    [Theory]
    [InlineData(5.5f, 2.6f)] // the minimap
    [InlineData(0, 3)] // the score
    [InlineData(-6.8f, 1)] // the legends' cards
    [InlineData(5, -3.5f)] // the spells
    public void A_legend_that_fights_behind_the_hud_can_be_seen(float x, float y)
    {
        var foe = Create(7, "hero", new(x, y));
        Host.MoveMouse(unseen);
        Host.Run(3);
        Assert.True(Camera.Main!.Region.Contains(foe.Face.Center));
        Assert.All(PartsOver(foe), part => Assert.True(OpacityOf(part) < 0.5f));
    }

    [Fact]
    public void What_the_pointer_is_on_stays_opaque()
    {
        var score = GivesWay.All.Find(part => part.Owner.Name == "Clock")!;
        for (int i = 0; i < 7; i++) // so many that the view cannot avoid them all
            Create(10 + i, "hero", new(i * 2 - 6, 3.4f));
        Host.MoveMouse(unseen);
        Host.Run(2);
        Assert.True(OpacityOf(score) < 0.5f);
        Host.MoveMouse(score.Area.Center);
        Host.Run(1);
        Assert.Equal(1, OpacityOf(score));
    }
}
