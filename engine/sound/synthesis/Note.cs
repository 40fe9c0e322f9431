namespace Engine.Synthesis;

// The sound of one note on an instrument. Equal tones are rendered only once.
readonly record struct Tone(Recipe Instrument, int Pitch, int Milliseconds, int Take, float Force = 1);

// A scheduled note: its start in seconds, its gain and its instrument's mix settings.
readonly record struct Note(Tone Tone, double At, float Gain, Seat Seat);
