namespace Engine.Synthesis;

// A stretch of music, in beats, whose parts play together.
sealed record Section(double Begin, double Length, bool IsOnce = false, int Shift = 0, float Gain = 1)
{
    public List<Chord> Chords { get; set; } = [];

    public Chord? ChordAt(double beat) => Chords.FindLast(c => c.From <= beat + 0.001);
}
