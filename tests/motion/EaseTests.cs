/*
 * Checks the easing curves at both ends and in small steps between, and then a tween that belongs
 * to an object.
 */
namespace Tests;

public class EaseTests : CoreTest
{
    [Fact]
    public void Every_motion_begins_at_0_and_ends_at_1_without_a_jump()
    {
        foreach (var ease in new[] { Ease.Linear, Ease.In, Ease.Out, Ease.Smooth, Ease.Smoother, Ease.Overshoot, Ease.Elastic })
        {
            Assert.Equal(0, ease(0), 1e-6);
            Assert.Equal(1, ease(1), 1e-6);
            // A step of 0.001 may move the value by 0.03 at most, thirty times as far as the
            // linear curve moves.
            for (float t = 0; t < 1; t += 0.001f)
                Assert.InRange(MathF.Abs(ease(t + 0.001f) - ease(t)), 0, 0.03f);
        }
    }

    [Fact]
    public void A_tween_runs_in_real_seconds_and_ends_with_its_owner()
    {
        var owner = Probe.Spawn();
        // Game time stands still, yet after 0.25 of 0.5 seconds the tween is half way, at 15.
        Time.Scale = 0;
        float value = 0,
            other = 0;
        owner.Tween(10, 20, 0.5f, v => value = v, Ease.Linear);
        Assert.Equal(10, value);
        host.Run(0.25f);
        Assert.Equal(15, value, 0.2);
        host.Run(0.3f);
        Assert.Equal(20, value);
        owner.Tween(0, 1, 0.5f, v => other = v);
        host.Run(0.25f);
        owner.Destroy();
        // The owner goes at half time, so the value stays near 0.5 and never reaches 1.
        host.Run(1);
        Assert.Equal(0.5f, other, 0.1);
    }
}
