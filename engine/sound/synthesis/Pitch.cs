using System.Globalization;

namespace Engine.Synthesis;

// Notes by number: 60 is C4, 69 is A4 with 440 Hz.
static class Pitch
{
    public static float Hertz(int note) => 440 * MathF.Pow(2, (note - 69) / 12f);

    // The factor by which so many semitones change a frequency.
    public static float Ratio(float semitones) => MathF.Pow(2, semitones / 12);

    // Reads a letter, then any sharps (#) or flats (b), then the octave: 4 when there is none.
    public static bool TryRead(string text, out int note)
    {
        note = text == "" ? -1 : "C D EF G A B".IndexOf(text[0]);
        if (note < 0 || text[0] == ' ')
            return false;
        int at = 1;
        for (; at < text.Length && text[at] is '#' or 'b'; at++)
            note += text[at] == '#' ? 1 : -1;
        int octave = 4;
        if (at < text.Length && !int.TryParse(text.AsSpan(at), CultureInfo.InvariantCulture, out octave))
            return false;
        note += 12 * (octave + 1);
        return true;
    }
}
