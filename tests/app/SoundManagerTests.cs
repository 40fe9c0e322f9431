/*
 * Plays sounds through SoundManager on a headless host and checks who gets a source, how loud and
 * at what pitch, and what stops it. The constructor spawns a camera and a manager and runs a frame
 * before any sound is asked for. The Play methods come in through the static using: they return
 * the source that plays, or null when the request is turned down.
 */
using static SoundManager;

namespace Tests;

public sealed class SoundManagerTests : CoreTest
{
    readonly Vector3 here = new(1, 2, 0);

    public SoundManagerTests()
    {
        // Half a height of 5 makes the view 10 units high; the distances in the on-screen test are
        // worked out from that.
        new SceneObject("Camera") { new Camera { HalfHeight = 5 } }.Spawn();
        new SceneObject("Sounds") { new SoundManager() }.Spawn();
        host.Frame();
    }

    [Fact]
    public void When_all_sources_play_only_something_more_important_takes_one_away()
    {
        // ToList plays the forty sounds once; a lazy query would play them again each time it is
        // read. Forty is the whole stock, as the next request gets null.
        var sources = Enumerable.Range(0, 40).Select(_ => PlayRandomSound("Recall", here)!).ToList();
        Assert.Equal(40, sources.Distinct().Count());
        Assert.Null(PlayRandomSound("Recall", here));
        // A lower number matters more. The default lies between 100 and 200: 100 displaces a
        // default sound, a default sound displaces 200, and equals leave each other alone.
        Assert.Same(sources[0], PlayRandomSound("Recall", here, priority: 100));
        sources[7].Priority = 200;
        Assert.Same(sources[7], PlayRandomSound("Recall", here));
        // The interface still gets a source while the forty are taken.
        Assert.NotNull(PlaySoundInterface("ButtonRelease"));
        host.Run(5);
        Assert.Same(sources[0], PlayRandomSound("Recall", here));
    }

    [Fact]
    public void What_is_more_than_a_screen_away_is_not_heard()
    {
        // The view is 10 * 1280 / 720, about 17.78 units wide. The f matters: whole-number
        // division would give 17. One full width or height from the camera is still heard, a
        // hundredth more is not.
        float width = 10 * 1280 / 720f;
        Assert.NotNull(PlayRandomSound("Recall", new(width - 0.01f, -10, 0), onlyIfOnScreen: true));
        Assert.Null(PlayRandomSound("Recall", new(width + 0.01f, 0, 0), onlyIfOnScreen: true));
        Assert.Null(PlayRandomSound("Recall", new(0, -10.01f, 0), onlyIfOnScreen: true));
        Assert.NotNull(PlayRandomSound("Recall", new(100, 0, 0)));
    }

    [Fact]
    public void Every_sound_follows_the_players_volume_settings()
    {
        QuorvaleSettings.SetSFXVolume(0.5f);
        QuorvaleSettings.SetUIVolume(0);
        var clip = SoundClips.Find("Recall");
        // The setting multiplies the volume asked for: 0.5 * 0.5 = 0.25. At zero a source is still
        // returned, only silent, and the announcer follows neither setting.
        Assert.Equal(0.25f, PlayRandomSound("Recall", here, 0.5f)!.Volume);
        Assert.Equal(0.25f, PlayClip(clip, here, 0.5f)!.Volume);
        Assert.Equal(0, PlaySoundInterface("lvlup")!.Volume);
        Assert.Equal(0, PlayInterfaceClip(clip)!.Volume);
        Assert.Equal(1, PlayAnnouncerVoiceLine("AllyKilled")!.Volume);
    }

    [Fact]
    public void No_two_blows_are_alike_but_music_stays_in_tune()
    {
        Assert.NotEqual(PlayRandomSound("hit-blade", here)!.Pitch, PlayRandomSound("hit-blade", here)!.Pitch);
        // The music group fixes the pitch at 1 for a sound in the world, while "lvlup" keeps it
        // even without that group.
        Assert.Equal(1, PlayRandomSound("emote-jig", here, mixerGroup: MIXER_GROUP.MUSIC)!.Pitch);
        Assert.Equal(1, PlaySoundInterface("lvlup")!.Pitch);
        Assert.Equal(1, PlayRandomSound("lvlup", here)!.Pitch);
    }

    [Fact]
    public void Switched_off_the_world_is_silent_and_the_interface_is_not()
    {
        var world = PlayRandomSound("Recall", here)!;
        var click = PlaySoundInterface("lvlup")!;
        ToggleSound(false);
        QuorvaleSettings.SetSoundEnabled(false);
        Assert.False(world.IsPlaying);
        Assert.True(click.IsPlaying);
        Assert.Null(PlayRandomSound("Recall", here));
        Assert.NotNull(PlaySoundInterface("lvlup"));
    }

    [Fact]
    public void Interface_sounds_keep_playing_across_a_change_of_scene()
    {
        // The manager's object has to outlive the loads, or its sources would go with the old
        // scene. Loading "Town" a second time counts as a change too.
        SoundManager.instance!.Owner.KeepOverScenes();
        Scenes.Add("Town", () => []);
        Scenes.Load("Town");
        host.Frame();
        var world = PlayRandomSound("Recall", here)!;
        var ping = PlaySoundInterface("match-loading-ping")!;
        Scenes.Load("Town");
        host.Frame();
        Assert.False(world.IsPlaying);
        Assert.True(ping.IsPlaying);
    }

    [Fact]
    public void Units_on_the_battlefield_need_not_wait_for_their_first_sounds()
    {
        // The output is static and outlasts the test, so the finally block sets it back even when
        // the wait fails.
        Sound.Output = SoundOutput.Device;
        try
        {
            var archer = new AssetCacheUnit { unit = "elvenArcher" };
            Single<Game>.Instance = new Game();
            new SceneObject("Archer") { archer }.Spawn();
            host.Frame();
            Waiting.Await(() => archer.sounds.Sounds.Values.All(variants => SoundClip.Pick(variants).IsReady));
        }
        finally
        {
            Sound.Output = SoundOutput.None;
        }
    }

    [Fact]
    public void A_second_manager_changes_nothing()
    {
        var first = SoundManager.instance;
        // Neither the arrival of a second manager nor its end may touch the static instance.
        new SceneObject("Sounds") { new SoundManager() }
            .Spawn()
            .DestroyNow();
        Assert.Same(first, SoundManager.instance);
        Assert.NotNull(PlaySoundInterface("lvlup"));
    }

    /// <summary>
    /// The part after the slash has its own clips or falls back to those of the part before it:
    /// "blueNinja/Robot" has a death cry, "blueNinja/Yeti" takes that of "blueNinja".
    /// </summary>
    [Theory]
    [InlineData("fighter", "fighter.Death")]
    [InlineData("blueNinja/Robot", "blueNinja.Robot.Death")]
    [InlineData("blueNinja/Yeti", "blueNinja.Death")]
    [InlineData("frog", "frog.Death")]
    public void Units_have_voices_of_their_own_and_share_the_rest(string figure, string death)
    {
        Tuner.Load(Battlefields.Tuning);
        var unit = UnitTemplates.Create(figure)!.Find<Unit>()!;
        Assert.StartsWith(death + "_", PlayUnitSound(unit, "Death", here)!.Clip!.Name);
        Assert.StartsWith("TakeControl_", PlayUnitSoundAsUI(unit, "TakeControl")!.Clip!.Name);
        // The name exists among the scene's sounds, but units are served from their own list.
        Assert.Null(PlayUnitSound(unit, "lvlup", here));
    }
}
