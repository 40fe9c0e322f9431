/*
 * Drives the tabs of saved loadouts as a player does: adding, switching, renaming and deleting.
 * The client shows a change before the server has answered, so the tests compare Seen, the
 * client's loadout, with Known, the server's, and wait until they agree. Add and Use return only
 * after the client's state has followed, which later steps rely on.
 */
using Quorvale;
using Quorvale.Api.Model;
using Quorvale.Server;

namespace Tests;

public sealed class SavedLoadoutTests : LoadoutMenuTest
{
    static SavedLoadoutsPanel Panel => Play.savedLoadoutsPanel;
    static EditSavedLoadoutMenu Edit => EditSavedLoadoutMenu.instance!;
    static string[] Tabs => [.. Panel.cards.Where(card => card.Owner.Active).Select(card => card.name.Text)];

    [Fact]
    public void Up_to_four_are_added_and_all_but_one_deleted()
    {
        OpenPlayMenu();
        // With the loadout that a new player has, three more make four, and the button for adding
        // disappears.
        for (int i = 0; i < 3; i++)
            Add();
        Assert.False(Panel.addLoadoutButton.Owner.Active);
        for (int left = 3; left > 0; left--)
        {
            Host.Press("edit");
            Host.Press("DELETE");
            Host.Press("Yes");
            // Waits for the same current loadout on both sides too, since the next round edits and
            // deletes whichever is current.
            Await(() => Tabs.Length == left && Seen.Key == Known.Key);
        }
        Host.Press("edit");
        Assert.Equal(["Team 4"], Tabs);
        Assert.False(Edit.deleteButton.Owner.Active);
        // Only the shown name is translated; the stored one must stay "Team 4" even after an
        // update from the edit menu.
        Languages.Current = "Polski";
        Panel.UpdateLoadoutList();
        Assert.Equal(["Skład 4"], Tabs);
        Edit.ShowMenu();
        Edit.updateButton.Click();
        Assert.Equal("Team 4", Seen.Name); // or the next one would be shown by the same name
    }

    [Fact]
    public void A_name_has_three_to_nine_characters()
    {
        OpenPlayMenu();
        Host.Press("edit");
        foreach (var (name, error) in new[] { ("ab", "AT LEAST 3"), ("0123456789", "LESS THAN 10") })
        {
            Rename(name);
            Assert.Contains(error, Edit.errorText.Text);
            Assert.Equal(["Team 1"], Tabs);
        }
        // The lengths are 3, 9 and 8. The tag must appear as typed, and the zeros must survive
        // although the name resembles a default one.
        foreach (string name in new[] { "abc", "<b>456789", "Team 007" })
        {
            Rename(name);
            Assert.Equal([name], Tabs);
            Await(() => Known.Name == name);
            Host.Press("edit");
        }
    }

    [Fact]
    public async Task Each_keeps_its_lanes_and_spells_over_a_switch_and_a_restart()
    {
        OpenPlayMenu();
        var (top, mid) = (Seen.Top!, Seen.Mid!);
        Add();
        Use("Team 2");
        Play.selectChampionScreen.SetPosition(State.champions.t[mid], "top");
        Play.selectChampionScreen.SetPosition(State.champions.t[top], "mid");
        // The lane requests must be through before the spell is chosen and the loadout is left.
        Await(() => !Play.isWaitingForLoadoutSetRequest);
        ChooseCommanderSpell(1, "meteor");
        Use("Team 1");
        Assert.Equal((top, "healingRain"), (Seen.Top, Seen.Slots![1]));
        Use("Team 2");
        Assert.Equal((mid, "meteor"), (Seen.Top, Seen.Slots![1]));

        // The same address and authorization bring back the same account, so what is read next
        // comes from the server and not from the client's memory.
        var player = await Restart(new(Server.Address, Quorvale.Api.Client.Configuration.ApiKey["Authorization"]));
        var stored = await player.Get<Loadout>("/loadout/current");
        Assert.Equal(("Team 2", mid, top, "meteor"), (stored.Name, stored.Top, stored.Mid, stored.Slots![1]));
    }

    [Fact]
    public void A_refused_switch_returns_to_the_servers_loadout()
    {
        Expect("turned down: There is no such loadout");
        OpenPlayMenu();
        Add();
        // Removes "Team 2" on the server only; its tab is still there to be clicked, and the
        // client shows it until the refusal comes.
        Server.World.Change(() => Server.World.Players.Open(Player.Key).Loadouts.RemoveAt(1));
        Panel.cards[1].button.Click();
        Assert.Equal("Team 2", Seen.Name);
        Await(() => Seen.Name == "Team 1" && Tabs.Length == 1);
    }

    [Fact]
    public void A_choice_that_the_server_turns_down_keeps_nobody_from_playing()
    {
        OpenPlayMenu();
        var ogre = Recruit.Make(Server.World, "ogre", trained: 0, others: []);
        State.champions.t[ogre.Key!] = ogre; // the player has retired it at another machine
        Play.selectChampionScreen.SetPosition(ogre, "top");
        // The first refusal answers the lane change, the second the attempt to play with it. Only
        // then is the client back at the server's top legend, and the third step gets through.
        AwaitRefusal();
        Host.Press("PLAY");
        AwaitRefusal();
        Await(() => Seen.Top == Known.Top);
        Host.Press("PLAY");
        Await(() => Scenes.Current == "ConnectToGame");

        void AwaitRefusal()
        {
            Expect("turned down: There is no such legend");
            Await(() => MessagePrompt.instance!.IsShowing());
            Host.Press("Okay");
            Host.Run(0.5f);
        }
    }

    void Add()
    {
        int before = Tabs.Length;
        Press(Panel.addLoadoutButton.Owner);
        Await(() => Tabs.Length > before);
        Host.Frame();
    }

    void Use(string name)
    {
        // An answer replaces the state's object, so a changed reference tells that the switch is
        // done.
        var saved = State.savedLoadouts.t;
        Host.Press(name);
        Await(() => State.savedLoadouts.t != saved);
        Host.Run(0.5f);
    }

    void Rename(string name)
    {
        Edit.inputField.Text = name;
        Host.Press("RENAME");
    }
}
