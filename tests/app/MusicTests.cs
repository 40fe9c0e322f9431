/*
 * Runs the match music, the town's music and single sounds on a headless clock and checks what
 * plays and how loud. The constructor provides the game and the SoundManager, and Join then spawns
 * the music handler at a chosen match time. From there the tests move game.time, which selects the
 * phase, or run the host, which lets tracks and fades go on. Heard fails unless exactly one track
 * is audible.
 */
using static BackgroundMusicHandler;

namespace Tests;

public sealed class MusicTests : CoreTest
{
    readonly Game game = new();
    /// <summary>
    /// Of 16 minutes, or 960 seconds, 50 percent are 480 and 80 percent are 768 seconds, so the
    /// tests' 500 and 800 lie shortly after a change of phase.
    /// </summary>
    readonly BackgroundMusicHandler music = new() { timings = new(new(16, 40), 20, 50, 80) };

    public MusicTests()
    {
        Single<Game>.Instance = game;
        new SceneObject("Sounds") { new SoundManager() }.Spawn();
    }

    // The one track that can be heard.
    SoundSource Heard => Assert.Single(music.Owner.FindAllBelow<SoundSource>(), source => source is { IsPlaying: true, Volume: > 0 });

    /// <summary>
    /// The time has to be set before the handler is spawned; otherwise it would start as at the
    /// beginning of a match.
    /// </summary>
    void Join(float seconds)
    {
        game.time = seconds;
        new SceneObject("Music") { music }.Spawn();
        host.Frame();
    }

    /// <summary>
    /// At 151 seconds a tenth of a second is left of the first track, and the next phase is chosen
    /// already.
    /// </summary>
    [Theory]
    [InlineData(0, MusicState.EarlyGame)]
    [InlineData(151, MusicState.MidGame)] // the first track lasts 151.1 s
    [InlineData(500, MusicState.LateGame)]
    [InlineData(800, MusicState.EndGame)]
    public void A_player_who_joins_late_hears_the_music_of_that_phase(float seconds, MusicState state)
    {
        Join(seconds);
        Assert.Equal(state, music.musicState);
        // Full volume after a single frame: joining does not fade the music in.
        Assert.Equal(0.3f, Heard.Volume, 0.001);
    }

    [Fact]
    public void Who_learns_late_how_old_the_match_is_skips_the_tracks_between()
    {
        Join(0);
        // The time jumps from 0 to 800 within one frame, and that frame has to reach the last
        // phase without stopping at those between.
        game.time = 800;
        host.Frame();
        Assert.Equal(MusicState.EndGame, music.musicState);
    }

    [Fact]
    public void Each_track_ends_when_the_clock_calls_the_next()
    {
        // A new handler is made for its default timings, as the field above has its own.
        var usual = new BackgroundMusicHandler().timings;
        float average = usual.averageGameTime.X * 60,
            end = 0;
        foreach (var (track, share) in new[] { ("match-mid", usual.lateGamePercent), ("match-late", usual.endGamePercent) })
        {
            // Together with the first track, subtracted below, this is the moment the current
            // track runs out. The next one may be called up to 2 seconds earlier but not later,
            // which would leave silence.
            end += SoundClips.Find(track)!.Length;
            Assert.InRange(share / 100 * average - end - SoundClips.Find("match-early")!.Length, -2, 0);
        }
    }

    [Fact]
    public void The_towns_music_waits_for_the_end_of_the_fanfare()
    {
        var fanfare = SoundManager.PlaySoundInterface("VoiceVictory")!;
        host.Run(2);
        var town = TownSoundscape.Create().Spawn().Find<TownSounds>()!.townMusic.Owner.Find<SoundSource>()!;
        // With the 2 seconds above, this stops 0.1 seconds before the end of the fanfare; the next
        // run goes 0.2 seconds past it.
        host.Run(fanfare.Clip!.Length - 2.1f);
        Assert.Equal((true, false), (fanfare.IsPlaying, town.IsPlaying));
        host.Run(0.3f);
        Assert.Equal((false, true), (fanfare.IsPlaying, town.IsPlaying));
    }

