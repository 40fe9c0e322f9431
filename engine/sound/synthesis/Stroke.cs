namespace Engine.Synthesis;

// How layers are played: when, how high and how loud. A note also has a length, and what lies in a loop that of the loop.
readonly record struct Stroke(float At = 0, float Tune = 1, float Gain = 1, float NoteLength = 0, float Loop = 0);
