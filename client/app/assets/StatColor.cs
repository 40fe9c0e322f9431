// The colour in which a stat is written and drawn.
readonly record struct StatColor(string name, Color color);
