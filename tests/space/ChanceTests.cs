/*
 * Checks the smoothing helper, the noise function and the two random sources by their numeric
 * properties. Smooth.Follow keeps its state in a velocity passed by reference, so successive calls
 * must be handed the same variable. The dice keep theirs behind static members, so the last test
 * seeds them itself before it compares two runs.
 */
namespace Tests;

// Smoothing, noise and chance.
public class ChanceTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    [InlineData(100)]
    public void Following_is_the_same_at_every_frame_rate(int steps)
    {
        Vector2 at = default,
            velocity = default;
        for (int i = 0; i < steps; i++)
            at = Smooth.Follow(at, new(10, -10), ref velocity, 0.5f, 1f / steps);
        // One second has passed whatever the step count. The value agrees with 10 * (1 - 5 * e^-4)
        // = 9.084, a critically damped spring of rate 2 / 0.5.
        Assert.Equal(9.08f, at.X, 0.01);
        Assert.Equal(-at.X, at.Y, 1e-4);
    }

    [Fact]
    public void Following_keeps_to_its_top_speed_and_never_swings_past()
    {
        float at = 0,
            velocity = 0;
        for (int i = 0; i < 60; i++)
        {
            float next = Smooth.Follow(at, 100, ref velocity, 0.2f, 1f / 60, topSpeed: 30);
            // Top speed 30 allows 30 / 60 = 0.5 a frame; the extra 0.01 is for rounding.
            Assert.InRange(next - at, 0, 30.01f / 60);
            at = next;
        }
        Assert.InRange(at, 20, 30);
        // Still fast and only 0.1 away, it must land exactly on the target and lose its velocity
        // instead of overshooting.
        Assert.Equal(at + 0.1f, Smooth.Follow(at, at + 0.1f, ref velocity, 0.2f, 1f / 60));
        Assert.Equal(0, velocity);
        Assert.Equal(at, Smooth.Follow(at, 100, ref velocity, 0, 0));
    }

    [Fact]
    public void Noise_rolls_softly_between_0_and_1()
    {
        float low = 1,
            high = 0,
            steepest = 0;
        for (float x = -50; x < 50; x += 0.01f)
        {
            float here = Noise.At(x, x * 7.3f);
            low = MathF.Min(low, here);
            high = MathF.Max(high, here);
            // A rise of 0.003 over 0.001 means a slope of at most about 3.
            steepest = MathF.Max(steepest, MathF.Abs(Noise.At(x + 0.001f, x * 7.3f) - here));
        }
        Assert.InRange(low, 0, 0.2f);
        Assert.InRange(high, 0.8f, 1);
        Assert.InRange(steepest, 0, 0.003f);
        Assert.Equal(0.5f, Noise.At(3, -8));
    }

    [Fact]
    public void The_same_seed_gives_the_same_game_and_points_fill_their_shapes_evenly()
    {
        Dice.Seed(5);
        var first = (Dice.Share, Dice.Whole(0, 1000), Dice.InSphere, DecorDice.Share);
        Dice.Seed(5);
        // Drawn last in the first run but first here, so equal tuples prove that the two sources
        // don't disturb each other and that Seed resets both.
        float decoration = DecorDice.Share; // drawing it changes nothing in the game
        Assert.Equal(first, (Dice.Share, Dice.Whole(0, 1000), Dice.InSphere, decoration));

        var sum = Vector3.Zero;
        int inner = 0;
        for (int i = 0; i < 10000; i++)
        {
            Assert.Equal(1, Dice.OnCircle.Length(), 1e-5);
            Assert.Equal(1, Dice.OnSphere.Length(), 1e-5);
            sum += Dice.InSphere;
            inner += Dice.InCircle.Length() < 0.5f ? 1 : 0;
        }
        Assert.InRange((sum / 10000).Length(), 0, 0.03f);
        // Half the radius holds a quarter of the area, so about 2500 of 10000 points.
        Assert.InRange(inner, 2300, 2700);
        Assert.Equal(default, Vector2.Zero.Unit);
        Assert.Equal(default, Vector3.Zero.Unit);
    }
}
