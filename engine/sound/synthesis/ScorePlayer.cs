/*
 * Synthesises each distinct tone of a score once and mixes the result in at all notes that share
 * it. The public method varies the notes, groups them by tone and has the private one render each
 * group's tone into a scratch mix, which is then added with each note's own time, gain and seat.
 */
namespace Engine.Synthesis;

// Plays a score.
static class ScorePlayer
{
    const float ShortestNote = 0.03f;

    public static void Play(Score score, Mix mix, float tune, SeededDice dice)
    {
        // humanise: loudness varies by 7 %, timing by 6 ms
        var notes = score.Notes.ConvertAll(n => n with { Gain = n.Gain * (0.93f + 0.14f * dice.Next()), At = n.At + 0.006 * dice.Next() });
        using var sound = new Mix(hasWet: false);
        foreach (var equal in notes.GroupBy(n => n.Tone))
        {
            // The scratch mix is reused, so without this the previous tone would sound on in the
            // next.
            sound.Clear();
            Play(equal.Key, sound, tune);
            foreach (var note in equal)
                mix.Add(sound, (int)(note.At * Synth.Rate), note.Gain * note.Seat.Sides, note.Seat.Wet ?? 0);
        }
    }

    static void Play(Tone tone, Mix mix, float tune)
    {
        // With a root the tune becomes a ratio: a pitch of 440 hertz over a root of 220 doubles
        // it.
        if (tone.Instrument.Root is { } root)
            tune *= Pitch.Hertz(tone.Pitch) / root.Low;
        // no two takes are played alike
        var dice = new SeededDice((uint)(tone.Pitch * 31 + tone.Take));
        tune *= Pitch.Ratio(0.03f * dice.Noise());
        float force = tone.Force * (0.9f + 0.2f * dice.Next());
        var settings = new PlaySettings(Tune: tune, NoteLength: MathF.Max(ShortestNote, tone.Milliseconds / 1000f), Force: force);
        LayerPlayer.Play(tone.Instrument.Layers, mix, settings, dice);
    }
}
