// Kills, deaths and assists of one legend.
public sealed class InGameStatTracker
{
    public int Kills { get; private set; }
    public int Deaths { get; private set; }
    public int Assists { get; private set; }

    public void SetKDA(int kills, int deaths, int assists) => (Kills, Deaths, Assists) = (kills, deaths, assists);

    /// <summary>
    /// Adds to the totals through SetKDA: 2/1/3 plus 1/0/2 becomes 3/1/5.
    /// </summary>
    public void AddToKDA(int kills, int deaths, int assists) => SetKDA(Kills + kills, Deaths + deaths, Assists + assists);
}
