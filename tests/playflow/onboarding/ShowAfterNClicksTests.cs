/*
 * Checks that ShowAfterNClicks calls its function for clicks that follow each other quickly, and
 * not for clicks with a pause between them.
 */
namespace Tests;

public sealed class ShowAfterNClicksTests : GameTest
{
    [Fact]
    public void Only_a_quick_series_of_clicks_counts()
    {
        var host = FreshGame.Start();
        int calls = 0;
        var sign = new SceneObject("Sign", Place.Center(100, 100))
        {
            new TouchArea(),
            new ShowAfterNClicks { functionToCall = () => calls++ },
        };
        new SceneObject("Screen") { new Canvas(), sign }.Spawn();
        host.Frame();
        void Click(int times)
        {
            for (int i = 0; i < times; i++)
                host.Click(new(640, 360));
        }
        Click(5);
        host.Run(6);
        Click(5);
        Assert.Equal(0, calls);
        // With the five just before they make a series of twelve, enough for two calls.
        Click(7);
        Assert.Equal(2, calls);
    }
}
