/*
 * Checks which element hears a pointer when elements overlap, move out from under it or belong to
 * the world. Listener builds an element that writes its presses and hovers into the shared list
 * heard, and tests compare that list, so the order of events counts as much as their number.
 * Screen points count from the lower left corner, with the middle at 640, 360.
 */
namespace Tests;

public class PointerTests : InterfaceTest
{
    readonly List<string> heard = [];

    SceneObject Listener(string name, Place place) =>
        new(name, place)
        {
            new TouchArea(),
            new OnPress(p => heard.Add($"{name} pressed"), p => heard.Add($"{name} released")),
            new OnHover(() => heard.Add($"{name} entered"), () => heard.Add($"{name} left")),
        };

    [Fact]
    public void A_press_keeps_its_target_while_another_element_follows_the_drag()
    {
        var button = Listener("button", Place.Center(100, 100));
        Show(
            new SceneObject("pad", Place.Center(600, 600))
            {
                new TouchArea(),
                new OnDrag(p => heard.Add("begin"), p => heard.Add($"drag {p.Step.X}"), p => heard.Add($"end {p.Position.X - p.Start.X}")),
                button,
            }
        );
        host.PointerDown(new(640, 360));
        host.PointerDown(new(645, 360)); // below the drag threshold
        // The step is measured from the last position, 900 − 645 = 255, while the end is measured
        // from the start, 900 − 640 = 260. The button hears that the pointer left, yet it still
        // gets the release.
        host.PointerDown(new(900, 360));
        host.PointerUp();
        Assert.Equal(["button pressed", "button entered", "begin", "drag 255", "button left", "button released", "end 260"], heard);
    }

    [Fact]
    public void The_right_button_is_followed_and_presses_nothing()
    {
        Show(Listener("button", Place.Center(100, 100)));
        host.RightDown(new(640, 360));
        Assert.Equal(PointerPhase.Pressed, Input.RightButton?.Phase);
        host.RightDown(new(650, 360));
        // A second call while the button is down moves the pointer and turns Pressed into Held.
        Assert.Equal(new Pointer(0, new(650, 360), PointerPhase.Held), Input.RightButton);
        host.RightUp();
        Assert.Equal(PointerPhase.Released, Input.RightButton?.Phase);
        host.Frame();
        Assert.Null(Input.RightButton);
        Assert.Equal(["button entered"], heard);
    }

    [Fact]
    public void Several_pointers_press_at_once()
    {
        Show(Listener("stick", Place.BottomLeft(0, 0, 100, 100)));
        Show(Listener("attack", Place.BottomRight(0, 0, 100, 100)));
        host.PointerDown(new(50, 50), pointer: 1);
        host.PointerDown(new(1250, 50), pointer: 2);
        host.PointerUp(1);
        // Lifting the first pointer leaves the second press alone. No hover is told for these
        // numbered pointers, or the list would hold entries for it.
        Assert.Equal(["stick pressed", "attack pressed", "stick released"], heard);
    }

    [Fact]
    public void What_lies_in_front_gets_the_press_and_the_world_what_nothing_stops()
    {
        Show(Listener("behind", Place.Center(400, 400)));
        var group = new Group();
        Show(new SceneObject("front", Place.Center(200, 200)) { group, new TouchArea(), Listener("inside", Place.Fill()) });
        Vector2 middle = new(640, 360);
        Assert.NotNull(Interface.Hit(middle));
        Assert.Null(Interface.Hit(new(10, 10)));

        host.Click(middle);
        // The group now refuses input but still stops it, so the second click reaches nobody. Only
        // when BlocksInput is off as well does the third click get to the element behind, which is
        // why three clicks give two presses.
        group.TakesInput = false;
        host.Click(middle);
        group.BlocksInput = false;
        host.Frame();
        host.Click(middle);
        Assert.Equal(
            ["inside pressed", "inside released", "behind pressed", "behind released"],
            heard.Where(h => h.EndsWith("pressed") || h.EndsWith("released"))
        );
    }

    [Fact]
    public void An_inner_canvas_has_a_drawing_order_of_its_own()
    {
        Show(
            new SceneObject("raised", Place.Center(100, 100))
            {
                new Canvas { Order = 1 },
                Listener("first", Place.Fill()),
            }
        );
        Show(Listener("second", Place.Center(100, 100)));
        var found = new List<SceneObject>();
        canvas.Find<Canvas>()!.Hits(new(640, 360), found);
        // Hits lists from front to back. The later sibling would normally lie in front, but the
        // inner canvas with Order 1 lifts its content over it.
        Assert.Equal(["first", "second"], found.Select(f => f.Name));
    }

    [Fact]
    public void A_tap_area_in_the_world_is_pressed_through_the_camera()
    {
        new SceneObject("camera") { new Camera { HalfHeight = 5 } }
            .Spawn()
            .Position = new(100, 0, 0);
        int taps = 0;
        var unit = new SceneObject("unit")
        {
            new SceneObject("tap", Place.Center(2, 2)) { new Canvas(CanvasKind.World), new Button(() => taps++), new TouchArea() },
        };
        unit.Position = new(103, 0, 0);
        unit.Spawn();
        host.Frame();
        // Ten world units fill 720 pixels, so one unit is 72 pixels and the unit at 103 appears 3
        // × 72 = 216 pixels right of the camera's middle at 100. The area reaches one unit to each
        // side, so the next click, at the middle itself, misses it.
        host.Click(new(640 + 3 * 72, 360));
        host.Click(new(640, 360));
        Assert.Equal(1, taps);
    }
}
