using Engine;

namespace Quorvale.Battlefield;

// What the player's client has reported to the lesson.
sealed class Doings(Battle battle)
{
    // Seconds for which a report counts as current. What lasts, such as an open shop, is reported once a second.
    const float Fresh = 1.6f;

    readonly Dictionary<string, float> reports = [];

    // Messages that were answered with "Okay".
    public int Okays { get; private set; }

    // The legend whose card was clicked last.
    public int ChosenLegend { get; private set; }

    public bool IsShopping => IsDoing("hasOpenedShop");
    public bool IsChoosingItem => IsDoing("hasSelectedItem");
    public bool IsChoosingLane => IsDoing("hasOpenedLaneMenu");

    public void Hear(string command, Fields fields)
    {
        if (command == "u" && fields.Text("c") == "OkayMessage")
            Okays++;
        else if (command == "level" && fields.Text("m") is { } milestone)
        {
            reports[milestone] = battle.Time;
            if (milestone == "hasSelectedALegend")
                ChosenLegend = fields.Int("id");
        }
    }

    bool IsDoing(string what) => reports.TryGetValue(what, out float when) && battle.Time - when < Fresh;
}
