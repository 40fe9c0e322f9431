/*
 * Tests the overview of both teams and what spectators see. The constructor puts in the line-ups
 * and profiles that a server would otherwise send, and the base class has the player on side 0.
 * Tests that need a spectator send "start" again with side -1 before they look at the screen.
 */
using Quorvale;

namespace Tests;

public sealed class OverviewTests : HudTest
{
    public OverviewTests()
    {
        // "legend 1" and "legend 2" are the keys that Create gives to units 1 and 2, which ties
        // the line-ups to the legends in the match.
        Game.teamALoadout = new() { Users = ["me"], Top = "legend 1" };
        Game.teamBLoadout = new() { Users = ["maro", "bot"], Top = "legend 2" };
        Allow("Couldn't find legend in map"); // the server would have sent their records before
        foreach (string key in (string[])["me", "maro", "bot"])
            Game.userProfiles[key] = new()
            {
                Key = key,
                Username = key.ToUpperInvariant(),
                IsAi = key == "bot",
            };
    }

    [Fact]
    public void The_score_opens_the_overview_which_hides_new_enemy_items_and_Escape_closes_only_that()
    {
        Create(2, side: 1).inventory = [new() { id = 5, hasBeenPickedUp = true }, new() { id = 1 }];
        Host.Press("Score");
        Host.Run(0.3f);
        var overview = Hud.instance!.overviewPanel!;
        Assert.True(Shows(overview.left.Owner, "ME") && Shows(overview.right.Owner, "MARO"));
        // Item 5 has been fetched and shows the ring's picture; item 1 has not and shows the one
        // for "Unknown". Slots that are not active are skipped, so empty ones do not count.
        Assert.Equal(
            [AssetCache.GetInventory("copperRing"), AssetCache.GetInventory("Unknown")],
            overview.right.legends[0].items.Where(item => item.Owner.IsActive).Select(item => item.Picture)
        );
        // One Escape must do one thing: close the overview without opening the pause menu as well.
        Host.Key(Keys.Escape);
        Host.Run(0.3f);
        Assert.Equal((false, false), (overview.Owner.Active, Game.pauseMenu!.Active));
    }

    [Fact]
    public void Spectators_choose_among_the_people_who_play_and_between_the_sides()
    {
        Do("start", new Fields().Put("side", -1));
        Host.Frame();
        // Three users are in the line-ups, but the bot gets no card.
        Assert.Equal(["ME", "MARO"], Screen.FindAllBelow<PlayerSpectateCard>().Select(card => card.usernameText.Text));
        Host.Press("MARO");
        Assert.Equal("maro", UserInterface.instance!.followPlayer);
        Host.Press("SWITCH SIDES");
        Assert.True(Game.IsSpectatingTeam(1));
        Host.Press("Score");
        // The left half now holds the other team; before a switch it is the one with "ME".
        Assert.True(Shows(Hud.instance!.overviewPanel!.left.Owner, "MARO"));
    }

    [Fact]
    public void A_full_lobby_has_room_in_the_overview_and_in_the_spectators_list()
    {
        string[] people = [.. Enumerable.Range(0, 10).Select(i => $"Player {i}")];
        foreach (string key in people)
            Game.userProfiles[key] = new()
            {
                Key = key,
                Username = key,
                IsAi = false,
            };
        // Five names go to each team, 0 to 4 and 5 to 9. The profiles from the constructor remain,
        // but their owners are no longer in a line-up and so must not appear in the list.
        Game.teamALoadout!.Users = [.. people[..5]];
        Game.teamBLoadout!.Users = [.. people[5..]];
        Do("start", new Fields().Put("side", -1));
        Host.Frame();
        var list = Hud.instance!.spectatePlayersPanel!.cards;
        Assert.Equal(people, list.Shown.Select(card => card.usernameText.Text));
        list.Element.Find<ScrollView>()!.Position = default;
        Host.Press("Player 9");
        Assert.Equal("Player 9", UserInterface.instance!.followPlayer);

        Host.Press("Score");
        Host.Run(0.3f);
        var overview = Hud.instance.overviewPanel!;
        Assert.All(people, name => Assert.True(Shows(overview.Owner, name)));
    }

    [Fact]
    public void Spectators_cheer_for_a_legend_that_plays_its_emote()
    {
        // The key "jig" links this emote to the profile below, which in turn is found by the key
        // of the hero, "legend 1".
        State.emotes.Set(new() { Emotes = [new() { Key = "jig", AnimationLoop = "Stand" }] });
        Game.legendProfiles["legend 1"] = new() { CurrentEmote = "jig" };
        Do("start", new Fields().Put("side", -1));
        Do("u", new Fields().Put("id", Hero).Put("emote", true));
        Host.Run(0.1f);
        Host.Press("CHEER");
        // Assert.Single returns the one element, so this checks that exactly one order was sent
        // and also what it says.
        Assert.Equal((Hero, "Cheer"), Assert.Single(Heard("u").Select(order => (order.Int("id"), order.Text("c")))));
    }
}
