/*
 * Checks how sound sources start, stop, loop, pause, compete for voices and reach the ears. The
 * sources hang on one spawned owner, made anew for each test, and host.Run or host.Frame moves the
 * time on. Add only attaches a source, while Play also starts it. Sound.Output, Sound.Listener and
 * the bus volumes are static, so tests that change them also set values back.
 */
namespace Tests;

// Sources without a sound device: everything goes by the clock.
public class SoundSourceTests : CoreTest
{
    readonly SceneObject owner;
    readonly SoundClip bell = SoundClips.Find("match-loading-ping")!,
        town = SoundClips.Find("town")!;

    public SoundSourceTests() => owner = new SceneObject("owner").Spawn();

    SoundSource Add(SoundClip? clip, int priority = 128)
    {
        var source = new SoundSource { Clip = clip, Priority = priority };
        owner.Add(source);
        return source;
    }

    SoundSource Play(SoundClip? clip, int priority = 128)
    {
        var source = Add(clip, priority);
        source.Play();
        return source;
    }

    [Fact]
    public void A_clip_sounds_for_its_length()
    {
        var source = Play(bell);
        host.Run(bell.Length - 0.1f);
        Assert.True(source.IsPlaying);
        Assert.Equal(bell.Length - 0.1f, source.Playhead, 0.05f);
        // 0.05 seconds past the end of the clip.
        host.Run(0.15f);
        Assert.False(source.IsPlaying);

        source.Pitch = 2;
        source.Play();
        // At pitch 2 the clip is over in half its length.
        host.Run(bell.Length / 2 + 0.1f);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Sounds_go_on_while_the_game_stands_still()
    {
        var source = Play(bell);
        // Scale 0 stops the game's time, but the sound must still come to its end.
        Time.Scale = 0;
        host.Run(bell.Length + 0.1f);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Music_repeats_until_it_may_end()
    {
        Assert.Equal(120, town.Length, 0.01f);
        var source = Play(town);
        source.Loops = true;
        // One frame of 300 seconds spans two and a half rounds of the 120-second clip, which
        // leaves the playhead at 60.
        host.Frame(300);
        Assert.True(source.IsPlaying);
        Assert.Equal(60, source.Playhead, 0.1f);
        // The current round is still played out: 60 + 59 is 119, and two more seconds pass the
        // end.
        source.Loops = false;
        host.Frame(59);
        Assert.True(source.IsPlaying);
        host.Frame(2);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_paused_clip_goes_on_where_it_was()
    {
        var source = Play(town);
        host.Frame(10);
        source.Pause();
        host.Frame(10);
        Assert.False(source.IsPlaying);
        source.Resume();
        Assert.Equal(10, source.Playhead, 0.1f);
        source.Stop();
        // Stop forgets the place, so there is nothing to resume and only Play starts again, from
        // 0.
        source.Resume();
        Assert.False(source.IsPlaying);
        source.Play();
        Assert.Equal(0, source.Playhead);
        source.Playhead = 100;
        // 100 + 21 goes past the 120 seconds of the clip.
        host.Frame(21);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_source_plays_only_while_it_is_active()
    {
        var source = new SoundSource
        {
            Clip = town,
            PlaysWhenActivated = true,
            Enabled = false,
        };
        // The source is added while disabled, so PlaysWhenActivated takes effect only when Enabled
        // is set.
        owner.Add(source);
        Assert.False(source.IsPlaying);
        source.Enabled = true;
        Assert.True(source.IsPlaying);
        owner.Active = false;
        Assert.False(source.IsPlaying);
        // Play on an inactive owner does nothing.
        source.Play();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void The_least_important_then_the_oldest_gives_way()
    {
        // A higher number means less important. The looping music has 256 and still keeps its
        // place to the end.
        var music = Play(town, priority: 256);
        music.Loops = true;
        var sounds = Enumerable.Range(0, 40).Select(i => Play(bell, i == 20 ? 200 : 128)).ToList();
        Assert.All(sounds, s => Assert.True(s.IsPlaying));

        // All places are taken and 201 is less important than any of the 40 sounds, so the
        // newcomer itself is turned away.
        Assert.False(Play(bell, 201).IsPlaying);
        Assert.True(Play(bell).IsPlaying);
        Assert.True(Play(bell).IsPlaying);
        // The first newcomer replaces number 20, the only one with 200; the second replaces number
        // 0, the oldest of those with 128.
        Assert.Equal([0, 20], Enumerable.Range(0, 40).Where(i => !sounds[i].IsPlaying));
        Assert.True(music.IsPlaying);

        var button = new SoundSource
        {
            Clip = bell,
            Priority = 256,
            IsInterface = true,
        };
        owner.Add(button);
        // An interface sound starts although the voices are full and its priority is 256.
        button.Play();
        Assert.True(button.IsPlaying);
    }

    [Fact]
    public void Buses_distance_and_side_shape_what_is_heard()
    {
        var source = Play(bell);
        source.Bus = SoundBus.Effects;
        source.Volume = 0.5f;
        SoundBus.Master.Volume = 0.5f;
        SoundBus.Effects.Volume = 0.8f;
        SoundBus.Music.Volume = 0;
        // 0.5 of the source * 0.5 of Master * 0.8 of Effects is 0.2. The silent Music bus has no
        // part in it.
        Assert.Equal(new(0.2f), Hear());
        SoundBus.Master.Volume = 1;
        SoundBus.Effects.Volume = 1;
        SoundBus.Music.Volume = 1;

        source.Blend = 1;
        source.NearDistance = 3;
        source.FarDistance = 8;
        owner.Position = new(0, 6, -10);
        // Full volume is now 0.5, and near distance over distance is 3 / 6, which gives 0.25. The
        // z of -10 does not count as distance.
        Assert.Equal(0.25f, Hear().X, 0.001f);
        owner.Position = new(100, 0, 0);
        // Far beyond FarDistance the sound is still heard, over three times louder on the right
        // than on the left.
        Assert.True(Hear() is { X: > 0.01f, Y: < 0.3f } sides && sides.Y > 3 * sides.X);
        float atEdge = Side(8),
            halfway = Side(4);
        Assert.True(atEdge > 1.3f * halfway && halfway > 1.4f, $"{atEdge} at the screen's edge, {halfway} halfway");
        owner.Position = new(100, 0, 0);
        Sound.Listener = new(100, 1);
        // The listener is one unit away, within NearDistance, so nothing is taken from the 0.5.
        Assert.Equal(0.5f, Hear().X, 0.001f);
        Sound.Listener = default;
        source.IsMuted = true;
        // A muted source keeps its voice: Hear still insists on a count of one, and just the sides
        // are zero.
        Assert.Equal(default, Hear());

        float Side(float x)
        {
            owner.Position = new(x, 0, 0);
            return Hear().Y / Hear().X;
        }

        // Returns the left and right volume that the mixer would be given. It needs exactly one
        // sounding source.
        static Vector2 Hear()
        {
            var snapshot = new MixerSnapshot();
            Voices.Describe(snapshot);
            Assert.Equal(1, snapshot.Count);
            return snapshot.Voices[0].Sides;
        }
    }

    [Fact]
    public void With_a_device_a_sound_begins_once_it_is_synthesised()
    {
        var clip = SoundClips.Find("KillFeedTing")!;
        // Throws away the finished samples so that the clip has to be synthesised again.
        clip.Drop();
        Sound.Output = SoundOutput.Opening;
        try
        {
            var source = Play(clip);
            host.Run(10);
            Sound.Update();
            // While the device is opening, the source counts as playing but its playhead waits,
            // even over ten seconds.
            Assert.True(source.IsPlaying);
            Assert.Equal(0, source.Playhead);

            Sound.Output = SoundOutput.Device;
            Waiting.Await(() => clip.IsReady);
            Sound.Update();
            host.Run(0.1f);
            Assert.Equal(0.1f, source.Playhead, 0.02f);
            host.Run(clip.Length);
            Assert.False(source.IsPlaying);
        }
        finally
        {
            // The output is static, and the other tests need None to go by the clock.
            Sound.Output = SoundOutput.None;
        }
    }

    [Fact]
    public void What_is_ready_stands_in_for_variants_that_are_still_to_be_made()
    {
        var variants = SoundClips.VariantsOf("chick");
        foreach (var clip in variants)
            clip.Drop();
        Sound.Output = SoundOutput.Device;
        try
        {
            _ = variants[0].Prepare();
            Waiting.Await(() => variants[0].IsReady);
            // Just the first variant has been prepared, so it must stand in whichever one is
            // drawn.
            Assert.True(SoundClip.Pick(variants).IsReady);
            // Nothing here prepares the fourth variant, so Pick itself must get the missing ones
            // made.
            Waiting.Await(() => SoundClip.Pick(variants) == variants[3]);
            Assert.True(variants[3].IsReady);
        }
        finally
        {
            Sound.Output = SoundOutput.None;
        }
    }

    [Fact]
    public void A_sound_that_is_missing_is_logged_once_and_plays_nothing()
    {
        Assert.False(Play(SoundClips.Find("no such sound")).IsPlaying);
        Assert.Empty(SoundClips.VariantsOf("no such sound"));
        // The name was asked for twice, through Find and VariantsOf, but one message is expected.
        Expect("No sound \"no such sound\"");
        Assert.Equal(["hit-blade_1", "hit-blade_2", "hit-blade_3"], SoundClips.VariantsOf("hit-blade").Select(c => c.Name));
    }
}
