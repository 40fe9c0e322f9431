using Quorvale.Desktop;

namespace Tests;

public sealed class GivesWayTests : InputTest
{
    static readonly Vector2 unseen = new(-1);

    static IEnumerable<CoversFight> PartsOver(Unit legend)
    {
        var camera = Camera.Main!;
        var face = camera.ToScreen(new(legend.Face.Center, 0));
        return CoversFight.All.Where(part => part.Area.Contains(face));
    }

    static float OpacityOf(CoversFight part) => part.Owner.Components.OfType<Group>().Select(group => group.Alpha).DefaultIfEmpty(1).Min();

    [Theory]
    [InlineData(5.5f, 2.6f)] // the minimap
    [InlineData(0, 3)] // the score
    [InlineData(5, -3.5f)] // the spells
    public void A_legend_that_fights_behind_the_hud_shines_through(float x, float y)
    {
        var foe = Create(7, "hero", new(x, y));
        Host.MoveMouse(unseen);
        Host.Run(3);
        Assert.True(Camera.Main!.Region.Contains(foe.Face.Center));
        Assert.All(PartsOver(foe), part => Assert.True(OpacityOf(part) < 0.7f));
    }

    [Fact]
    public void No_crowd_drives_the_own_legend_from_the_middle_or_hides_a_control()
    {
        var dice = new Random(1);
        Host.MoveMouse(unseen);
        for (int crowd = 0; crowd < 20; crowd++)
        {
            var foes = Enumerable.Range(10, dice.Next(1, 8)).ToList();
            var middle = new Vector2(dice.Next(-7, 8), dice.Next(-4, 5));
            foreach (int foe in foes)
                Create(foe, "hero", middle + new Vector2(dice.Next(-2, 3), dice.Next(-2, 3)));
            for (int moment = 0; moment < 4; moment++)
            {
                Host.Run(0.5f);
                Assert.True(ScreenMoments.IsInMiddleHalf(Game.units[Hero]), $"{foes.Count} foes around {middle}");
                Assert.All(CoversFight.All, part => Assert.True(OpacityOf(part) >= (part is GivesWay ? 0.6f : 1), part.Owner.Name));
            }
            foreach (int foe in foes)
                Do("d", new Fields().Put("id", foe).Put("d", true));
        }
    }

    [Fact]
    public void What_the_pointer_is_on_stays_opaque()
    {
        var score = CoversFight.All.Find(part => part.Owner.Name == "Clock")!;
        for (int i = 0; i < 7; i++) // so many that the view cannot avoid them all
            Create(10 + i, "hero", new(i * 2 - 6, 3.4f));
        Host.MoveMouse(unseen);
        Host.Run(2);
        Assert.True(OpacityOf(score) < 0.7f);
        Host.MoveMouse(score.Area.Center);
        Host.Run(1);
        Assert.Equal(1, OpacityOf(score));
    }
}
