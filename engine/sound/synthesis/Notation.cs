using System.Globalization;

namespace Engine.Synthesis;

// A word of a tune or of a line of chords, with its length. "|" is a bar line, "." a rest.
readonly record struct Word(string Text, double Beats, float Gain, bool IsShort);

// Reads the words of a written line: "3!:1.5 5:.5 | 1':2 .".
static class Notation
{
    // A length holds until another one is given.
    public static IEnumerable<Word> Read(string line, double beats)
    {
        foreach (string token in line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            float gain =
                token.Contains('!') ? 1.3f
                : token.Contains('?') ? 0.6f
                : 0.9f;
            string text = token.Replace("!", "").Replace("?", "").Replace("*", "");
            int colon = text.IndexOf(':');
            if (colon >= 0)
            {
                if (!double.TryParse(text.AsSpan(colon + 1), CultureInfo.InvariantCulture, out beats) || beats <= 0)
                    throw new FormatException($"no length in \"{token}\"");
                text = text[..colon];
            }
            yield return new(text, text == "|" ? 0 : beats, gain, token.Contains('*'));
        }
    }

    // Takes sharps and flats off the front of a word and counts them in semitones.
    public static int TakeAccidentals(ref ReadOnlySpan<char> text)
    {
        int semitones = 0;
        for (; text.Length > 0 && text[0] is '#' or 'b'; text = text[1..])
            semitones += text[0] == '#' ? 1 : -1;
        return semitones;
    }
}
