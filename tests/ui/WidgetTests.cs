/*
 * Checks buttons, toggles, sliders, drop-downs and copies of widgets by what they report and the
 * state they show. Tests build a widget with the Button helper or by hand, show it, drive it by
 * name or by point, and mostly compare the shared list heard. An entry that is missing there
 * matters as much as one that is present, since several tests are about an action that must not be
 * told.
 */
namespace Tests;

public class WidgetTests : InterfaceTest
{
    readonly List<string> heard = [];

    [Fact]
    public void Actions_given_later_are_replaced_and_what_the_layout_bound_stays()
    {
        var button = Show(Button("okay", Place.Center(100, 50), () => heard.Add("bound"))).Find<Button>()!;
        // The action given to the constructor is kept apart from this property. Setting it
        // replaces only what was set before, += adds to that, and null clears it, so "bound" comes
        // first at each press.
        button.Action = () => heard.Add("first");
        host.Press("okay");
        button.Action = () => heard.Add("second");
        button.Action += () => heard.Add("third");
        host.Press("okay");
        button.Action = null;
        host.Press("okay");
        Assert.Equal(["bound", "first", "bound", "second", "third", "bound"], heard);
    }

    [Fact]
    public void A_button_that_may_not_be_pressed_still_stands_in_the_way_and_a_disabled_one_does_not()
    {
        var inner = Button("inner", Place.Fill(), () => heard.Add("inner"));
        var outer = Button("outer", Place.Center(100, 50), () => heard.Add("outer"));
        outer.Add(inner);
        Show(outer);
        // Still enabled, the inner button takes the click and does nothing with it, so the outer
        // one hears nothing. Once Enabled is false the same click goes through to the outer
        // button.
        inner.Find<Button>()!.IsInteractable = false;
        host.Click(new(640, 360));
        Assert.Equal(WidgetState.Disabled, inner.Find<Button>()!.State);
        inner.Find<Button>()!.Enabled = false;
        host.Click(new(640, 360));
        Assert.Equal(["outer"], heard);
    }

    [Fact]
    public void A_button_shows_what_the_pointer_does()
    {
        var states = new List<WidgetState>();
        Show(Button("okay", Place.Center(100, 50), () => { })).Find<Button>()!.StateChanged = states.Add;
        host.MoveMouse(new(640, 360));
        host.PointerDown(new(640, 360));
        // Still the same press, moved off the button: it drops to Normal at once, and the release
        // outside adds no further state.
        host.PointerDown(new(10, 10));
        host.PointerUp();
        Assert.Equal([WidgetState.Hover, WidgetState.Pressed, WidgetState.Normal], states);
    }

    [Fact]
    public void What_has_no_picture_for_it_rises_under_the_pointer()
    {
        var button = Show(Button("okay", Place.Center(100, 50), () => { })).Find<Button>()!;
        foreach (var (x, rise) in new[] { (640, 3), (10, 0) })
        {
            host.MoveMouse(new(x, 360));
            // The rise takes time, so a tenth of a second passes before the exact value is
            // compared: 3 over the button, 0 away from it.
            host.Run(0.1f);
            Assert.Equal(rise, button.CurrentRise);
        }
    }

    [Fact]
    public void Of_a_group_of_toggles_one_is_on()
    {
        SceneObject Tab(string name, bool isOn) =>
            new(name, Place.Center(100, 50))
            {
                new Image(),
                new Toggle(on => heard.Add($"{name} {on}")) { IsOn = isOn },
            };

        var last = Tab("c", false);
        Show(new SceneObject("tabs", Place.Center(300, 50)) { new ToggleGroup(), new Row(), Tab("a", true), Tab("b", false), last });
        host.Press("b");
        // Pressing the one that is already on neither turns it off nor tells anyone.
        host.Press("b");
        last.Find<Toggle>()!.SetQuietly(true);
        Assert.Equal(["b True", "a False"], heard);
        // Hearing "b True" again shows that the quiet change had switched b off without a word,
        // and "c False" that c was really on.
        host.Press("b");
        Assert.Equal(["b True", "a False", "b True", "c False"], heard);
    }

    [Fact]
    public void A_slider_follows_the_pointer_and_a_quiet_change_tells_nobody()
    {
        var slider = new Slider(v => heard.Add($"{v}")) { Value = 20, Max = 100 };
        var knob = new SceneObject("Knob", Place.Center(40, 40));
        Show(new SceneObject("volume", Place.Center(200, 20)) { new TouchArea(), slider, knob });
        // The knob's middle runs over the full width of 200, from −100 to 100, so 20 of 100 gives
        // −100 + 40 = −60. Value is set before Max in the initializer and still holds.
        Assert.Equal(-60, knob.LocalPosition.X);
        slider.SetQuietly(150);
        Assert.Equal(100, slider.Value);
        // The press in the middle gives 50, and the end far beyond the right edge is held at 100.
        // The quiet 150 before it was cut to 100 and is not in the list.
        host.Drag(new(640, 360), new(2000, 360), 0.02f);
        Assert.Equal(["50", "100"], heard);
    }

    [Fact]
    public void A_drop_down_shows_its_list_over_everything_and_takes_one()
    {
        var mode = new DropDown(i => heard.Add($"chose {i}"))
        {
            Options = { new("Ranked"), new("Friendly"), new("Practice") },
            Panel = () => new("panel") { new Image() },
            Row = (option, _) => new(option.Text, Place.Center(0, 44)) { new Image(), new Label(option.Text) },
        };
        var label = new Label();
        Show(
            new SceneObject("mode", Place.Center(200, 48))
            {
                new Image(),
                mode,
                new SceneObject("Text", Place.Fill()) { label },
            }
        );
        Show(Button("in front", Place.Center(0, -100, 400, 100), () => heard.Add("in front")));

        host.Press("mode");
        host.Press("Practice");
        Assert.Equal("Practice", label.Text);
        host.Press("mode");
        // A click outside closes the list without a choice, and the next press reaches the button
        // in front again.
        host.Click(new(10, 10));
        host.Press("in front");
        host.Press("mode");
        host.KeyDown(Keys.Escape);
        host.Frame();
        Assert.False(Input.WasPressed(Keys.Escape)); // it has closed the list, so the menu below stays open
        host.Press("in front");
        Assert.Equal(["chose 2", "in front", "in front"], heard);
    }

    [Fact]
    public void A_copy_of_a_widget_in_use_is_independent()
    {
        var row = new SceneObject("row", Place.Center(400, 50)) { new Row { Spacing = 10 } };
        Show(row);
        row.Add(
            new SceneObject("field", Place.Center(100, 50))
            {
                new Image(),
                new TextField { Text = "first" },
            }
        );
        // Gives the original the focus before it is copied, so the checks below show whether that
        // state leaks into the copy.
        host.Press("field");
        var copy = row.Children[0].Clone();
        // A name of its own lets Press find the copy and not the original.
        copy.Name = "copy";
        row.Add(copy);
        host.Frame();
        Assert.Equal(WidgetState.Normal, copy.Find<TextField>()!.State);
        host.Press("copy");
        host.Key(Keys.A, Keys.Control);
        host.Type("second");
        Assert.Equal(["first", "second"], row.FindAllBelow<TextField>().Select(f => f.Text));
        // The initializer gives the field no child, so this one was made by the widget; a second
        // would mean that cloning had doubled it.
        Assert.Single(copy.Children);
    }
}
