// What the last match brought, for as long as the game runs.
static class EndGameRewards
{
    public static int BattlePoints { get; set; }
}
