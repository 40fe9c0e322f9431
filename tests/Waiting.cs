using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Tests;

// Waiting for sockets, threads and other processes, which go by real time.
// What depends on the game's clock alone needs none of this: use HeadlessHost.Run or RunUntil.
static class Waiting
{
    // Generous, so that the tests pass on a busy machine. Only a failing test waits this long.
    public static readonly TimeSpan Deadline = TimeSpan.FromSeconds(60);

    // Calls `meanwhile` (usually a frame) until the condition holds. At the deadline it fails with the condition's source text, `details`,
    // what is on the screen and the log.
    public static void Await(
        Func<bool> condition,
        Action? meanwhile = null,
        IEnumerable<string>? details = null,
        [CallerArgumentExpression(nameof(condition))] string what = ""
    )
    {
        var watch = Stopwatch.StartNew();
        while (!condition())
        {
            if (watch.Elapsed > Deadline)
                Assert.Fail(
                    string.Join('\n', [$"Waited {Deadline.TotalSeconds} s in vain for {what}", .. details ?? [], .. Surroundings()])
                );
            Thread.Sleep(1);
            meanwhile?.Invoke();
        }

        // Without frames there is no game to tell about.
        IEnumerable<string> Surroundings() => meanwhile == null ? [] : [ClickMap.Describe(), .. GameTest.TellLog()];
    }
}
