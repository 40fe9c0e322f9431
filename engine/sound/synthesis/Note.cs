namespace Engine.Synthesis;

// What an instrument sounds like for one note. Equal ones are made only once.
readonly record struct Tone(Recipe Instrument, int Pitch, int Milliseconds, int Take);

// A note in its place: seconds from the start, loudness, place in the band.
readonly record struct Note(Tone Tone, double At, float Gain, Seat Seat);
