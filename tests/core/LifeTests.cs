/*
 * Drives a headless host frame by frame and compares the callbacks that probes write to the shared
 * Probe.Trace with one expected line of text. Probe.Read empties the trace, so a comparison covers
 * just what happened since the read before it, and a bare Probe.Read() drops the entries of the
 * set-up. Creation, activation and DestroyNow show in the trace at once, while steps, timed calls
 * and the removal of an object after Destroy need a call of host.Frame.
 */
namespace Tests;

// The life cycle of components: which callbacks run when, and that destroyed objects stay destroyed.
public class LifeTests : CoreTest
{
    [Fact]
    public void Steps_run_in_their_order_and_the_first_one_waits_for_the_creator()
    {
        var probe = Probe.Spawn();
        Assert.Equal("created, activated", Probe.Read());
        host.Frame();
        Assert.Equal("first, step, late", Probe.Read());
        // This frame is long enough for a fixed step, which comes before the normal one; the
        // frames of 0.001 s below bring none.
        host.Frame(0.02f);
        Assert.Equal("fixed, step, late", Probe.Read());

        probe.Owner.Active = false;
        host.Frame();
        probe.Owner.Active = true;
        host.Frame(0.001f);
        // The frame spent inactive leaves no entry, and "first" does not come back: reactivation
        // repeats Activated but not FirstStep.
        Assert.Equal("deactivated, activated, step, late", Probe.Read());

        probe.Owner.Destroy();
        // Destroy only marks the object. It still exists here and gets its step and late step
        // before it is taken down at the end of the next frame.
        Assert.True(probe.Exists());
        host.Frame(0.001f);
        Assert.Equal("step, late, deactivated, destroyed", Probe.Read());
        Assert.False(probe.Exists() || probe.Owner.Exists());
    }

    [Fact]
    public void One_frame_runs_network_input_first_steps_steps_timed_calls_sequences_and_late_steps()
    {
        var probe = Probe.Spawn();
        MainThread.Post(() => Probe.Trace.Add("answer"));
        probe.OnFirstStep = () => Probe.Spawn("child"); // begins in the next frame
        probe.After(0, () => Probe.Trace.Add("call"));
        // Run carries out the sequence up to its first yield before it returns, so "sequence 1"
        // stands in the trace ahead of the posted "answer", which waits for the frame.
        probe.Run(Steps());
        host.Frame(0.02f);
        Assert.Equal(
            "created, activated, sequence 1, answer, first, child created, child activated, step, call, sequence 2, late, sequence 3",
            Probe.Read()
        );
        host.Frame(0.001f);
        Assert.Equal("child first, step, child step, late, child late", Probe.Read());

        static IEnumerable<Wait> Steps()
        {
            Probe.Trace.Add("sequence 1");
            yield return Wait.Frame;
            Probe.Trace.Add("sequence 2");
            // Resumes after the late steps of the same frame, whereas Wait.Frame resumes between
            // the timed calls and the late steps.
            yield return Wait.EndOfFrame;
            Probe.Trace.Add("sequence 3");
        }
    }

    [Fact]
    public void A_component_runs_only_while_it_is_enabled_and_its_object_and_all_parents_are_active()
    {
        var top = new SceneObject("top").Spawn();
        var probe = Probe.Spawn(parent: top);
        probe.Enabled = false;
        // The probe is already deactivated by its own switch, so this adds no second
        // "deactivated". Enabling it below an inactive parent adds nothing either; only top.Active
        // = true brings the last "activated".
        top.Active = false;
        probe.Enabled = true;
        Assert.False(probe.IsRunning || probe.Owner.IsActive);
        // Active is the object's own switch and stays true; IsActive also takes the parents into
        // account.
        Assert.True(probe.Owner.Active);
        top.Active = true;
        Assert.Equal("created, activated, deactivated, activated", Probe.Read());

        // a component on an inactive object is created when the object is first activated
        var hidden = new SceneObject("hidden") { Active = false }.Spawn();
        hidden.Add(new Probe());
        Assert.Equal("", Probe.Read());
        hidden.Active = true;
        Assert.Equal("created, activated", Probe.Read());
    }

    [Fact]
    public void A_component_that_destroys_itself_on_creation_does_not_stop_the_others()
    {
        var twin = new Probe { Name = "twin" };
        // The twin goes while Spawn is still walking through the components of top. It is never
        // activated, so it gets no "deactivated" either, and "next" must not be skipped.
        twin.OnCreated = twin.Destroy;
        var loner = new SceneObject("loner");
        // Takes a whole child out of the tree during the same walk; its sibling "last" must still
        // get its turn.
        var lonely = new Probe { Name = "loner", OnCreated = loner.DestroyNow };
        loner.Add(lonely);
        var top = new SceneObject("top") { loner, new SceneObject("last") };
        top.Add(twin);
        top.Add(new Probe { Name = "next" });
        top.Children[1].Add(new Probe { Name = "last" });
        top.Spawn();
        Assert.Equal(
            "twin created, twin destroyed, next created, next activated, loner created, loner destroyed, last created, last activated",
            Probe.Read()
        );
    }

