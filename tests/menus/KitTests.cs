/*
 * Tests the building blocks that menus are made of: rows that are reused, filling from a watched
 * record, buttons that wait for their request, and text written by players. The tests are
 * independent of each other; those on lists and records work on scene objects spawned here, and
 * the one on requests uses the test server's answer and its log of what was asked.
 */
using Quorvale;
using Quorvale.Api;

namespace Tests;

public sealed class KitTests : RestTest
{
    /// <summary>
    /// Counts how often it is filled, watching the same record in one of two ways.
    /// </summary>
    sealed class Probe(bool evenWhileClosed) : Component
    {
        public int fills;

        protected internal override void Activated()
        {
            if (evenWhileClosed)
                this.WatchAlways(Fill, State.champions);
            else
                this.Watch(Fill, State.champions);
        }

        void Fill() => fills++;
    }

    [Fact]
    public void A_list_reuses_its_rows_without_their_old_actions_and_says_when_it_has_none()
    {
        var list = new RowList<Button>(Lists.Column(Place.Fill()), () => Lists.Choice("Row", 50, null), empty: "Nothing");
        new SceneObject("Screen") { new Canvas(), list.Element }.Spawn();
        string pressed = "";
        (int Rows, bool IsEmpty, bool IsLoading) Seen() =>
            (list.Shown.Count(), list.Element.FindChild("Empty")!.Active, list.Element.FindChild("Loading")?.Active == true);

        list.Show("abc", (row, letter) => row.Action += () => pressed += letter);
        // Two of the three rows are used again. Had they kept their old actions, the clicks would
        // give more than xy; the third row stays as a child of Content but is not shown.
        list.Show("xy", (row, letter) => row.Action += () => pressed += letter);
        list.Shown.ToList().ForEach(row => row.Click());
        Assert.Equal(("xy", 3), (pressed, list.Element.FindChild("Content")!.Children.Count));
        Assert.Equal((2, false, false), Seen());
        list.ShowLoading();
        Assert.Equal((0, false, true), Seen());
        list.Show("", (_, _) => { });
        Assert.Equal((0, true, false), Seen());
    }

    /// <summary>
    /// Two openings and the two records set while open make 4. The record set while the menu is
    /// inactive adds the fifth for WatchAlways, and the one after DestroyNow adds nothing in either
    /// case.
    /// </summary>
    [Theory]
    [InlineData(false, 4)]
    [InlineData(true, 5)]
    public void A_menu_is_filled_once_for_each_opening_and_each_record(bool evenWhileClosed, int fills)
    {
        var probe = new Probe(evenWhileClosed);
        var menu = new SceneObject("Menu") { probe };
        menu.Spawn();
        State.champions.Set([]);
        menu.Active = false;
        State.champions.Set([]);
        menu.Active = true;
        State.champions.Set([]);
        menu.DestroyNow();
        State.champions.Set([]);
        Assert.Equal(fills, probe.fills);
    }

    [Theory]
    [InlineData(200)]
    [InlineData(500)]
    public void A_button_sends_nothing_more_until_its_request_has_ended(int status)
    {
        // Success and failure must both release the button.
        server.Answer = (status, "{}");
        var button = new Button();
        button.Action = () => button.Send(() => TrainingApi.SkipTraining("t", _ => { }));
        button.Click();
        // Other code may switch the button on while its request is under way; the second click
        // must still send nothing.
        button.IsInteractable = true;
        button.Click();
        Assert.Equal(WidgetState.Disabled, button.State);
        server.Host.Run(0.1f);
        Assert.Equal((1, WidgetState.Normal), (server.Asked.Count(line => line.Contains("/skip")), button.State));
    }

    [Fact]
    public void What_a_player_wrote_is_neither_translated_nor_read_as_tags()
    {
        Languages.Current = "Deutsch";
        Assert.Contains("PLAY", Localization.Localize(Texts.Verbatim("PLAY")));
        // If the tag were read, it would take no room and PLAY would grow. So the rich block must
        // come out as wide as a plain one that shows the same characters, to within half a unit.
        const string name = "<size=99>PLAY";
        var rich = new TextBlock { Text = Texts.Verbatim(name), IsRich = true };
        Assert.Equal(
            new TextBlock { Text = name }
                .Measured
                .X,
            rich.Measured.X,
            0.5f
        );
    }
}
