/*
 * Walks along a written line and appends its sounds, timed in seconds, to the list it was given.
 * Write chooses drum signs or notes by whether the instrument has a root; both readers move the
 * shared beat position and leave timing, force and gain to Add. The position counts from the
 * section's start and is not reset, so a second Write would go on where the first ended.
 */
namespace Engine.Synthesis;

// Turns one instrument's line in a section into notes.
sealed class PartWriter(Recipe song, Scale scale, Section section, Recipe instrument, Seat seat, List<Note> notes)
{
    const double Quarter = 0.25,
        Tolerance = 0.001;

    const float Forceful = 1.35f,
        Gentle = 0.7f,
        Brief = 0.4f; // seconds

    readonly double secondsInBeat = 60 / song.Tempo;
    double at;
    /// <summary>
    /// Cycles the take, through 0, 1, 2 for drums and 0, 1 for brief notes, so that quick repeats
    /// are different tones.
    /// </summary>
    int hits;

    // Repeats the line until the section is full.
    public void Write(string line)
    {
        do
        {
            double start = at;
            if (instrument.Root == null)
                WriteDrum(line);
            else
                WriteTune(line);
            // Without progress the loop would not end, and a repeated line must fill whole bars to
            // start each time on a bar line.
            if (at == start || !section.IsOnce && !IsBar(at - start))
                throw new FormatException($"it lasts {at - start} beats");
        } while (!section.IsOnce && at < section.Length - Tolerance);
    }

    // One sign for each quarter of a beat.
    void WriteDrum(string line)
    {
        foreach (char sign in line)
        {
            if (sign is ' ' or '|')
                continue;
            float gain = sign switch
            {
                'X' => 1.25f,
                'x' => 0.9f,
                'o' => 0.5f,
                '.' => 0,
                _ => throw new FormatException($"no sign '{sign}'"),
            };
            // A rest adds no note but still takes its quarter of a beat.
            if (gain > 0)
                Add(new(instrument, 0, 0, hits++ % 3), gain);
            at += Quarter;
        }
    }

    void WriteTune(string line)
    {
        foreach (var word in Notation.Read(line, 1))
        {
            if (word.Text == "|" && !IsBar(at))
                throw new FormatException($"a bar line at beat {at}");
            if (word.Text is not ("|" or "."))
                foreach (string note in word.Text.Split('+'))
                {
                    // In C without a shift, octave 4 and note "1" give 0 + 0 + 12 * 5 + 0 = 60.
                    int pitch = scale.Tonic + section.Shift + 12 * (seat.Octave!.Value + 1) + scale.Read(note, section.ChordAt(at));
                    // At tempo 120 a beat lasts 0.5 s: a plain note sounds for 0.475 s, a short
                    // one for 0.2 s, which counts as brief.
                    double seconds = word.Beats * (word.IsShort ? 0.4 : 0.95) * secondsInBeat;
                    Add(new(instrument, pitch, (int)(seconds * 1000), seconds < Brief ? hits++ % 2 : 0), word.Gain);
                }
            at += word.Beats;
        }
    }

    void Add(Tone tone, float gain)
    {
        // Cuts off what a line plays beyond the section's end; the caller still advances.
        if (at > section.Length - Tolerance)
            return;
        // The delay peaks in mid-beat and is 0 on the beat: with a swing of 0.1, a note at 0.5
        // comes 0.1 beats late, one at 0.25 only 0.05.
        double inBeat = at % 1,
            late = song.Swing * 2 * Math.Min(inBeat, 1 - inBeat);
        float accent =
            IsBar(at) ? 1.08f
            : inBeat == 0 ? 1
            : 0.9f;
        // Force depends on the written gain alone, without accent or section gain, so equal notes
        // stay equal tones wherever they fall.
        tone = tone with
        {
            Force =
                gain > 1 ? Forceful
                : gain < 0.7f ? Gentle
                : 1,
        };
        notes.Add(new(tone, (section.Begin + at + late) * secondsInBeat, gain * accent * section.Gain, seat));
    }

    /// <summary>
    /// True for 0 as well; with 4 beats to the bar 8 passes and 6 does not.
    /// </summary>
    bool IsBar(double beats) => Math.Abs(beats / song.Beats - Math.Round(beats / song.Beats)) < Tolerance;
}
