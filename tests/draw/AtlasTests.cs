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

    static void FillMemory()
    {
        var pixels = new byte[2048 * 2048 * 4];
        for (int i = 0; i < 16; i++)
            Atlas.Of("large").Add(2048, 2048, pixels);
    }
}
