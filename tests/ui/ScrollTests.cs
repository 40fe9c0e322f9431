/*
 * Checks dragging, gliding, the wheel and the limits of a scroll view. The constructor shows
 * twenty rows of 50 in a view 200 high, so the content can travel 1000 − 200 = 800 units.
 * Position.Y is a share of that way, 1 at the top and 0 at the bottom, and the view starts at the
 * top.
 */
namespace Tests;

public class ScrollTests : InterfaceTest
{
    readonly List<string> clicked = [];
    readonly ScrollView view = new();

    public ScrollTests()
    {
        var list = new SceneObject("Content", Place.TopLeft(0, 0, 200, 0)) { new Column { Fit = Fit.Height } };
        for (int i = 0; i < 20; i++)
        {
            // Declared inside the loop so that each action keeps its own name.
            string name = $"row {i}";
            list.Add(Button(name, Place.Center(200, 50), () => clicked.Add(name)));
        }
        Show(new SceneObject("list", Place.Center(200, 200)) { view, list });
    }

    [Fact]
    public void A_drag_begun_on_a_button_scrolls_and_presses_nothing()
    {
        host.Drag(new(640, 300), new(640, 400));
        Assert.Empty(clicked);
        // 100 of 800 units give 1 − 0.125 = 0.875; the range leaves room for the drag threshold
        // and the glide.
        Assert.InRange(view.Position.Y, 0.8f, 0.95f);
        float before = view.Position.Y;
        host.Run(2);
        Assert.InRange(view.Position.Y, 0.3f, before - 0.01f); // it glides on
        Assert.Equal(default, view.Velocity);
    }

    [Fact]
    public void What_is_scrolled_away_cannot_be_pressed()
    {
        host.Press("row 0");
        view.Position = default;
        host.Frame();
        host.Press("row 19");
        Assert.Equal(["row 0", "row 19"], clicked);
        Assert.Throws<TimeoutException>(() => host.Press("row 0"));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.25f, 0.25f)]
    [InlineData(1.5f, 1)]
    public void A_position_is_kept_between_the_ends(float wanted, float kept)
    {
        view.Position = new(0, wanted);
        host.Run(1);
        Assert.Equal(kept, view.Position.Y, 0.001);
    }

    [Fact]
    public void The_wheel_stops_at_the_end_and_tells_where_it_is()
    {
        var told = new List<float>();
        view.Changed = p => told.Add(p.Y);
        host.MoveMouse(new(640, 360));
        host.Wheel(-30);
        host.Run(2);
        Assert.Equal(0, told[^1]);
        host.Wheel(1);
        host.Run(2);
        // One notch moves 120 units up from the bottom, which is 0.15 of the way.
        Assert.Equal(120 / 800f, told[^1], 0.002);
    }

    [Fact]
    public void A_content_pulled_beyond_its_end_comes_back()
    {
        host.PointerDown(new(640, 360));
        host.PointerDown(new(640, 300));
        host.PointerDown(new(640, 200));
        float top = view.Content.LocalPosition.Y;
        host.PointerUp();
        host.Run(2);
        Assert.True(top < 70);
        // At rest the content's top meets the view's upper edge, half of 200 above its middle.
        Assert.Equal(100, view.Content.LocalPosition.Y, 0.001);
    }
}
