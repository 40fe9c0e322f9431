/*
 * Checks how the tracks of a skeleton play, queue, blend and add up animations. Set starts an
 * animation on a track at once, Queue puts one behind what is there, and Advance moves them on;
 * the tests then read Current and the body's angle. With their single key, raise and flinch hold
 * 40 and 10 degrees, so the angle read tells how far a blend or a fade has come.
 */
namespace Tests;

public class TrackTests : CoreTest
{
    static readonly string rest = Puppet.Turn("rest", 1, true, "0 0 linear"),
        raise = Puppet.Turn("raise", 2, false, "0 40 linear"),
        flinch = Puppet.Turn("flinch", 1, false, "0 10 linear");

    /// <summary>
    /// "raise" lasts 2 seconds. At double pace it ends after 1, and a delay of 1.5 is over after
    /// 0.75. In the loop 2.5 seconds are gone before Queue is called, so the round ends at 4.
    /// </summary>
    [Theory]
    [InlineData(false, 1, 0, 2)] // at its end
    [InlineData(false, 2, 0, 1)]
    [InlineData(false, 2, 1.5f, 0.75f)] // the delay is scaled like the previous animation
    [InlineData(false, 1, 3, 3)] // the last pose is held until then
    [InlineData(true, 1, 0, 4)] // at the end of the round that it is in
    public void A_queued_animation_takes_its_turn(bool loops, float timeScale, float delay, float expected)
    {
        var figure = Puppet.With(rest, raise);
        var first = figure.Set(0, "raise", loops)!;
        first.TimeScale = timeScale;
        if (loops)
            figure.Advance(2.5f);
        figure.Queue(0, "rest", loops: true, delay);
        figure.Advance(expected - (loops ? 2.5f : 0) - 0.01f);
        Assert.Equal("raise", figure.Current(0)!.Name);
        figure.Advance(0.02f);
        Assert.Equal("rest", figure.Current(0)!.Name);
        // The 0.01 by which the step went past the change counts for the new animation.
        Assert.Equal(0.01, figure.Current(0)!.Time, 0.0001);
    }

    [Fact]
    public void Setting_an_animation_drops_what_was_queued()
    {
        var figure = Puppet.With(rest, raise, flinch);
        figure.Set(0, "raise", loops: false);
        figure.Queue(0, "flinch", loops: false);
        figure.Set(0, "rest", loops: true);
        figure.Advance(10);
        Assert.Equal("rest", figure.Current(0)!.Name);
    }

    [Fact]
    public void One_animation_glides_into_the_next_by_the_shorter_way()
    {
        var figure = Puppet.With(Puppet.Turn("swing", 1, false, "0 0 linear", "1 350 linear"), raise);
        figure.Set(0, "swing", loops: false);
        // 350 degrees is the same pose as -10, and the angle is read that way.
        Assert.Equal(-10, figure.TurnedAfter(1), 0.001f);
        figure.Set(0, "raise", loops: false);
        Assert.Equal(-10, figure.Turned(), 0.001f);
        // Halfway from -10 to 40, so a mix takes 0.1 seconds unless MixDuration is set. The long
        // way round would lead through 195.
        Assert.Equal(15, figure.TurnedAfter(0.05f), 0.001f);

        // an interrupted blend goes on from the current pose
        figure.Set(0, "swing", loops: false)!.Time = 1;
        Assert.Equal(15, figure.Turned(), 0.001f);
        Assert.Equal(-10, figure.TurnedAfter(0.1f), 0.001f);
        figure.Set(0, "raise", loops: false)!.MixDuration = 0;
        Assert.Equal(40, figure.Turned(), 0.001f);
    }

    [Fact]
    public void A_later_track_adds_to_the_earlier_ones_and_fades()
    {
        var figure = Puppet.With(raise, flinch);
        figure.Set(0, "raise", loops: false);
        var hit = figure.Set(1, "flinch", loops: false)!;
        hit.Alpha = 0.5f;
        figure.QueueEmpty(1, mixDuration: 0.2f);
        // 40 + 10 * 0.5. "flinch" ends at 1 second and fades for 0.2, so at 1.1 half of its 5
        // degrees are left, and at 1.3 none.
        Assert.Equal(45, figure.TurnedAfter(0.9f), 0.001f);
        Assert.Equal(42.5f, figure.TurnedAfter(0.2f), 0.001f);
        Assert.Equal(40, figure.TurnedAfter(0.2f), 0.001f);
        Assert.Null(figure.Current(1));
        Assert.Equal("raise", figure.Current(0)!.Name);
        figure.Clear();
        Assert.Equal(0, figure.Turned());
    }

    [Fact]
    public void An_unknown_animation_or_skin_changes_nothing_and_is_logged_once()
    {
        var figure = Puppet.With(rest);
        figure.Set(0, "rest", loops: true);
        for (int i = 0; i < 2; i++)
        {
            // An unknown name gives null, so whoever sets Time or TimeScale on the result must be
            // sure of the name.
            Assert.Null(figure.Set(0, "dance", loops: true));
            Assert.Null(figure.Queue(0, "dance", loops: true));
            figure.Skin = "golden";
        }
        Assert.Equal("rest", figure.Current(0)!.Name);
        Expect("puppet: no animation \"dance\"");
        Expect("puppet: no skin \"golden\"");
    }

    [Fact]
    public void A_cloned_figure_is_animated_independently()
    {
        var original = new SceneObject("original") { new Figure("art/characters/fighter") };
        original.Find<Figure>()!.Skeleton.Set(0, "Run", loops: true);
        // Only the copy is spawned, so the host's frames leave the original at time 0.
        var copy = original.Clone().Spawn().Find<Figure>()!.Skeleton;
        copy.Queue(0, "Stand", loops: true);
        host.Run(1);
        Assert.Equal("Stand", copy.Current(0)!.Name);
        Assert.Equal(("Run", 0), (original.Find<Figure>()!.Skeleton.Current(0)!.Name, original.Find<Figure>()!.Skeleton.Current(0)!.Time));
    }
}
