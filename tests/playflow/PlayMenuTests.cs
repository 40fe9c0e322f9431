/*
 * Checks the play menu without a server: matches that fail to begin, legends that look alike,
 * parties that come and go, and allocations. The constructor gives the player five legends and a
 * lane for each before it enters the town. They look alike at first, so tests that need PLAY call
 * DressDifferently, and those about parties call JoinParty.
 */
using Quorvale;

namespace Tests;

// A play menu whose server cannot be reached.
public sealed class PlayMenuTests : TownVisit
{
    PlayMenu Menu => PlayMenu.instance!;

    public PlayMenuTests()
    {
        Own("a", "b", "c", "d", "e");
        State.loadout.Set(
            new()
            {
                Top = "a",
                Jun = "b",
                Mid = "c",
                Sup = "d",
                Adc = "e",
            }
        );
        Enter();
    }

    [Theory]
    [InlineData("queue")]
    [InlineData("practice")]
    [InlineData("level")]
    public void A_match_that_cannot_begin_is_explained_and_can_be_tried_again(string kind)
    {
        DressDifferently();
        if (kind == "queue")
            Menu.SelectCasual();
        else if (kind == "practice")
            Menu.SelectPractice("practiceHard");
        else
            Menu.SelectLevel(new() { VersionedLevelId = "level1" }, autoStart: false, "hard");
        Host.Press("PLAY");
        // The failure is explained in a message. Once that is closed, the loading overlay has to
        // be gone and PLAY ready for a second press.
        Host.Press("Okay");
        Host.Run(0.5f);
        Assert.False(LoadingMatchOverlay.instance!.Owner.Active);
        Host.Press("PLAY");
    }

    [Fact]
    public void Legends_that_look_alike_do_not_play_together()
    {
        Menu.SelectCasual();
        Host.Frame();
        Assert.True(Menu.invalidText.Owner.IsActive);
        Assert.Null(ClickMap.Find("PLAY"));
        DressDifferently();
        // The skins were changed inside the existing records, so Load makes the menu look at them
        // again.
        Menu.Load();
        Host.Press("PLAY");
    }

    [Fact]
    public void A_member_of_a_party_sees_the_own_legends_before_a_practice_match()
    {
        JoinParty();
        // The party has "e" in the top lane and the player's own loadout has "a", so the first
        // card tells which of the two the menu shows.
        State.partyLoadout.Set(new() { Top = "e" });
        Menu.SelectCasual();
        Host.Run(0.5f);
        Assert.Equal("e", Menu.selectChampionCards[0].avatarCard.champion?.Key);
        Host.Key(Keys.Escape);
        Host.Run(0.5f);
        Menu.SelectPractice("practiceHard");
        Host.Run(0.5f);
        Assert.Equal("a", Menu.selectChampionCards[0].avatarCard.champion?.Key);
    }

    static void JoinParty()
    {
        // The profile needs the same key as one of the users, for that is how the player is found
        // among the members.
        State.profile.t!.Key = "me";
        State.currentParty.Set(
            new()
            {
                Key = "party",
                IsLobby = false,
                Users = [new() { Key = "me", AcceptedInvite = true }, new() { Key = "other", AcceptedInvite = true }],
            }
        );
    }

    [Fact]
    public void The_end_of_a_party_closes_its_menu_and_is_told_once()
    {
        JoinParty();
        Menu.SelectCasual();
        Host.Run(0.5f);
        // A party without content means that there is none any more. The two frames give a
        // repeated message the chance to appear, and a single Okay has to be enough to leave
        // nothing showing.
        State.currentParty.Set(new());
        Host.Frame();
        Host.Frame();
        Host.Press("Okay");
        Host.Run(0.5f);
        Assert.False(Menu.IsRunning || MessagePrompt.instance!.IsShowing());
    }

    [Fact]
    public void An_invitation_leaves_the_menu_open()
    {
        JoinParty();
        Menu.SelectCasual();
        Host.Run(0.5f);
        // The player is listed in this other party but has not accepted, so it is only an
        // invitation and must not count as the end of the menu's party.
        State.currentParty.Set(
            new()
            {
                Key = "another",
                IsLobby = false,
                Users = [new() { Key = "friend", AcceptedInvite = true }, new() { Key = "me", AcceptedInvite = false }],
            }
        );
        Host.Run(0.5f);
        Assert.True(Menu.IsRunning);
    }

    [Fact]
    public void An_open_menu_allocates_nothing()
    {
        DressDifferently();
        Menu.SelectCasual();
        // Ten seconds let the work of opening finish, so that only a frame of the resting menu is
        // measured.
        Host.Run(10);
        Assert.Equal(0, Allocations.During(() => Host.Frame()));
    }

    static void DressDifferently()
    {
        // Each key is unique, so as a skin it makes all the legends look different.
        foreach (var legend in State.champions.t.Values)
            legend.CurrentSkin = legend.Key;
    }
}
