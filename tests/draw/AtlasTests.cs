/*
 * Checks which pictures the atlas gives up when memory runs short, and that they come back on
 * demand. The tests let 25 seconds pass so that a picture counts as unused, then call FillMemory
 * to force the choice.
 */
namespace Tests;

public class AtlasTests : CoreTest
{
    [Fact]
    public void When_memory_runs_short_unused_pictures_are_dropped_and_redrawn_on_demand()
    {
        var altar = Pictures.Get("art/town/pieces/altar.svg");
        altar.Prepare(1);
        var shown = altar.At(1)!;
        host.Run(25);
        FillMemory();
        Assert.True(shown.IsGone);
        altar.Prepare(1);
        shown = altar.At(1)!;
        FillMemory();
        Assert.False(shown.IsGone);
    }

    [Fact]
    public void A_figure_is_not_drawn_from_pictures_that_were_dropped()
    {
        var chick = new Skeleton(RigModels.Get("art/characters/chick"));
        var painter = new Painter();
        Draw(); // orders its pictures
        Draw();
        Assert.NotEmpty(painter.calls);
        host.Run(25);
        FillMemory();
        // The dropped pictures are ordered again here, so this drawing is empty and only the next
        // one shows the figure.
        Draw();
        Assert.Empty(painter.calls);
        Draw();
        Assert.NotEmpty(painter.calls);
        host.Run(25);
        // Advancing by no time still marks the pictures as used, so they survive although nothing
        // was drawn.
        chick.Advance(0); // it lives on out of view
        FillMemory();
        Draw();
        Assert.NotEmpty(painter.calls);
        host.Run(25);
        chick = new(chick.Model);
        chick.Advance(0); // it has not been seen yet
        FillMemory();
        Draw();
        Assert.NotEmpty(painter.calls);

        void Draw()
        {
            painter.Begin();
            chick.Draw(painter, Matrix4x4.Identity, Color.White);
        }
    }

    static void FillMemory()
    {
        // Each picture takes 16 MiB, so the sixteen of them ask for 256 MiB.
        var pixels = new byte[2048 * 2048 * 4];
        for (int i = 0; i < 16; i++)
            Atlas.Of("large").Add(2048, 2048, pixels);
    }
}
