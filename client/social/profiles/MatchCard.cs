// A match in a few words.
sealed class MatchCard : Component
{
    public required Label date,
        result,
        opponent;
}
