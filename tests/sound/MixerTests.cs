/*
 * Checks the mixer by reading the frames it would hand to the device. Send fills the snapshot
 * mixer.Next, sets its count and hands it over; Read then pulls the frames that follow. Both work
 * on the same mixer, so the voices of a test run on from one Read to the next. A voice is known by
 * its Number: sending the number again changes it, leaving it out stops it.
 */
namespace Tests;

// The samples that the mixer sends to the device.
public class MixerTests
{
    /// <summary>
    /// Frames by which the output lags behind the clip; sample i is heard at frame i + 64.
    /// </summary>
    const int Lookahead = 64;

    readonly Mixer mixer = new();

    /// <summary>
    /// Left and right are interleaved, and the integer division i / 2 gives both the same value. At
    /// 0.05 radians a frame, one period takes about 126 frames.
    /// </summary>
    static short[] Tone(int frames, float amplitude = 0.5f)
    {
        var samples = new short[2 * frames];
        for (int i = 0; i < samples.Length; i++)
            samples[i] = (short)(amplitude * short.MaxValue * MathF.Sin(i / 2 * 0.05f));
        return samples;
    }

    void Send(params VoiceState[] heard)
    {
        heard.CopyTo(mixer.Next.Voices, 0);
        mixer.Next.Count = heard.Length;
        mixer.Send();
    }

    Vector2[] Read(int frames)
    {
        var read = new Vector2[frames];
        mixer.Read(read);
        return read;
    }

    /// <summary>
    /// The largest step between neighbouring frames on the left side. It needs two frames or more,
    /// as Max throws on an empty sequence.
    /// </summary>
    static float Sharpest(Vector2[] frames) => frames.Zip(frames.Skip(1), (a, b) => Math.Abs(b.X - a.X)).Max();

    [Fact]
    public void A_clip_comes_out_as_it_is()
    {
        var samples = Tone(1000);
        Send(
            new VoiceState
            {
                Number = 1,
                Samples = samples,
                Pitch = 1,
                Sides = new(1, 0.5f),
            }
        );
        var read = Read(1200);
        for (int i = 0; i < 1000; i++)
        {
            Assert.Equal(samples[2 * i] / 32767f, read[i + Lookahead].X, 0.0001f);
            Assert.Equal(samples[2 * i] / 65534f, read[i + Lookahead].Y, 0.0001f);
        }
        // The clip ends at frame 1064, so silence must be exact by 1100.
        Assert.Equal(default, read[1100]);
    }

    [Fact]
    public void Nothing_clicks_when_sounds_stop_change_or_begin_in_the_middle()
    {
        // Counted in frames, Start 30 lies near the crest of the tone (sin 1.5 is 0.997), so a
        // start without a fade would jump by about 0.5. The tone's own steps are at most 0.5 *
        // 0.05 = 0.025, or 0.0325 at pitch 1.3, which stays below the limit of 0.04.
        var heard = new VoiceState
        {
            Number = 1,
            Samples = Tone(44100),
            Pitch = 1,
            Start = 30,
            Sides = Vector2.One,
        };
        Send(heard);
        var read = Read(3000).ToList();
        Send(heard with { Sides = new(0.2f), Pitch = 1.3f });
        read.AddRange(Read(3000));
        // A new number ends the old voice and begins another in the middle of its clip, both at
        // once.
        Send(heard with { Number = 2, Start = 12345 });
        read.AddRange(Read(3000));
        Send();
        read.AddRange(Read(6000));
        Assert.True(Sharpest([.. read]) < 0.04f, $"a step of {Sharpest([.. read])}");
        Assert.Equal(default, read[^1]);
    }

    [Fact]
    public void Music_that_is_stopped_dies_away_slowly()
    {
        Send(
            new VoiceState
            {
                Number = 1,
                Samples = Tone(44100),
                Pitch = 1,
                Loops = true,
                FadeOut = 2,
                Sides = Vector2.One,
            }
        );
        Read(4410);
        Send();
        // The three readings follow one another and end 0.1, 1 and 2 seconds after the stop, the
        // last being the whole FadeOut.
        float after = Loudest(0.1f),
            half = Loudest(0.9f),
            whole = Loudest(1);
        Assert.True(after > 0.35f && half is > 0.04f and < 0.4f && whole < 0.05f, $"{after}, {half}, {whole}");
        Read(88200);
        Assert.Equal(default, Read(1)[0]);

        // Reads on and measures the last 200 frames, which is more than one period and so holds a
        // crest.
        float Loudest(float seconds) => Read((int)(seconds * 44100))[^200..].Max(frame => frame.X);
    }

    [Fact]
    public void A_loop_goes_on_over_its_end_at_any_pitch()
    {
        // 3770 * 0.05 is 188.5, almost exactly 30 times 2 pi, so the end of the clip meets its
        // beginning and any step comes from the mixer.
        var samples = Tone(3770); // thirty periods
        foreach (float pitch in new[] { 1, 0.7f, 2.1f })
        {
            Send(
                new VoiceState
                {
                    Number = (int)(pitch * 10),
                    Samples = samples,
                    Pitch = pitch,
                    Loops = true,
                    Sides = Vector2.One,
                }
            );
            // Skips the change from the previous pitch, which has a voice number of its own.
            Read(2000);
            var read = Read(20000);
            Assert.True(Sharpest(read) < 0.03f * pitch, $"a step of {Sharpest(read)} at {pitch}");
            Assert.True(read[^200..].Max(f => f.X) > 0.45f);
        }
    }

    [Fact]
    public void However_much_sounds_at_once_it_stays_below_full_scale()
    {
        var samples = Tone(44100, 0.9f);
        Send([
            .. Enumerable
                .Range(1, 60)
                .Select(i => new VoiceState
                {
                    Number = i,
                    Samples = samples,
                    Pitch = 1,
                    Sides = Vector2.One,
                }),
        ]);
        // Sixty equal voices of 0.9 would add up to 54. The output must stay within 1 and yet
        // reach 0.9, so turning everything down too far fails as well.
        var read = Read(44100);
        Assert.InRange(read.Max(f => f.X), 0.9f, 1);
        Assert.InRange(read.Min(f => f.X), -1, -0.9f);
    }

    [Fact]
    public void Mixing_and_handing_over_allocate_nothing()
    {
        var samples = Tone(44100);
        var read = new Vector2[441];
        Assert.Equal(
            0,
            Allocations.During(() =>
            {
                // Writes into Next directly, because the params array of Send would itself be an
                // allocation. The samples and the buffer are made before the measuring starts.
                for (int i = 0; i < 60; i++)
                    mixer.Next.Voices[i] = new()
                    {
                        Number = i + 1,
                        Samples = samples,
                        Pitch = 1,
                        Loops = true,
                    };
                mixer.Next.Count = 60;
                mixer.Send();
                mixer.Read(read);
            })
        );
    }
}