    [Fact]
    public void The_dragon_interrupts_the_music_and_moves_it_on()
    {
        Join(0);
        music.PlayDragon();
        Assert.Equal("dragon", Heard.Clip!.Name);
        // The phase goes from the first straight to LateGame, although the match time is still 0.
        Assert.Equal(MusicState.LateGame, music.musicState);

        // By this time the last phase is due, but the dragon's track goes on until the dragon is
        // killed.
        game.time = 800;
        host.Run(1);
        Assert.Equal("dragon", Heard.Clip!.Name);

        music.DragonKilled();
        host.Run(10);
        // The music returns with the track that the clock asks for by now, not with the one for
        // LateGame.
        Assert.Equal("match-end", Heard.Clip!.Name);
        Assert.Equal(0.3f, Heard.Volume, 0.001);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void No_music_plays_over_the_fanfare_at_the_end(bool isDragonAwake)
    {
        Join(0);
        // The dragon has its own track, which FadeOut must silence too. Either way the fade has to
        // be over within Game.EndGameDelay.
        if (isDragonAwake)
            music.PlayDragon();
        music.FadeOut();
        host.Run(Game.EndGameDelay);
        Assert.DoesNotContain(music.Owner.FindAllBelow<SoundSource>(), source => source is { IsPlaying: true, Volume: > 0 });
    }

    [Fact]
    public void Muted_players_hear_neither_music_nor_dragon()
    {
        // Joining, the dragon's arrival and its death each change what plays, and none of them may
        // bring the volume back.
        QuorvaleSettings.SetMusicVolume(0);
        Join(0);
        music.PlayDragon();
        host.Frame();
        music.DragonKilled();
        host.Run(3);
        Assert.DoesNotContain(music.Owner.FindAllBelow<SoundSource>(), source => source is { IsPlaying: true, Volume: > 0 });
    }

    [Theory]
    [InlineData(QuorvaleSound.SoundType.GameMusic)]
    [InlineData(QuorvaleSound.SoundType.SFX)]
    public void A_muted_sound_does_not_start_loud(QuorvaleSound.SoundType kind)
    {
        QuorvaleSettings.SetMusicVolume(0);
        QuorvaleSettings.SetSFXVolume(0);
        var source = new SoundSource { Clip = SoundClips.Find("town"), PlaysWhenActivated = true };
        new SceneObject("Sound")
        {
            source,
            new QuorvaleSound { soundType = kind },
        }.Spawn();
        // No frame has run yet: the volume must be 0 as soon as the object is spawned, or the
        // start would be heard.
        Assert.Equal(0, source.Volume);
    }

    [Fact]
    public void A_delayed_source_is_held_back_each_time()
    {
        var source = new SoundSource { Clip = SoundClips.Find("town"), PlaysWhenActivated = true };
        var sound = new SceneObject("Sound") { source, new DelayedAudioSource(1) }.Spawn();
        // The second round shows that activating the object again starts the delay of 1 second
        // anew: silent after 0.9, playing after 1.1.
        for (int i = 0; i < 2; i++)
        {
            host.Run(0.9f);
            Assert.False(source.IsPlaying);
            host.Run(0.2f);
            Assert.True(source.IsPlaying);
            sound.Active = false;
            sound.Active = true;
        }
    }

    [Fact]
    public void A_sound_follows_the_setting_of_its_kind()
    {
        QuorvaleSettings.SetTownMusicVolume(0.5f);
        var source = new SoundSource
        {
            Clip = SoundClips.Find("town"),
            Loops = true,
            PlaysWhenActivated = true,
            Volume = 0.8f,
        };
        var sound = new QuorvaleSound { soundType = QuorvaleSound.SoundType.TownMusic };
        new SceneObject("Town") { source, sound }.Spawn();
        // The source's own volume is scaled by the setting: 0.8 × 0.5.
        Assert.Equal(0.4f, source.Volume);
        // Switching the sound off fades it: after half a second it is between 0 and 0.4, and later
        // it reaches 0.
        sound.isEnabledOverride = false;
        host.Run(0.5f);
        Assert.InRange(source.Volume, 0.01f, 0.39f);
        host.Run(10);
        Assert.Equal(0, source.Volume);
    }
}
