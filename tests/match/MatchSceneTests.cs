/*
 * Enters a match on the fake server and then acts as a player or spectator would, with keys,
 * clicks and buttons. The results are read from the scene itself or from the commands that reach
 * the server. Most tests start with the loading cover lifted; the one about Escape enters by
 * itself, because it needs the cover still in place.
 */
using Quorvale;

namespace Tests;

// What a player or a spectator does in the match's own scene, and what the server hears of it.
public sealed class MatchSceneTests : MatchTest
{
    void Begin(int side)
    {
        // Replaces the nearly empty tuning of the common setup, and does so before the game scene
        // is created.
        Tuner.Load(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tables", "tuning.json")));
        Enter();
        Say("start", new Fields().Put("side", side));
        Host.Run(1); // the cover lifts
    }

    Fields Heard(string command, Func<Fields, bool>? fits = null)
    {
        // The query is run anew at each look, so it also finds commands that arrive during the
        // wait. It returns the earliest that fits, even one sent before the call.
        var all = Server.Heard.Where(heard => heard.Command == command).Select(heard => heard.Fields).Where(fits ?? (_ => true));
        Await(all.Any, $"the command {command}");
        return all.First();
    }

    static Fields Creep(int id, int side) =>
        new Fields().Put("id", id).Put("prefab", "creepMelee").Put("tm", side).Put("h", 9f).Put("m", 9f);

    [Fact]
    public void A_spectator_who_switches_sides_gets_all_units_anew_and_calls_the_others_own()
    {
        Begin(side: -1);
        var game = Game.instance!;
        Say("u", Creep(7, side: 1));
        Assert.False(game.units[7].isOwnedByUser);
        game.SwitchSpectatorSidesButton();
        Assert.Empty(game.units);
        Heard("c", view => view.Float("w") == 0);
        // The fake server does not react to the changed view, so the test sends the unit again
        // itself.
        Say("u", Creep(7, side: 1));
        Assert.True(game.units[7].isOwnedByUser);
    }

    [Fact]
    public void A_spectator_looks_where_the_followed_player_does()
    {
        Begin(side: -1);
        UserInterface.instance!.followPlayer = "anna";
        Say("cf", new Fields().Put("k", "anna").Put("x", 6f).Put("y", 2f));
        // Comes last and from somebody who is not followed; if it counted, the camera would end up
        // on the other side, at -6.
        Say("cf", new Fields().Put("k", "bert").Put("x", -6f).Put("y", 0f));
        Host.Run(4);
        Assert.InRange(Vector2.Distance(Camera.Main!.Owner.Position.AsVector2(), new(6, 2)), 0, 0.2f);
    }

    [Fact]
    public void Whoever_watches_a_match_hears_of_an_invitation_that_came_while_it_was_loading()
    {
        var services = new SceneObject("Services") { new InvitationNotice() };
        services.Spawn();
        services.KeepOverScenes();
        // Set before the match is entered, when there is no game scene yet that could show the
        // invitation.
        State.currentParty.Set(new() { Key = "p", Users = [new() { Key = "a", Username = "Ann" }, new() { Key = "me" }] });
        Host.Frame();
        Begin(side: -1);
        Host.Frame();
        Assert.Contains("Ann", Game.instance!.infoFeed!.Owner.FindBelow<Label>()!.Text);
    }

    [Fact]
    public void Escape_on_the_loading_screen_opens_no_menu_behind_it()
    {
        Enter();
        Host.Key(Keys.Escape);
        // The key was pressed under the cover, and the menu must not turn up once the start has
        // lifted it.
        Say("start", new Fields().Put("side", 0));
        Assert.False(Game.instance!.pauseMenu!.IsActive);
        Host.Key(Keys.Escape);
        Host.Run(0.5f);
        Assert.Equal("RESIGN", Game.instance.pauseMenu.Find<PauseMenu>()!.resignButtonText.Text);
    }

    [Fact]
    public void Gold_lies_on_the_ground_until_a_click_or_until_its_time_is_over()
    {
        Begin(side: 0);
        Say("goldToCollect", new Fields().Put("id", 5).Put("gold", 25).Put("x", 1f).Put("y", 0f));
        Host.Frame();
        Host.Press(Assert.Single(World.FindAll<CollectGold>()).Owner.FindChild("Button")!);
        Assert.Equal(5, Heard("collectGold").Int("id"));
        Assert.Equal(3, World.FindAll<CollectGoldEffect>().Count);
        Assert.Empty(World.FindAll<CollectGold>());

        Say("goldToCollect", new Fields().Put("id", 6).Put("gold", 25).Put("x", 1f).Put("y", 0f).Put("d", 3f));
        // This gold lasts 3 seconds: after 2.5 it is still there, after 3.5 it is gone without a
        // click.
        Host.Run(2.5f);
        Assert.Single(World.FindAll<CollectGold>());
        Host.Run(1);
        Assert.Empty(World.FindAll<CollectGold>());
    }

    [Fact]
    public void Z_sprays_a_sign_for_all_but_not_from_within_the_chat()
    {
        Begin(side: 0);
        Host.Key(Keys.Z);
        Heard("gd");
        // Opens the chat, so the next Z is text and the number of signs stays at one.
        Host.Key(Keys.Enter);
        Host.Key(Keys.Z);
        Assert.Single(World.FindAll<GroundSpray>());
    }

    [Theory]
    [InlineData(50, 5)]
    [InlineData(101, 3)]
    [InlineData(900, 1)]
    public void The_slower_the_answer_the_fewer_bars(int ping, int bars)
    {
        Begin(side: 0);
        PingDisplay.SetPing(ping);
        Assert.Equal(bars, PingDisplay.instance!.bars.Count(bar => bar.Enabled));
    }
}
