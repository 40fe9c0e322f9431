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
        FillMemory("one");
        Assert.True(shown.IsGone);
        altar.Prepare(1);
        shown = altar.At(1)!;
        FillMemory("two");
        Assert.False(shown.IsGone);
    }

    static void FillMemory(string atlas) => Atlas.Of(atlas, 16384).Add(1, 1, new byte[4]);
}
