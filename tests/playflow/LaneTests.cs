/*
 * Checks that the lanes in the client's loadout, read through Seen, and those in the server's
 * record, read through Known, come to agree. Choose moves a legend by way of the selection screen
 * and runs one frame, and Await gives the server time to answer. The last test adds a friend on
 * the server and plays as a party.
 */
using Quorvale;
using Quorvale.Api.Model;
using Quorvale.Server;

namespace Tests;

// Who plays where, in the play menu and on the server.
public sealed class LaneTests : LocalGame
{
    static Loadout Seen => State.loadout.t;

    /// <summary>
    /// Single also demands that the player has exactly one loadout.
    /// </summary>
    Loadout Known => Server.World.Change(() => Player.Loadouts.Single());

    [Fact]
    public void A_legend_that_changes_lanes_is_sent_with_the_next_choice()
    {
        StartGame();
        PlayMenu.instance!.SelectPractice("practiceNormal");
        var (top, jungle) = (Seen.Top!, Seen.Jun!);
        Choose(jungle, "top");
        // The move leaves the jungle empty instead of swapping the two legends. A loadout with a
        // gap is not sent, so the server still has the old top, and there is no PLAY.
        Assert.Equal((jungle, "", top), (Seen.Top, Seen.Jun, Known.Top));
        Assert.Null(ClickMap.Find("PLAY"));

        // This fills the gap, and both changes reach the server together.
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
        // The jungle has no card in this match, so the player could not fill the gap by hand. The
        // legend that is pushed out of the top lane has to end up there.
        Choose(jungle, "top");
        // The server may have the change before the client has its answer, so both are awaited
        // before PLAY.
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
        // Await notices the fresh records by their being another object than this one.
        var old = State.champions.t;
        State.champions.Update(true);
        Await(() => State.champions.t != old);
        Host.Run(0.5f);
        // The gap exists only on the client so far, and the fetched records must not fill it from
        // the server's loadout.
        Assert.Equal((jungle, ""), (Seen.Top, Seen.Jun));
    }

    [Fact]
    public async Task A_friend_who_changes_the_skin_of_a_legend_that_looks_like_anothers_can_play()
    {
        StartGame();
        string friend = (await (await SignUp()).Get<Profile>("/user")).Key!;
        // Puts the friend into the party directly on the server. The jungle gets the friend's
        // legend of the same class as the player's top, so that two in the team look alike; the
        // other lanes keep the player's own.
        var worn = Server.World.Change(() =>
        {
            var parties = Server.World.Parties;
            var party = parties.Begin(Player, isLobby: false);
            parties.Enter(party, Server.World.Players.Find(friend)!);
            var legends = Server.World.Players.Open(friend).Legends;
            var theirs = legends.Find(legend => legend.ChampionClass == Player.Legend(Player.Loadout.Top!).ChampionClass)!;
            parties.SharedBy(Player)!.Fill(lane => lane == "jun" ? theirs.Key : Player.Loadout.At(lane));
            return theirs;
        });
        Await(() => Party.IsInBasicParty() && State.partyLoadout.HasState());
        PlayMenu.instance!.SelectCasual();
        Host.Run(0.5f);
        // The clash has to be visible first, or the PLAY that comes after the change of skin would
        // prove nothing.
        Await(() => PlayMenu.instance.invalidText.Owner.IsActive);
        Server.World.Change(() => worn.CurrentSkin = "another");
        Await(() => ClickMap.Find("PLAY") != null);
    }

    void Choose(string legend, string position)
    {
        PlayMenu.instance!.selectChampionScreen.SetPosition(State.champions.t[legend], position);
        Host.Frame();
    }
}
