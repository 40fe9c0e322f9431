// The colour in which a stat is written and drawn.
sealed record StatColor(string name, Color color);
