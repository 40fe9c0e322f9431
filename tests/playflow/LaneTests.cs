using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

// Who plays where, in the play menu and on the server.
public sealed class LaneTests : LocalGame
{
    static Loadout Seen => State.loadout.t;

    Loadout Known => Server.World.Change(() => Player.Loadouts.Single());

    [Fact]
    public void A_legend_that_changes_lanes_is_sent_with_the_next_choice()
    {
        StartGame();
        PlayMenu.instance!.SelectPractice("practiceNormal");
        var (top, jungle) = (Seen.Top!, Seen.Jun!);
        Choose(jungle, "top");
        Assert.Equal((jungle, "", top), (Seen.Top, Seen.Jun, Known.Top));
        Assert.Null(ClickMap.Find("PLAY"));

        Choose(top, "jun");
        Host.Frame();
        Assert.Equal((jungle, top), (Known.Top, Known.Jun));
        Assert.NotNull(ClickMap.Find("PLAY"));
        Assert.False(State.loadout.HasUnsentEdits); // or fresh lanes would never be fetched again
    }

    [Fact]
    public void A_small_match_fills_the_lanes_that_it_leaves_out()
    {
        StartGame();
        PlayMenu.instance!.SelectLevel(Level.GetLevel("level1"), autoStart: false, "normal");
        Host.Frame();
        var (top, jungle) = (Seen.Top!, Seen.Jun!);
        var lanes = PlayMenu.instance.selectChampionCards.Where(card => card.Owner.Active);
        Assert.Equal(["Top", "Mid", "Bottom"], lanes.Select(card => card.laneNameText.Text));
        Choose(jungle, "top");
        Await(() => Known.Top == jungle && !PlayMenu.instance.isWaitingForLoadoutSetRequest);
        Host.Press("PLAY");
        Await(() => Scenes.Current == "ConnectToGame");
        Assert.Equal((jungle, top), (Known.Top, Known.Jun));
        Assert.Equal(jungle, Server.World.Change(() => Server.World.Matches.CurrentOf(Player)!.TeamALoadoutFrozen!.Top));
    }

    [Fact]
    public void A_change_of_lanes_under_way_outlives_fresh_records()
    {
        StartGame();
        PlayMenu.instance!.SelectPractice("practiceNormal");
        string jungle = Seen.Jun!;
        Choose(jungle, "top");
        var old = State.champions.t;
        State.champions.Update(true);
        Await(() => State.champions.t != old);
        Host.Run(0.5f);
        Assert.Equal((jungle, ""), (Seen.Top, Seen.Jun));
    }

    void Choose(string legend, string position)
    {
        PlayMenu.instance!.selectChampionScreen.SetPosition(State.champions.t[legend], position);
        Host.Frame();
    }
}
