/*
 * Keeps the orders for one legend: its lane, its stance, its objective and its steering. A new
 * lane, stance or objective is stored first and then followed by legend.Touch(), even if the value
 * is the same as before.
 */
namespace Quorvale.Battlefield;

enum Stance
{
    Defensive,
    Neutral,
    Aggressive,
}

// What its players want of a legend.
sealed class Will(Legend legend, string lane)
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
            legend.Touch();
        }
    }

    public Steering Steering { get; } = new(legend);

    public bool IsSteered => Steering.By != null;
    public bool IsGuarding => Lane == "nex";

    public void GoTo(string lane)
    {
        Lane = lane;
        legend.Touch();
    }

    public void Be(Stance stance)
    {
        Stance = stance;
        legend.Touch();
    }
}

enum ObjectiveKind
{
    TargetEntity,
    TargetCamp,
    ReturnToBase,
}

sealed record Objective(ObjectiveKind Kind, Unit? Target = null)
{
    /// <summary>
    /// Only ReturnToBase does without a target; the other kinds are over when there is none or it
    /// has died.
    /// </summary>
    public bool IsOver => Kind != ObjectiveKind.ReturnToBase && Target is not { IsAlive: true };
}
