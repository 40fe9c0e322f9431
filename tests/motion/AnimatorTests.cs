/*
 * Plays small handmade states on a menu with a window and a badge, and compares the parts with
 * worked numbers. The constructor builds the tree and all shared states anew for each test. Tests
 * begin a state with Play, Trigger, Set or Start, move time on with the host or Advance, and read
 * the order of the timed calls from `calls`.
 */
namespace Tests;

public class AnimatorTests : CoreTest
{
    /// <summary>
    /// The badge rests at an uneven place and a mirrored scale, to show that animated values build
    /// on the rest values: a Y of -1 gives 5 - 1 = 4, and a scale of 1.2 gives (-2.4, 2.4, 1.2).
    /// </summary>
    readonly SceneObject window = new("Window", Place.Center(400, 300)),
        badge = new("Badge") { LocalPosition = new(10, 5, 1), LocalScale = new(-2, 2, 1) };
    readonly Animator animator;
    readonly SceneObject menu;
    readonly List<string> calls = [];

    public AnimatorTests()
    {
        badge.Add(new Sprite());
        // A line names a part, an aspect, the values from and to, an ease and, if needed, its
        // begin and end in seconds; without these it spans the whole state. Lines with one value
        // move there from wherever the part is. The state with "!" belongs to the parameter's
        // false.
        animator = new Animator
        {
            States =
            {
                new("OpenMenu", 0.2f)
                {
                    { "Window", Aspect.Scale, 0.92f, 1, Ease.Overshoot },
                    { "Window", Aspect.Alpha, 0, 1, Ease.Linear },
                    { 0, () => calls.Add("open") },
                    { 0.2f, () => calls.Add("opened") },
                },
                new("Pop", 0.3f)
                {
                    { "Badge", Aspect.Scale, 0, 1.2f, Ease.Linear, 0.1f, 0.2f },
                    { "Badge", Aspect.Scale, 1.2f, 1, Ease.Linear, 0.2f },
                    { "Badge", "#000000", "#FFFFFF", Ease.Linear },
                },
                new("Turn", 1, loops: true)
                {
                    { "Badge", Aspect.Angle, 0, 360, Ease.Linear },
                    { 0.5f, () => calls.Add("half") },
                    { 1, () => calls.Add("round") },
                },
                new("IsShown", 0.2f) { { "Window", Aspect.Y, 0, Ease.Linear }, { "Badge", Aspect.Y, 0, Ease.Linear } },
                new("!IsShown", 0.2f) { { "Window", Aspect.Y, -100, Ease.Linear }, { "Badge", Aspect.Y, -1, Ease.Linear } },
            },
        };
        menu = new("Menu", Place.Fill()) { window, badge };
        menu.Add(animator);
        menu.Spawn();
    }

    Group Group => window.Find<Group>()!;

