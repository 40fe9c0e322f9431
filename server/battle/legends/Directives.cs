namespace Quorvale.Battlefield;

// The standing orders that players have given a legend: lane, stance, objective and direct control.
sealed class Directives(Legend legend, string lane)
{
    // "top", "jun", "mid", "bot", or "nex" for the defence of the core.
    public string Lane { get; private set; } = lane;
    public Stance Stance { get; private set; } = Stance.Neutral;
    public Objective? Objective
    {
        get;
        set
        {
            field = value;
            Steering.SendAway();
            legend.MarkChanged();
        }
    }

    public Steering Steering { get; } = new(legend);

    public bool IsSteered => Steering.By != null;
    public bool IsGuarding => Lane == "nex";

    public void GoTo(string lane)
    {
        Lane = lane;
        Steering.SendAway();
        legend.MarkChanged();
    }

    public void Be(Stance stance)
    {
        Stance = stance;
        Steering.SendAway();
        legend.MarkChanged();
    }
}
