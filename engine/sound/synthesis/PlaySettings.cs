namespace Engine.Synthesis;

// When, at what pitch and how loud layers are played, plus the length of the note or loop that they belong to.
// A note played with more force is brighter.
readonly record struct PlaySettings(float At = 0, float Tune = 1, float Gain = 1, float NoteLength = 0, float Loop = 0, float Force = 1);
