/*
 * Checks that a scrolled grid of two hundred buttons with pictures and outlined labels runs
 * without allocating once it has been shown and the pointer has gone down.
 */
namespace Tests;

public class SteadyInterfaceTests : InterfaceTest
{
    [Fact]
    public void Two_hundred_widgets_at_rest_allocate_nothing()
    {
        var list = new SceneObject("Content", Place.TopLeft(0, 0, 900, 0)) { new Grid(80, 30) { Fit = Fit.Height } };
        for (int i = 0; i < 200; i++)
            list.Add(
                new SceneObject($"{i}", Place.Center(0, 0))
                {
                    new Group(),
                    new Button(() => { }),
                    new Image("art/ui/kit/button-second.svg"),
                    new SceneObject("Text", Place.Fill()) { new Label($"{i}") { Outline = 2 } },
                }
            );
        Show(new SceneObject("view", Place.Fill()) { new ScrollView(), list });
        // The pointer is not lifted, so the half second is measured with it held down.
        host.PointerDown(new(100, 600));
        Assert.Equal(0, Allocations.During(() => host.Run(0.5f)));
    }
}
