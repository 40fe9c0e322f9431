// The colour in which a mastery is written and drawn.
readonly record struct MasteryColor(string name, Color color);
