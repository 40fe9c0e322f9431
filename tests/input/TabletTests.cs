/*
 * Checks that TabletComfortAdjustment shifts and shrinks the card panel on a 1024 × 768 screen,
 * leaves it as it is at 1280 × 720, and is gone after one frame in both cases.
 */
namespace Tests;

public sealed class TabletTests : GameTest
{
    [Theory]
    [InlineData(1280, 720, 0, 1)]
    [InlineData(1024, 768, 99, 0.8f)]
    public void A_narrow_screen_moves_and_scales_the_cards_once(int width, int height, float y, float scale)
    {
        var host = FreshGame.Start(width, height);
        var cards = new SceneObject("Cards", Place.Center(10, 10));
        var adjustment = new SceneObject("Adjustment") { new TabletComfortAdjustment { unitSelectPanel = cards } }.Spawn();
        host.Frame();
        Assert.Equal((y, scale), (cards.Place!.Offset.Y, cards.LocalScale.X));
        Assert.False(adjustment.Exists());
    }
}
