/*
 * Loads small registered scenes and follows the change through the trace of their probes. The
 * constructor registers Town and Game, each a single object with a probe of the same name. A load
 * only asks for the change: the running frame is finished first, then the old scene is taken down
 * and the new one built.
 */
namespace Tests;

public class SceneTests : CoreTest
{
    public SceneTests()
    {
        // The order matters: Scenes.Load(1) below means Game, the second one.
        foreach (string name in new[] { "Town", "Game" })
            Scenes.Add(name, () => [With(new SceneObject(name), new Probe { Name = name })]);
    }

    static SceneObject With(SceneObject owner, Component component)
    {
        owner.Add(component);
        return owner;
    }

    [Fact]
    public void Of_two_loads_the_last_wins_and_the_old_scene_is_gone_before_the_new_one_comes()
    {
        Scenes.Load("Town");
        // The first frame brings Town in and the second gives it its first step, so "Town first"
        // is missing from the trace read later.
        host.Frame(0.001f);
        host.Frame(0.001f);
        var kept = Probe.Spawn("kept");
        kept.Owner.KeepOverScenes();
        // An object born while the old scene is being destroyed belongs to that scene: echo has to
        // go before Game is created.
        Probe.Spawn("left").OnDestroyed = () => Probe.Spawn("echo");
        Probe.Read();
        kept.OnFirstStep = () =>
        {
            Scenes.Load("Town");
            Scenes.Load(1);
            Probe.Trace.Add("the caller goes on");
        };
        host.Frame(0.001f);
        // The rest of the frame runs in full after both loads. All probes hear of the unloading
        // before any is destroyed, and just the kept one hears of both the unloading and the
        // loading.
        Assert.Equal(
            "kept first, the caller goes on, left first, Town step, kept step, left step, Town late, kept late, left late, "
                + "Town unloaded Town, kept unloaded Town, left unloaded Town, "
                + "left deactivated, left destroyed, echo created, echo activated, echo deactivated, echo destroyed, "
                + "Town deactivated, Town destroyed, Game created, Game activated, kept loaded Game, Game loaded Game",
            Probe.Read()
        );
        Assert.Equal("Game", Scenes.Current);
        Assert.Equal(0, Time.SinceSceneLoad);
    }

    [Fact]
    public void A_scene_made_ready_in_the_background_waits_for_its_parts_and_its_release()
    {
        TaskCompletionSource picture = new(),
            sound = new();
        Scenes.Add("Match", () => [new SceneObject("Match")], () => [picture.Task, sound.Task]);
        var load = Scenes.LoadInBackground("Match");
        load.MayActivate = false;
        string shown = "";
        // Records the current scene at the moment of the event, to show that Match is already in
        // place by then.
        load.Completed += _ => shown = Scenes.Current;
        Assert.Equal(0, load.Progress);
        picture.SetResult();
        // The parts share the first 0.9 of the progress, so one of two gives 0.45. The rest comes
        // when the scene is activated, which MayActivate holds back here.
        Assert.Equal(0.45f, load.Progress);
        sound.SetResult();
        host.Run(0.1f);
        Assert.Equal((0.9f, false, ""), (load.Progress, load.IsDone, Scenes.Current));
        load.MayActivate = true;
        host.Frame();
        Assert.Equal((1, true, "Match"), (load.Progress, load.IsDone, shown));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_load_overrules_one_that_is_still_under_way(bool mayActivate)
    {
        var picture = new TaskCompletionSource();
        Scenes.Add("Match", () => [], () => [picture.Task]);
        // A background load may change this share, so it has to be back at its old value when the
        // load is overruled.
        float calm = Scenes.BackgroundShare;
        var load = Scenes.LoadInBackground("Match");
        load.MayActivate = mayActivate;
        host.Frame();
        Scenes.Load("Town");
        // The part arrives only after Town was asked for, and must not bring Match in late.
        picture.SetResult();
        host.Run(0.1f);
        Assert.Equal(("Town", calm), (Scenes.Current, Scenes.BackgroundShare));
    }

    [Fact]
    public void A_scene_that_cannot_be_built_is_logged_and_the_game_goes_on()
    {
        // The builder throws when the scene is loaded, not when it is added.
        Scenes.Add("Ruin", () => throw new InvalidOperationException());
        Scenes.Load("Ruin");
        host.Frame();
        Expect("Ruin");
    }

    [Fact]
    public void An_unknown_scene_changes_nothing()
    {
        Scenes.Load("Town");
        Scenes.Load("Nowhere");
        host.Frame();
        // The unknown name does not displace the load of Town asked for before it.
        Assert.Equal("Town", Scenes.Current);
        Expect("Nowhere");
    }
}
