namespace Quorvale.Battlefield;

// The enemy legends that recently damaged a legend; decides who gets the kill and the assists.
sealed class RecentAttackers(Legend legend)
{
    readonly List<(Legend Foe, float Time)> blows = [];

    public void Add(Legend foe)
    {
        blows.RemoveAll(blow => blow.Foe == foe);
        blows.Add((foe, legend.Battle.Time));
    }

    public void Forget() => blows.Clear();

    public Legend? Last(float seconds) => blows.Count > 0 && IsFresh(blows[^1], seconds) ? blows[^1].Foe : null;

    public IReadOnlyList<Legend> Others(Legend? killer, float seconds) =>
        [.. blows.Where(blow => blow.Foe != killer && IsFresh(blow, seconds)).Select(blow => blow.Foe)];

    bool IsFresh((Legend Foe, float Time) blow, float seconds) => legend.Battle.Time - blow.Time <= seconds;
}
