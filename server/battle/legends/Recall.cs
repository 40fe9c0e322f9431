namespace Quorvale.Battlefield;

// The way home in no time, for those who stand still and are left in peace for a few seconds.
sealed class Recall(Legend legend)
{
    float endsAt = float.PositiveInfinity;

    public bool IsRunning => endsAt < float.PositiveInfinity;

    public void Start()
    {
        if (IsRunning || !legend.IsAlive || legend.IsHelpless || legend.IsBusy || legend.IsAtHome)
            return;
        legend.Legs.Stop();
        endsAt = legend.Battle.Time + legend.Battle.Rules.Game.TeleportChannelingTime;
    }

    public void Stop() => endsAt = float.PositiveInfinity;

    public void Watch()
    {
        if (legend.Legs.IsWalking || legend.IsBusy || legend.IsHelpless)
            Stop();
        if (legend.Battle.Time < endsAt)
            return;
        Stop();
        legend.Place = legend.Start;
        legend.Battle.Audience?.Jumps(legend, isRecall: true);
    }
}
