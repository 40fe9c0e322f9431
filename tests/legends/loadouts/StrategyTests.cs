/*
 * Moves portraits between the lane spots and the roster of the strategy board, which is a plan
 * apart from the loadout: placing them leaves the loadout's lanes alone. The tests start from the
 * board as it opens with the loadout's legends, and close and reopen it to see what is kept. Save
 * gives the lanes, or null while a lane is empty.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

public sealed class StrategyTests : LoadoutMenuTest
{
    static StrategyMenu Board => StrategyMenu.instance!;

    [Fact]
    public void A_spot_attracts_from_less_than_70_units()
    {
        OpenBoard();
        var mid = Board.MidButton.Owner.Place!.Offset;
        // The limit itself is excluded: 69 units to the side still finds the spot, 70 finds none.
        Assert.Same(Board.MidButton, Board.PositionOver(mid + new Vector2(69, 0)));
        Assert.Null(Board.PositionOver(mid + new Vector2(70, 0)));
    }

    [Fact]
    public void Placed_portraits_swap_and_stay_so_without_changing_the_loadout()
    {
        OpenBoard();
        var (top, mid) = (Seen.Top!, Seen.Mid!);
        Board.SetToPosition(Board.profiles[top], Board.MidButton);
        Reopen();
        var lanes = Board.Save()!;
        Host.Run(0.5f);
        Assert.Equal((mid, top), (lanes.Top, lanes.Mid));
        Assert.Equal((top, top), (Seen.Top, Known.Top));
    }

    [Fact]
    public void A_retired_legend_and_an_interrupted_drag_leave_their_spots()
    {
        OpenBoard();
        var dragged = Board.profiles[Seen.Mid!];
        // Closing the board in the middle of a drag must not lose the portrait; it ends up in the
        // roster and its spot stays empty.
        Board.SetRoaming(dragged, new(200, 100));
        State.champions.t.Remove(Seen.Top!);
        Reopen();
        Assert.Equal(("", ""), (Board.GetChampionIdOfPosition("top"), Board.GetChampionIdOfPosition("mid")));
        Assert.Same(dragged.Owner, Assert.Single(Board.Roster.Children));
    }

    [Fact]
    public void A_portrait_from_the_roster_displaces_the_occupant_and_empty_lanes_are_not_saved()
    {
        OpenBoard();
        var (top, mid) = (Board.profiles[Seen.Top!], Board.profiles[Seen.Mid!]);
        Board.SetToRoster(top);
        // Coming from the roster, the portrait has no spot to offer in exchange, so mid's legend
        // goes to the roster and top stays empty.
        Board.SetToPosition(top, Board.MidButton);
        Assert.Same(mid.Owner, Assert.Single(Board.Roster.Children));
        Assert.Equal(("", Seen.Top), (Board.GetChampionIdOfPosition("top"), Board.GetChampionIdOfPosition("mid")));
        Assert.Null(Board.Save());

        Host.Press("RESET");
        Assert.All(Loadout.positionAbreviations, lane => Assert.Equal("", Board.GetChampionIdOfPosition(lane)));
        // The cleared board was not kept, so reopening fills it from the loadout again.
        Reopen();
        Assert.Equal((5, Seen.Top), (Board.profiles.Count, Board.GetChampionIdOfPosition("top")));
    }

    void Reopen()
    {
        Board.CloseMenu();
        Host.Run(0.5f);
        Host.Press("STRATEGY");
    }

    void OpenBoard()
    {
        OpenPlayMenu();
        Host.Press("STRATEGY");
    }
}
