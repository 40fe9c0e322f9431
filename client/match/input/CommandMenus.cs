/*
 * Fills the radial menu and turns each choice into an order through the callback in its entry.
 * ShowMenu starts from the unit to go to: its one entry leads to a list of legends, where a click
 * sends a legend or calls it back. The lane and stance menus start from the selected unit instead
 * and go through Toggle, which closes a wheel that is showing rather than filling it anew.
 */
using Command = CommandWheel.Command;
using Entry = CommandWheel.CommandData;

/// What the radial menu offers for whom.
public sealed partial class UserInterface
{
    /// Creeps are not worth an order.
    public void ShowMenu(Unit unit)
    {
        if (unit.IsMinion())
            return;
        // Whatever is neither minion, champion, tower nor nexus counts as a camp. The order chosen
        // here is handed on to the list of legends.
        bool isOpponent = unit.isChampion || unit.IsTower() || unit.IsNexus();
        var order = isOpponent ? Commands.TargetEntity : Commands.TargetCamp;
        CommandWheel.instance?.InitializeMenu(
            shouldAnimate: true,
            new Entry(isOpponent ? Command.Gank : Command.RiverObjective, () => ShowTargetEntitySelectMenu(unit, order))
        );
    }

    /// Who is to go there: the nearest first, and in that order also after one was sent.
    void ShowTargetEntitySelectMenu(Unit target, Commands order, Unit[]? ordered = null)
    {
        // Squared distances sort like true ones. The result is an array, so the sequence stays
        // fixed although the legends walk on.
        var legends =
            ordered ?? [.. Game.instance!.legendsOwnedByUser.Values.Where(l => l.Exists()).OrderBy(l => Vector2.DistanceSquared(l.position, target.position))];
        CommandWheel.instance?.InitializeMenu(
            shouldAnimate: ordered == null,
            [
                .. legends.Select(legend => new Entry(Command.LegendSelect, () => SendOrCallBack(legend), IsAfter(legend, target), legend)),
            ]
        );

        // Asks for the objective at the click, not when the menu was built, as it may have changed
        // in between.
        void SendOrCallBack(Unit legend)
        {
            if (IsAfter(legend, target))
                legend.ObjectiveCommand(Commands.CancelObjective, 0);
            else
                legend.ObjectiveCommand(order, target.id);
            // Builds the list again with the same array, so no entry moves under the finger and
            // nothing animates.
            ShowTargetEntitySelectMenu(target, order, legends);
        }
    }

    /// <summary>
    /// The objective is read only once the legend is known to have one.
    /// </summary>
    static bool IsAfter(Unit legend, Unit target) => legend.IsInObjective() && legend.objective.Int("target") == target.id;

    public void ToggleLaneMenu() =>
        Toggle(unit =>
            [
                Order(Command.LaneTop, Commands.Top, unit.lane == "top"),
                Order(Command.LaneJungle, Commands.Jungle, unit.lane == "jun"),
                Order(Command.LaneMid, Commands.Mid, unit.lane == "mid"),
                Order(Command.LaneBot, Commands.Bot, unit.lane == "bot"),
                Order(Command.LaneDefend, Commands.DefendNexus, unit.lane == "nex"),
            ]
        );

    /// The bold side is that of the foe.
    public void ToggleStanceMenu() =>
        Toggle(unit =>
        {
            Entry[] stances =
            [
                Order(Command.StanceDefensive, Commands.Defensive, unit.stance == 0),
                Order(Command.StanceNeutral, Commands.Neutral, unit.stance == 1),
                Order(Command.StanceAggressive, Commands.Aggressive, unit.stance == 2),
            ];
            // On side 0 the row runs defensive, neutral, aggressive; on any other side aggressive
            // comes first.
            if (Game.instance!.side != 0)
                Array.Reverse(stances);
            return stances;
        });

    void Toggle(Func<Unit, Entry[]> entries)
    {
        if (CommandWheel.instance is not { } wheel)
            return;
        // Any open menu counts, so the lane button also closes the stance menu, and the reverse.
        if (wheel.IsShowing())
        {
            wheel.CloseMenu();
            return;
        }
        if (selectedUnit == null)
            return;
        // Steering ends before the menu opens. The selected unit is read after this call, so it
        // has to outlast it.
        ControlUnit(null);
        wheel.InitializeMenu(shouldAnimate: true, entries(selectedUnit));
        SoundManager.PlaySoundInterface("StanceSelection", 128, SoundManager.MIXER_GROUP.UI, 1, false);
    }

    /// <summary>
    /// The mark is worked out when the menu is built; a click closes the menu, so it need not be
    /// refreshed.
    /// </summary>
    Entry Order(Command command, Commands order, bool isChosen) =>
        new(
            command,
            () =>
            {
                HudButton(order);
                CommandWheel.instance?.CloseMenu();
            },
            isChosen
        );
}
