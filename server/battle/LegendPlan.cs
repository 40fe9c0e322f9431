namespace Quorvale.Battlefield;

// `Class` is the legend's entry in the tables, `Lane` "top", "jun", "mid" or "bot".
sealed record LegendPlan(
    string Key,
    string Name,
    string Class,
    string Lane,
    int Commander = 0,
    string? LegendSpell = null,
    Stats? Training = null,
    bool HasEmote = false
);
