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
        Assert.Same(Board.MidButton, Board.PositionOver(mid + new Vector2(69, 0)));
        Assert.Null(Board.PositionOver(mid + new Vector2(70, 0)));
    }

    [Fact]
    public void Placed_portraits_swap_and_saving_changes_the_loadout()
    {
        OpenBoard();
        var (top, mid) = (Seen.Top!, Seen.Mid!);
        Board.SetToPosition(Board.profiles[top], Board.MidButton);
        Assert.Equal(top, Seen.Top);
        Host.Press("SAVE");
        Await(() => Known.Top == mid);
        Assert.Equal((mid, top, top), (Seen.Top, Seen.Mid, Known.Mid));
    }

    [Fact]
    public void A_portrait_from_the_roster_displaces_the_occupant_and_empty_lanes_are_not_saved()
    {
        OpenBoard();
        var (top, mid) = (Board.profiles[Seen.Top!], Board.profiles[Seen.Mid!]);
        Board.SetToRoster(top);
        Board.SetToPosition(top, Board.MidButton);
        Assert.Same(mid.Owner, Assert.Single(Board.Roster.Children));
        Assert.Equal(("", Seen.Top), (Board.GetChampionIdOfPosition("top"), Board.GetChampionIdOfPosition("mid")));
        Assert.False(Board.saveButton.IsInteractable);

        Host.Press("RESET");
        Assert.All(Loadout.positionAbreviations, lane => Assert.Equal("", Board.GetChampionIdOfPosition(lane)));
        Board.CloseMenu();
        Host.Run(0.5f);
        Host.Press("STRATEGY");
        Assert.Equal((5, Seen.Top), (Board.profiles.Count, Board.GetChampionIdOfPosition("top")));
    }

    void OpenBoard()
    {
        OpenPlayMenu();
        Host.Press("STRATEGY");
    }
}
