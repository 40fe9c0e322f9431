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
            legend.MarkChanged();
        }
    }

    public Steering Steering { get; } = new(legend);

    public bool IsSteered => Steering.By != null;
    public bool IsGuarding => Lane == "nex";

    // Waits where it is until a player steers it again.
    public bool StaysPut { get; set; }

    public void GoTo(string lane)
    {
        Lane = lane;
        legend.MarkChanged();
    }

    public void Be(Stance stance)
    {
        Stance = stance;
        legend.MarkChanged();
    }
}
