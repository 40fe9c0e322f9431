/*
 * Queues 10,000 jobs, half of them with a priority, and checks that all finish in time and that
 * those which measure themselves never overlap.
 */
namespace Tests;

public sealed class BackgroundTests
{
    [Fact]
    public async Task What_can_wait_is_done_one_thing_at_a_time_and_to_the_last()
    {
        int now = 0,
            most = 0;
        void Wait()
        {
            // A second job in here at the same time would raise this to 2.
            most = Math.Max(most, Interlocked.Increment(ref now));
            Thread.SpinWait(500);
            Interlocked.Decrement(ref now);
        }
        var all = Enumerable.Range(0, 10_000).Select(i => i % 2 == 0 ? Background.Run(Wait, priority: 1) : Background.Run(() => { }));
        await Task.WhenAll([.. all]).WaitAsync(TimeSpan.FromSeconds(30));
        Assert.Equal(1, most);
    }
}
