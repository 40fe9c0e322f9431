/*
 * Builds the radial menus and passes their entries, each with an action and in most cases a test
 * for being chosen, to the CommandWheel. Selecting a unit that the player does not own leads from
 * SelectUnit to ShowMenu, whose single entry opens a second menu that lists the player's legends
 * to send there. The lane and stance menus open through the toggles, and their entries give the
 * order through HudButton and then close the wheel. Without a CommandWheel instance, no menu
 * appears.
 */
using Command = CommandWheel.Command;
using Entry = CommandWheel.CommandData;

// The entries of the radial menu for each kind of unit.
public sealed partial class UserInterface
{
    // Creeps have no menu.
    public void ShowMenu(Unit unit)
    {
        if (unit.IsMinion())
            CommandWheel.instance?.CloseMenu();
        else if (unit.isChampion || unit.IsTower() || unit.IsNexus())
            ShowOpponentMenu(unit);
        else
            ShowRiverObjectiveMenu(unit);
    }

    public void ShowOpponentMenu(Unit unit) => Open(new Entry(Command.Gank, () => ShowTargetEntitySelectMenu(unit, Commands.TargetEntity)));

    public void ShowRiverObjectiveMenu(Unit unit) =>
        Open(new Entry(Command.RiverObjective, () => ShowTargetEntitySelectMenu(unit, Commands.TargetCamp)));

    // Lists the legends to send to the target, nearest first. The order is kept when the menu refreshes after a click.
    public void ShowTargetEntitySelectMenu(Unit target, Commands order, Unit[]? ordered = null)
    {
        var own = Game.instance!.legendsOwnedByUser.Values.Where(legend => legend.Exists());
        var legends = ordered ?? [.. own.OrderBy(legend => Vector2.DistanceSquared(legend.position, target.position))];
        // A null order means that the menu has just been opened, so only then does it animate. A
        // refresh passes the earlier array and redraws in place, even if the legends have since
        // changed their distances.
        CommandWheel.instance?.InitializeMenu(shouldAnimate: ordered == null, [.. legends.Select(EntryOf)]);

        Entry EntryOf(Unit legend) => new(Command.LegendSelect, () => SendOrCallBack(legend), () => IsTargeting(legend, target), legend);

        // A click toggles: a legend already on its way to this target is called back, any other is
        // sent, even if it has another objective.
        void SendOrCallBack(Unit legend)
        {
            if (IsTargeting(legend, target))
                legend.ObjectiveCommand(Commands.CancelObjective, 0);
            else
                legend.ObjectiveCommand(order, target.id);
            ShowTargetEntitySelectMenu(target, order, legends);
        }
    }

    /// <summary>
    /// The objective is read only once the legend is known to have one.
    /// </summary>
    static bool IsTargeting(Unit legend, Unit target) => legend.IsInObjective() && legend.objective.Int("target") == target.id;

    public void ShowLaneMenu(Unit unit)
    {
        // Ends direct control of a legend before it gets a standing order. This does nothing while
        // the view is locked.
        ControlUnit(null);
        Open(
            Order(Command.LaneTop, Commands.Top, unit.lane == "top"),
            Order(Command.LaneJungle, Commands.Jungle, unit.lane == "jun"),
            Order(Command.LaneMid, Commands.Mid, unit.lane == "mid"),
            Order(Command.LaneBot, Commands.Bot, unit.lane == "bot"),
            Order(Command.LaneDefend, Commands.DefendNexus, unit.lane == "nex")
        );
    }

    // The aggressive stance is on the side that faces the enemy's base.
    public void ShowStanceMenu(Unit unit)
    {
        ControlUnit(null);
        Entry[] stances =
        [
            Order(Command.StanceDefensive, Commands.Defensive, unit.stance == 0),
            Order(Command.StanceNeutral, Commands.Neutral, unit.stance == 1),
            Order(Command.StanceAggressive, Commands.Aggressive, unit.stance == 2),
        ];
        // Side 0 gets defensive, neutral, aggressive; the other side gets aggressive, neutral,
        // defensive.
        if (Game.instance!.side != 0)
            Array.Reverse(stances);
        Open(stances);
    }

    public void ToggleLaneMenu() => Toggle(ShowLaneMenu);

    public void ToggleStanceMenu() => Toggle(ShowStanceMenu);

    void Toggle(Action<Unit> show)
    {
        // Closing comes first, so a press while any menu is open, even the other one, only closes
        // it, and this works with no unit selected.
        if (CloseOpenMenu() || selectedUnit == null)
            return;
        show(selectedUnit);
        SoundManager.PlaySoundInterface("StanceSelection", mixerGroup: SoundManager.MIXER_GROUP.UI);
    }

    // Opens or closes the menu of the unit that the camera follows.
    public void StrategyMenu()
    {
        if (followUnit != null && !CloseOpenMenu())
            SelectUnit(followUnit, justFollow: false, forceControlToEnd: true);
    }

    // Returns false if none was open.
    static bool CloseOpenMenu()
    {
        if (CommandWheel.instance is not { } wheel || !wheel.IsShowing())
            return false;
        wheel.CloseMenu();
        return true;
    }

    static void Open(params Entry[] entries) => CommandWheel.instance?.InitializeMenu(shouldAnimate: true, entries);

    /// <summary>
    /// The mark is fixed when the menu opens, unlike that of the legend entries, which asks again.
    /// The order goes to whatever unit is selected at the time of the click, not to the one the
    /// menu was built for.
    /// </summary>
    Entry Order(Command command, Commands order, bool isChosen)
    {
        return new(command, Give, () => isChosen);

        void Give()
        {
            HudButton(order);
            CommandWheel.instance?.CloseMenu();
        }
    }
}
