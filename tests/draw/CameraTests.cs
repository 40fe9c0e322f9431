/*
 * Checks the order in which sprites are painted, which of them a camera sees, and how places in
 * the world map to the screen. The constructor spawns the camera and cuts a picture of 4 by 2
 * pixels that the tests share. Painting goes through FrameRenderer into a Painter, whose quads and
 * vertices are then read without a window.
 */
namespace Tests;

public class CameraTests : CoreTest
{
    readonly Camera camera = new(); // sees 10 units from bottom to top
    readonly Picture picture;

    public CameraTests()
    {
        new SceneObject("Camera") { camera }.Spawn();
        picture = new PixelTexture(4, 2).Cut(0, 0, 4, 2, Vector2.Zero); // the pivot is the lower left corner
    }

    [Fact]
    public void Layer_then_order_then_depth_decide_what_is_in_front()
    {
        (string Color, int Layer, int Order, float Z)[] sprites =
        [
            ("#060000", 1, 0, 9),
            ("#050000", 0, 1, 9),
            ("#030000", 0, 0, -2),
            ("#010000", 0, 0, 3),
            ("#040000", 0, 0, -2), // on a tie the later one is in front
            ("#020000", 0, 0, 0.5f),
            ("#000000", -1, 5, -9),
        ];
        foreach (var (color, layer, order, z) in sprites)
            new SceneObject(color)
            {
                new Sprite(picture)
                {
                    Color = color,
                    Layer = layer,
                    Order = order,
                },
            }
                .Spawn()
                .Position = new(0, 0, z);
        var painter = new Painter();
        FrameRenderer.Paint(painter);
        // Each sprite's red part is its expected rank, and red is the lowest byte of a vertex
        // colour. A quad has four vertices, so i * 4 is the first of each. Larger z is farther
        // back and is painted earlier.
        Assert.Equal([0, 1, 2, 3, 4, 5, 6], Enumerable.Range(0, painter.quads).Select(i => (int)(painter.vertices[i * 4].Color & 0xFF)));
    }

    [Fact]
    public void A_drawable_that_throws_is_logged_and_the_others_are_drawn()
    {
        new SceneObject("Broken") { new Broken() }.Spawn();
        new SceneObject("Sprite") { new Sprite(picture) }.Spawn();
        host.Run(1);
        Expect("Broken on \"Broken\" failed");
        var painter = new Painter();
        FrameRenderer.Paint(painter);
        Assert.Equal(1, painter.quads);
    }

    /// <summary>
    /// Its bounds lie in the camera's view, so that it is really asked to draw.
    /// </summary>
    sealed class Broken : Drawable
    {
        public override Box Bounds => new(0, 0, 1, 1);

        protected internal override void Draw(Painter painter) => throw new InvalidOperationException();
    }

    [Theory]
    [InlineData(4.9f, 0, false, 1, true)]
    [InlineData(5.1f, 0, false, 1, false)]
    [InlineData(6.9f, 0, true, 1, true)] // it reaches to the left now
    [InlineData(-6.9f, 0, false, 1, true)]
    [InlineData(-6.9f, 0, true, 1, false)]
    [InlineData(-6.9f, 0, false, -1, false)] // mirrored by a negative scale
    [InlineData(5.9f, 90, false, 1, true)] // its upper side is on the left
    [InlineData(6.1f, 90, false, 1, false)]
    public void A_sprite_is_visible_where_its_picture_is(float x, float angle, bool isMirrored, float scale, bool isVisible)
    {
        // The view reaches from -5 to 5. At two pixels per unit the sprite is 2 wide and 1 high,
        // and starts at its pivot: at 4.9 its edge is still inside, at 5.1 no longer. Mirrored at
        // 6.9 it covers 4.9 to 6.9. Turned by 90 degrees its height points left, so at 5.9 it
        // begins at 4.9.
        camera.HalfHeight = 5 * 9 / 16f; // 10 units across
        var sprite = new Sprite(picture) { UnitsPerUnit = 2, IsMirrored = isMirrored };
        var holder = new SceneObject("Sprite") { sprite }.Spawn();
        holder.Position = new(x, 0, 0);
        holder.LocalAngle = angle;
        holder.LocalScale = new(scale, 1, 1);
        Assert.Equal(isVisible, sprite.IsVisibleTo(camera));
        holder.Active = false;
        Assert.False(sprite.IsVisibleTo(camera));
    }

    [Fact]
    public void Places_on_the_screen_count_from_its_lower_left_corner()
    {
        camera.Owner.Position = new(3, -1, 0);
        Assert.Equal(new(640, 360), camera.ToScreen(new(3, -1, 7)));
        // 720 pixels for 10 units make 72 per unit. The point is 1 to the right of the camera and
        // 2 above it, hence 72 and 144 from the middle. Depth does not matter.
        Assert.Equal(new(640 + 72, 360 + 144), camera.ToScreen(new(4, 1, 0)));
        Assert.Equal(new(3 - 640 / 72f, -6, 0), camera.ToWorld(Vector2.Zero));
    }
}