    [Fact]
    public void A_state_plays_once_calls_at_its_times_and_stays_at_its_end()
    {
        animator.Play("OpenMenu");
        Assert.Equal((0.92f, 0f), (Group.Scale, Group.Alpha));
        host.Run(0.1f);
        // 0.1 of 0.2 seconds is half way, so the linear alpha is 0.5, while the overshooting scale
        // is already beyond its end value of 1.
        Assert.Equal(0.5f, Group.Alpha, 0.01);
        Assert.Equal(0.5f, animator.Progress, 0.01);
        Assert.True(Group.Scale > 1);
        Assert.Equal(["open"], calls);
        host.Run(0.2f);
        Assert.Equal((1f, 1f, 1f), (Group.Scale, Group.Alpha, animator.Progress));
        Group.Alpha = 0.3f; // a finished state no longer writes the value
        host.Run(1);
        Assert.Equal(0.3f, Group.Alpha);
        Assert.Equal(["open", "opened"], calls);
        // A replay makes both calls again, so two become four.
        animator.Replay();
        host.Run(0.3f);
        Assert.Equal(4, calls.Count);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.05f, 0)]
    [InlineData(0.15f, 0.6f)]
    [InlineData(0.2f, 1.2f)]
    [InlineData(0.25f, 1.1f)]
    [InlineData(0.3f, 1)]
    public void Lines_for_one_value_follow_each_other(float time, float size)
    {
        // Play takes the starting point as a share of the state and shows it without a frame. At
        // 0.15 seconds the first line is half way from 0 to 1.2, so 0.6; at 0.25 the second is
        // half way from 1.2 to 1, so 1.1. Before 0.1 the first line already holds its 0.
        animator.Play("Pop", time / 0.3f);
        Assert.InRange(Vector3.Distance(new Vector3(-2, 2, 1) * size, badge.LocalScale), 0, 1e-4);
        // The colour runs evenly from black to white, so its green equals the progress.
        Assert.Equal(time / 0.3f, badge.Find<Sprite>()!.Color.G, 1e-4);
    }

    [Fact]
    public void A_loop_goes_round_with_its_calls_at_its_speed()
    {
        // 3.25 rounds are a start at a quarter of a round, 90 degrees, and the calls of the three
        // skipped rounds are not made up for.
        animator.Play("Turn", 3.25f);
        Assert.Equal(90, badge.LocalAngle);
        animator.Speed = 2;
        // One second at double speed covers two rounds, from 0.25 to 2.25, and so passes each call
        // twice.
        host.Run(1);
        Assert.Equal(0.25f, animator.Progress, 0.01);
        Assert.Equal(["half", "round", "half", "round"], calls);
        animator.Enabled = false;
        // If it still ran, 0.1 seconds at double speed would carry the progress from 0.25 to 0.45.
        host.Run(0.1f);
        animator.Enabled = true;
        Assert.Equal(0.25f, animator.Progress, 0.01);
        animator.Trigger("Turn"); // already playing, so it does not restart
        Assert.Equal(0.25f, animator.Progress, 0.01);
    }

    [Fact]
    public void Parameters_move_their_parts_beside_the_current_state()
    {
        animator.Play("Turn");
        animator.Set("IsShown", false);
        Assert.Equal((-100, 4), (Group.Shift.Y, badge.LocalPosition.Y)); // the first value shows at once
        animator.Set("IsShown", true);
        host.Run(0.1f);
        // Half of the 0.2 seconds from -100 to 0 have passed.
        Assert.Equal(-50, Group.Shift.Y, 0.1);
        animator.Set("IsShown", false); // turns back from where it is
        Assert.Equal(-50, Group.Shift.Y, 0.1);
        animator.Set("IsShown", true);
        // Advance moves the time without a frame, and one second is more than the 0.2 that the
        // parameter needs.
        animator.Advance(1);
        Assert.Equal((0, 5), (Group.Shift.Y, badge.LocalPosition.Y));
        Assert.Equal("Turn", animator.Current);
    }

    [Fact]
    public void The_start_state_begins_whenever_the_object_appears()
    {
        animator.Start = "OpenMenu";
        for (int i = 1; i < 3; i++)
        {
            menu.Active = false;
            menu.Active = true;
            Assert.Equal(0, animator.Progress);
            host.Run(0.3f);
            // Each appearance plays the state from its beginning and adds two calls, so there are
            // 2 and then 4.
            Assert.Equal(2 * i, calls.Count);
        }
    }

    [Fact]
    public void Only_animations_in_real_time_go_on_while_the_game_stands_still()
    {
        Time.Scale = 0;
        animator.Play("OpenMenu");
        host.Run(1);
        Assert.Equal(0, animator.Progress);
        animator.IsInRealTime = true;
        // The frame lasts a second, but only 0.05 seconds of it count, a quarter of the state's
        // 0.2. Otherwise the state would be over after one slow frame.
        host.Frame(1); // a very long frame
        Assert.Equal(0.25f, animator.Progress, 1e-4);
    }

    [Fact]
    public void A_call_may_start_another_state_or_end_everything()
    {
        // Chain starts Last at 0.1, which drops Chain's second call although it is due at the same
        // moment. Last destroys the menu at 0.05 and so never gets to its own call at 0.1.
        animator.States.Add(new("Last", 0.1f) { { 0.05f, menu.DestroyNow }, { 0.1f, () => calls.Add("never") } });
        animator.States.Add(new("Chain", 0.1f) { { 0.1f, () => animator.Play("Last") }, { 0.1f, () => calls.Add("never") } });
        animator.Play("Chain");
        host.Run(1);
        Assert.Empty(calls);
        Assert.False(menu.Exists());
    }

    [Fact]
    public void A_missing_state_or_part_is_logged_once()
    {
        animator.States.Add(new("Lost") { { "Nobody", Aspect.X, 1 } });
        // The same two failures happen three times, yet one message for each is expected.
        for (int i = 0; i < 3; i++)
        {
            animator.Play("Nothing");
            animator.Play("Lost");
        }
        Expect("no animation \"Nothing\"");
        Expect("no \"Nobody\" to animate");
    }

    [Fact]
    public void A_copy_animates_its_own_parts()
    {
        animator.Play("Pop");
        var copy = menu.Clone().Spawn();
        // The copy jumps to the end of the state, where its badge is back at its rest scale. The
        // first badge stays at the state's beginning, at scale 0.
        copy.Find<Animator>()!.Play("Pop", 1);
        Assert.Equal(new(-2, 2, 1), copy.FindChild("Badge")!.LocalScale);
        Assert.Equal(Vector3.Zero, badge.LocalScale);
    }

    [Fact]
    public void Playing_allocates_nothing()
    {
        animator.Play("Turn");
        animator.Set("IsShown", true);
        // Five rounds add about ten calls. Without room made beforehand, the growing list itself
        // would count as an allocation.
        calls.Capacity = 100;
        Assert.Equal(0, Allocations.During(() => host.Run(5)));
    }
}
