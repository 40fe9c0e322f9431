/*
 * Measures what the engine costs when little happens: the time for an hour of an empty world, and
 * the memory used by a hundred objects with steps, timed calls and sequences.
 */
using System.Diagnostics;

namespace Tests;

// An idle game must cost almost no time and allocate nothing.
public class SteadyTests : CoreTest
{
    sealed class Walker : Component
    {
        public float Way;

        protected internal override void FirstStep() => Every(1, Turn);

        protected internal override void Step() => Owner.LocalPosition += new Vector3(Time.Step, 0, 0);

        void Turn() => Way += Owner.X;
    }

    [Fact]
    public void An_hour_of_empty_game_time_passes_in_under_two_seconds()
    {
        var watch = new Stopwatch();
        int hours = 0;
        // Repeats up to five times until one hour passes in time. The watch restarts each round
        // while the game clock runs on, so the expected time and its tolerance grow with the
        // rounds.
        do
        {
            watch.Restart();
            host.Run(3600);
            Assert.Equal(3600 * ++hours, Time.Now, 0.1 * hours);
        } while (watch.Elapsed.TotalSeconds >= 2 && hours < 5); // others may keep the machine busy
        Assert.True(watch.Elapsed.TotalSeconds < 2, $"it took {watch.Elapsed.TotalSeconds:0.00} s");
    }

    [Fact]
    public void A_steady_frame_allocates_nothing()
    {
        for (int i = 0; i < 100; i++)
        {
            var owner = new SceneObject("walker").Spawn();
            var walker = owner.Add<Walker>();
            walker.Run(Forever());
            owner.Add(new SceneObject("child"));
        }
        // Two seconds include timed calls as well as many rounds of the sequence, so creating and
        // serving a Wait has to be free of allocations too.
        Assert.Equal(0, Allocations.During(() => host.Run(2)));

        static IEnumerable<Wait> Forever()
        {
            while (true)
                yield return Wait.Seconds(0.1f);
        }
    }
}
