namespace Engine.Synthesis;

// The seven notes of a key such as "D dorian".
sealed class Scale
{
    // Semitones above C.
    public int Tonic { get; }

    readonly int[] degrees;

    public Scale(string key)
    {
        string[] words = key.Split(' ');
        if (words.Length != 2 || !Pitch.TryRead(words[0] + "0", out int tonic))
            throw new FormatException($"no key \"{key}\"");
        Tonic = tonic - 12;
        degrees = words[1] switch
        {
            "major" => [0, 2, 4, 5, 7, 9, 11],
            "minor" => [0, 2, 3, 5, 7, 8, 10],
            "dorian" => [0, 2, 3, 5, 7, 9, 10],
            "mixolydian" => [0, 2, 4, 5, 7, 9, 10],
            "lydian" => [0, 2, 4, 6, 7, 9, 11],
            "phrygian" => [0, 1, 3, 5, 7, 8, 10],
            _ => throw new FormatException($"no key \"{key}\""),
        };
    }

    // Semitones from the tonic to a degree, 0 being the tonic itself and 7 its octave.
    public int this[int degree] => degrees[degree % 7] + 12 * (degree / 7);

    // A degree of the scale or a tone of the chord, in semitones above the tonic: "3", "#7,", "t'".
    public int Read(string note, Chord? chord)
    {
        ReadOnlySpan<char> text = note;
        int shift = Notation.TakeAccidentals(ref text);
        for (; text.Length > 1 && text[^1] is '\'' or ','; text = text[..^1])
            shift += text[^1] == '\'' ? 12 : -12;
        if (text.Length != 1)
            throw new FormatException($"no note \"{note}\"");
        int? tone = text[0] is >= '1' and <= '7' ? degrees[text[0] - '1'] : chord?.Find(text[0]);
        return shift + tone ?? throw new FormatException($"no note \"{note}\"");
    }
}