    [Fact]
    public void Destroying_others_or_oneself_again_in_the_last_step_does_no_harm()
    {
        var top = new SceneObject("top").Spawn();
        Probe a = Probe.Spawn("a", top),
            b = new() { Name = "b" },
            c = new() { Name = "c" };
        a.Owner.Add(b);
        a.Owner.Add(c);
        c.OnDeactivated = c.Destroy;
        // c is taken down first, and from within that its hook asks for a, then b, then the whole
        // tree again. Each probe may still record its end only once, with a before b as the hook
        // asks.
        c.OnDestroyed = () =>
        {
            a.Destroy();
            b.Destroy();
            top.DestroyNow();
        };
        Probe.Read();
        top.Destroy();
        top.Destroy();
        host.Frame(0.001f);
        Assert.Equal(
            "a first, b first, c first, a step, b step, c step, a late, b late, c late, "
                + "c deactivated, c destroyed, a deactivated, a destroyed, b deactivated, b destroyed",
            Probe.Read()
        );
    }

    [Fact]
    public void Calls_on_a_destroyed_object_do_no_harm()
    {
        var probe = Probe.Spawn();
        var owner = probe.Owner;
        owner.DestroyNow();
        Probe.Read();
        owner.Active = false;
        owner.Active = true;
        owner.Add(new Probe());
        // Neither a living parent nor, below, a new child or a clone may bring the destroyed
        // object or its probe back into the world.
        owner.Parent = new SceneObject("other").Spawn();
        new SceneObject("late child") { Parent = owner }.Add(new Probe());
        owner.Destroy();
        owner.Clone().Spawn();
        probe.Enabled = false;
        probe.Enabled = true;
        probe.After(0, () => Probe.Trace.Add("call"));
        // Run still returns a sequence here, one that is not running, so callers need no check for
        // null.
        Assert.False(probe.Run([Wait.Frame]).IsRunning);
        host.Run(0.1f);
        Assert.Equal("", Probe.Read());
        Assert.Null(World.Find<Probe>());
    }

    [Fact]
    public void An_error_in_one_step_is_logged_with_its_component_and_stops_nobody_else()
    {
        // Note records the step before it invokes the hook, so "bad step" appears although the
        // hook throws. "bad late" shows that the component is not switched off by its error.
        Probe.Spawn("bad").OnStep = () => throw new InvalidOperationException("broken");
        Probe.Spawn("good");
        Probe.Read();
        host.Frame(0.001f);
        Assert.Equal("bad first, good first, bad step, good step, bad late, good late", Probe.Read());
        Expect("Probe on \"bad\" failed");
    }

    [Fact]
    public async Task Broken_content_ends_the_game_wherever_it_is_met()
    {
        // Unlike other exceptions, a ContentException leaves host.Frame. It is met in a step, in a
        // timed call and in background work.
        static void Meet() => throw new ContentException("map.json", "no ground");
        var probe = Probe.Spawn();
        probe.OnStep = Meet;
        Assert.Throws<ContentException>(() => host.Frame());
        // With the hook gone, the next exception can only come from the timed call.
        probe.OnStep = null;
        probe.After(0, Meet);
        Assert.Throws<ContentException>(() => host.Frame());
        // Awaiting the work does not throw; the exception comes out of the next frame, on the
        // thread that runs the game.
        await Background.Run(Meet);
        Assert.Equal("map.json: no ground", Assert.Throws<ContentException>(() => host.Frame()).Message);
        // Each error is thrown once: this frame passes.
        host.Frame();
    }

    [Fact]
    public void Components_are_found_around_an_object_and_by_name_and_tag()
    {
        var top = new SceneObject("top") { Tag = "Boundaries" }.Spawn();
        Probe a = Probe.Spawn("a", top),
            b = Probe.Spawn("b", a.Owner),
            c = Probe.Spawn("c", top);
        // The tree is top with a and c, and b below a. Switching off a hides b as well, so
        // searches without withInactive find c alone.
        a.Owner.Active = false;
        Assert.Equal([c], top.FindAllBelow<Probe>());
        Assert.Equal([a, b, c], top.FindAllBelow<Probe>(withInactive: true));
        Assert.Equal([a, b, c], World.FindAll<Probe>(withInactive: true));
        // The search begins with the object itself, here a's owner, and finds its probe although
        // it is inactive.
        Assert.Same(a, b.Owner.Parent!.FindAbove<Probe>());
        Assert.Same(b.Owner, top.FindChild("a/b"));
        Assert.Same(c.Owner, World.FindByName("c"));
        Assert.Null(World.FindByName("b"));
        Assert.Same(top, World.FindByTag("Boundaries"));
        // Moving c to the front changes the order of the results, which follows the order of the
        // children.
        c.Owner.SiblingIndex = 0;
        Assert.Equal([c, a, b], top.FindAllBelow<Probe>(withInactive: true));
    }
}
