/*
 * Checks that the renderer leaves out the world's sprite when an interface image covers the whole
 * screen at full opacity, by counting the draw calls a Painter receives.
 */
namespace Tests;

public class CoverTests : InterfaceTest
{
    [Theory]
    [InlineData(1, 1, 0, true)]
    [InlineData(0.9f, 1, 0, false)]
    [InlineData(1, 0.9f, 0, false)]
    [InlineData(1, 1, 2, false)]
    public void The_world_is_not_drawn_behind_what_hides_all_of_it(float opacity, float groupOpacity, float gap, bool isHidden)
    {
        var altar = Pictures.Get("art/town/pieces/altar.svg");
        new SceneObject("World") { new Camera(), new Sprite(altar) }.Spawn();
        Show(
            new("Cover", Place.Fill(left: gap))
            {
                new Group { Alpha = groupOpacity },
                new Image { Color = Color.White.Fade(opacity) },
            }
        );
        var painter = new Painter();
        FrameRenderer.Paint(painter);
        // The cover alone makes one call; a gap of 2 or either opacity at 0.9 lets the sprite add
        // a second.
        Assert.Equal(isHidden ? 1 : 2, painter.calls.Count);
        Assert.True(altar.IsReady); // prepared for when the cover is removed
    }
}
