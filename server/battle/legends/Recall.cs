namespace Quorvale.Battlefield;

// The teleport to the base. The legend must stand still and take no damage for a few seconds.
sealed class Recall(Legend legend)
{
    // Seconds that a legend leaves alone what was interrupted, since whatever burns or bites it does so again.
    const float Patience = 3;

    float endsAt = float.PositiveInfinity,
        interruptedAt = float.NegativeInfinity;

    public bool IsRunning => endsAt < float.PositiveInfinity;

    public bool WasInterrupted => legend.Battle.Time - interruptedAt < Patience;

    public void Start()
    {
        if (IsRunning || !legend.IsAlive || legend.IsHelpless || legend.IsBusy || legend.IsAtHome)
            return;
        legend.Movement.Stop();
        endsAt = legend.Battle.Time + legend.Battle.Rules.Game.TeleportChannelingTime;
    }

    public void Interrupt()
    {
        if (IsRunning)
            interruptedAt = legend.Battle.Time;
        Stop();
    }

    public void Stop() => endsAt = float.PositiveInfinity;

    public void Watch()
    {
        if (legend.Movement.IsWalking || legend.IsBusy || legend.IsHelpless)
            Stop();
        if (legend.Battle.Time >= endsAt)
        {
            Stop();
            legend.Place = legend.Start;
            legend.Battle.Listener?.OnTeleport(legend, isRecall: true);
        }
        if (legend.IsAtHome && legend.Directives.Objective?.Kind == ObjectiveKind.ReturnToBase)
            legend.Directives.Objective = null; // or it would look for a way home while it rests there
    }
}
