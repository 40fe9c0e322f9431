namespace Engine.Synthesis;

// The harmony from a beat on: root, third, fifth and seventh in semitones above the tonic.
sealed record Chord(double From, int Root, int Third, int Fifth, int Seventh)
{
    // Parses a line of chords and repeats it to fill `length` beats.
    public static List<Chord> ReadLine(string line, Scale scale, int beatsInBar, double length)
    {
        var chords = new List<Chord>();
        for (double at = 0; at < length - 0.001 && (at > 0 || chords.Count == 0); )
            foreach (var word in Notation.Read(line, beatsInBar))
            {
                chords.Add(Read(word.Text, scale, at));
                at += word.Beats;
            }
        return chords;
    }

    // Thirds of the scale on a degree; M, m and s force a major or minor third or a fourth.
    static Chord Read(string word, Scale scale, double at)
    {
        ReadOnlySpan<char> text = word;
        int shift = Notation.TakeAccidentals(ref text);
        if (text.Length is 0 or > 2 || text[0] is < '1' or > '7')
            throw new FormatException($"no chord \"{word}\"");
        int degree = text[0] - '1',
            root = scale[degree] + shift;
        var own = new Chord(at, root, scale[degree + 2] + shift, scale[degree + 4] + shift, scale[degree + 6] + shift);
        return text[1..] switch
        {
            "" => own,
            "M" => new(at, root, root + 4, root + 7, root + 10),
            "m" => new(at, root, root + 3, root + 7, root + 10),
            "s" => own with { Third = root + 5 },
            _ => throw new FormatException($"no chord \"{word}\""),
        };
    }

    // A tone of the chord by its letter: `r t f s` are stacked on a root from 7 below the tonic, `R T F S` each lie from 5 below it.
    public int? Find(char letter)
    {
        int? tone = char.ToLowerInvariant(letter) switch
        {
            'r' => Root,
            't' => Third,
            'f' => Fifth,
            's' => Seventh,
            _ => null,
        };
        return char.IsUpper(letter) ? Near(tone, -5) : Near(Root, -7) + tone - Root;
    }

    // The same tone in the octave that begins at the lowest.
    static int? Near(int? tone, int lowest) => ((tone - lowest) % 12 + 12) % 12 + lowest;
}
