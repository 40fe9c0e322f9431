// The colour in which a mastery is written and drawn.
sealed record MasteryColor(string name, Color color);
