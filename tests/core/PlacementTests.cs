/*
 * Checks how an object's place in the world is worked out from its parents, and back again when
 * the world place is set or the parent changes. Plain objects use a local position, angle and
 * scale; interface elements also have a Place, which derives their position from an anchor on the
 * parent and follows the parent's size. Near allows for the rounding of turned coordinates.
 */
namespace Tests;

public class PlacementTests : CoreTest
{
    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 1e-4f, $"expected {expected}, got {actual}");

    [Fact]
    public void Children_follow_turns_sizes_and_mirrors()
    {
        var child = new SceneObject("child") { LocalPosition = new(1, 0, 2) };
        var top = new SceneObject("top") { child };
        top.LocalPosition = new(10, 0, 0);
        top.LocalAngle = 90;
        top.LocalScale = new(2, 2, 1);
        // The child's (1, 0, 2) is scaled to (2, 0, 2), turned by 90 degrees to (0, 2, 2) and
        // moved by 10 along x. With the mirrored scale the y becomes -2.
        Near(new(10, 2, 2), child.Position);
        top.LocalScale = new(-2, 2, 1);
        Near(new(10, -2, 2), child.Position);
        child.Position = new(10, 4, 2);
        // The way back: (10, 4, 2) less the parent's position is (0, 4, 2), turned back (4, 0, 2),
        // and divided by the scale -2 in x gives (-2, 0, 2).
        Near(new(-2, 0, 2), child.LocalPosition);
        Near(new(-2, 0, 2), top.ToLocal(child.Position));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(-1, 1)]
    [InlineData(-0.5f, 0.5f)]
    [InlineData(-3, -3)]
    public void Changing_the_parent_keeps_the_place_in_the_world_or_the_place_below_the_parent(float x, float y)
    {
        // In each row x and y have the same magnitude, so turned children are not skewed and an
        // angle with a scale can express their place below either parent.
        var mirrored = new SceneObject("mirrored")
        {
            LocalPosition = new(5, 1, 0),
            LocalAngle = 40,
            LocalScale = new(x, y, 1),
        }.Spawn();
        var other = new SceneObject("other")
        {
            LocalPosition = new(-2, 0, 1),
            LocalAngle = -70,
            LocalScale = new(y, -x, 1),
        }.Spawn();
        var child = new SceneObject("child")
        {
            LocalPosition = new(1, 2, 3),
            LocalAngle = 25,
            LocalScale = new(2, -1, 1),
        };
        mirrored.Add(child);
        // The origin alone would show only the position; the corner also shows a wrong turn, size
        // or mirror.
        Vector3 origin = child.ToWorld(default),
            corner = child.ToWorld(new(1, 2, 0));
        foreach (var parent in new[] { other, null, mirrored })
        {
            child.Parent = parent;
            Near(origin, child.ToWorld(default));
            Near(corner, child.ToWorld(new(1, 2, 0)));
        }
        // The loop ended below the first parent, so the local position is (1, 2, 3) again, and
        // this call carries it over as it is.
        child.SetParent(other, keepWorldPlacement: false);
        Near(new(1, 2, 3), child.LocalPosition);
        // The child now hangs below other, so this would close a ring.
        Assert.Throws<InvalidOperationException>(() => other.Parent = child);
    }

    [Fact]
    public void Interface_elements_hang_on_their_anchors()
    {
        var button = new SceneObject("button", Place.BottomRight(20, 10, 100, 40));
        var label = new SceneObject("label", Place.Fill(left: 8, top: 4));
        button.Add(label);
        var window = new SceneObject("window", Place.Center(0, 0, 400, 300)) { button }.Spawn();
        Span<Vector3> corners = stackalloc Vector3[4];

        button.WorldCorners(corners);
        // The window reaches from (-200, -150) to (200, 150). The button's right edge is 20 inside
        // at 180 and its bottom 10 above at -140; its size of 100 by 40 gives the other corner.
        // Corner 0 is the bottom left, corner 2 the top right.
        Near(new(80, -140, 0), corners[0]);
        Near(new(180, -100, 0), corners[2]);
        label.WorldCorners(corners);
        Near(new(88, -140, 0), corners[0]);
        Near(new(180, -104, 0), corners[2]);

        window.Place!.Size = new(600, 300);
        button.WorldCorners(corners);
        // The right edge moves from 200 to 300, and the button goes with it by 100.
        Near(new(180, -140, 0), corners[0]);

        // after a direct move it keeps its new offset from the anchor
        button.LocalPosition += new Vector3(-50, 0, 0);
        window.Place.Size = new(400, 300);
        // An inset of 20 from the right is an offset of -20; the move by -50 makes it -70.
        Assert.Equal(new(-70, 10), button.Place!.Offset);

        // it stays in place when it is detached from its window
        var before = button.Position;
        button.Parent = null;
        Near(before, button.Position);
        Assert.Equal(new(100, 40), button.Size);
    }

    [Fact]
    public void What_is_put_into_something_of_no_size_grows_with_it()
    {
        var bubble = new SceneObject("bubble") { LocalScale = default }.Spawn();
        var icon = new SceneObject("icon").Spawn();
        icon.Parent = bubble;
        bubble.LocalScale = Vector3.One;
        // A world scale cannot be kept below a parent of scale zero, as that would mean dividing
        // by it. The icon's local scale stays at one instead.
        Assert.Equal(Vector3.One, icon.WorldScale);
    }
}
