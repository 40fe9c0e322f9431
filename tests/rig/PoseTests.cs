/*
 * Checks the angles and places that a skeleton works out from its keys, on the small figure that
 * Puppet builds. TurnedAfter advances the figure before it reads the body's angle, so a second
 * call in a test goes on from the first.
 */
namespace Tests;

public class PoseTests
{
    /// <summary>
    /// After 1 of 4 seconds "in" has come 0.25 * 0.25 = 0.0625 of the way to 100, and "out" 1 -
    /// 0.75 * 0.75 = 0.4375.
    /// </summary>
    [Theory]
    [InlineData("linear", 25)]
    [InlineData("in", 6.25f)]
    [InlineData("out", 43.75f)]
    [InlineData("inOut", 15.625f)]
    [InlineData("back", 81.71875f)]
    [InlineData("hold", 0)]
    public void A_key_is_reached_by_its_own_easing(string ease, float expected)
    {
        var figure = Puppet.With(Puppet.Turn("nod", 4, false, "0 0 linear", $"4 100 {ease}"));
        figure.Set(0, "nod", loops: false);
        Assert.Equal(expected, figure.TurnedAfter(1), 0.001f);
        Assert.Equal(100, figure.TurnedAfter(5), 0.001f);
    }

    /// <summary>
    /// Halfway to the key at 1 the angle is 10 + (slope at 0 - slope at 1) / 8. The slope at 1 is
    /// -20 / 3; the one at 0 is 40 / 2 = 20 in a loop and 0 otherwise.
    /// </summary>
    [Theory]
    [InlineData(true, 13.3333f)] // the slope at the start comes from the keys on both sides of the seam
    [InlineData(false, 10.8333f)]
    public void A_smooth_loop_goes_on_round_its_end(bool loops, float expected)
    {
        var figure = Puppet.With(Puppet.Turn("sway", 4, loops, "0 0 smooth", "1 20 smooth", "3 -20 smooth", "4 0 smooth"));
        figure.Set(0, "sway", loops);
        Assert.Equal(expected, figure.TurnedAfter(0.5f), 0.001f);
        Assert.Equal(loops ? expected : 0, figure.TurnedAfter(4), 0.001f);
    }

    [Fact]
    public void Bones_and_points_follow_their_parents()
    {
        var figure = Puppet.With(Puppet.Turn("bow", 1, false, "0 90 linear"));
        Bone arm = figure.FindBone("arm")!,
            tip = figure.FindBone("tip")!;
        AssertNear(new(1, 1), arm.Position);
        AssertNear(new(1, 0), tip.Position); // drawn at the arm's right, which hangs down
        figure.Set(0, "bow", loops: false);
        // The body at (0, 1) has turned 90 degrees clockwise, which swings the arm from its right
        // to below it.
        AssertNear(new(0, 0), arm.Position);
        AssertNear(new(-1, 0), tip.Position);
        Assert.Equal(180, MathF.Abs(arm.Angle), 0.001f);
    }

    static void AssertNear(Vector2 expected, Vector2 actual) => Assert.Equal(0, Vector2.Distance(expected, actual), 0.0001f);
}
