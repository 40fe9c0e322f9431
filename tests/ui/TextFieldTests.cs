/*
 * Checks editing, focus, filtering and selection in text fields through simulated keys and clicks.
 * The constructor shows two fields, name above note, and a test has to press one before typing,
 * since letters go to the field with the focus. Walker is a small component that stands for the
 * game and counts the keys that get past the fields. Mouse tests reckon from the middle of name at
 * 640, 460, whose left edge is 150 units further left.
 */
namespace Tests;

public class TextFieldTests : InterfaceTest
{
    readonly TextField name = new(),
        note = new();

    public TextFieldTests()
    {
        Show(new SceneObject("name", Place.Center(0, 100, 300, 48)) { new Image(), name });
        Show(new SceneObject("note", Place.Center(0, 0, 300, 100)) { new Image(), note });
    }

    [Theory]
    [InlineData("left left x", "one txwo")]
    [InlineData("home delete end backspace", "ne tw")]
    [InlineData("shift+left shift+left x", "one tx")]
    [InlineData("ctrl+a left x", "xone two")]
    [InlineData("ctrl+left ctrl+backspace x", "xtwo")]
    [InlineData("ctrl+a ctrl+c end ctrl+v", "one twoone two")]
    [InlineData("shift+home ctrl+x x ctrl+v", "xone two")]
    [InlineData("ctrl+a delete ctrl+v", "")]
    [InlineData("left left left left left left left left left x", "xone two")]
    public void Keys_edit_the_text(string keys, string result)
    {
        name.Text = "one two";
        host.Press("name");
        // Puts the caret behind the last letter, whatever the press did to it, so that each case
        // starts from the same place.
        host.Key(Keys.End);
        // A single character is typed as text, two names joined by a plus are a key with a held
        // one, and the rest are keys by name. "ctrl+left ctrl+backspace x" goes before "two",
        // deletes "one " and types, which leaves "xtwo".
        foreach (string key in keys.Split(' '))
            if (key.Length == 1)
                host.Type(key);
            else if (key.Split('+') is [var held, var pressed])
                host.Key(Enum.Parse<Keys>(pressed, true), held == "ctrl" ? Keys.Control : Keys.Shift);
            else
                host.Key(Enum.Parse<Keys>(key, true));
        Assert.Equal(result, name.Text);
    }

    [Fact]
    public void Copied_lines_stay_words_of_their_own()
    {
        host.Clipboard = "two\r\nlines\r\n";
        host.Press("name");
        host.Key(Keys.V, Keys.Control);
        // A line break between words becomes one space, and the one at the end leaves nothing
        // behind.
        Assert.Equal("two lines", name.Text);
    }

    [Fact]
    public void A_field_that_was_hidden_comes_back_without_the_focus()
    {
        host.Press("name");
        name.Owner.Active = false;
        name.Owner.Active = true;
        // No frame runs between hiding and showing, so the focus has to go at once and not at the
        // next update.
        Assert.False(name.HasFocus);
    }

    [Theory]
    [InlineData("ab c9!x", "abc9x")]
    [InlineData("abcdefghijk", "abcdefgh")]
    [InlineData("a\nb", "ab")]
    public void Only_what_is_accepted_and_has_room_gets_in(string typed, string result)
    {
        name.Accepts = char.IsLetterOrDigit;
        name.MaxLength = 8;
        host.Press("name");
        host.Type(typed);
        Assert.Equal(result, name.Text);
    }

    [Fact]
    public void Tab_goes_on_and_enter_submits_what_is_allowed()
    {
        var heard = new List<string>();
        name.Submitted = heard.Add;
        note.Submitted = heard.Add;
        note.Changed = t => heard.Add($"{t}…");
        // Two letters are too few, so the first Enter marks an error and submits nothing, but the
        // field keeps the focus and takes the "c".
        name.Allows = t => t.Length > 2;
        host.Press("name");
        host.Type("ab");
        host.Key(Keys.Enter);
        Assert.Equal(WidgetState.Error, name.State);
        host.Type("c");
        host.Key(Keys.Enter);
        host.Key(Keys.Tab);
        host.Type("d");
        host.Key(Keys.Tab, Keys.Shift);
        Assert.True(name.HasFocus);
        Assert.Equal(["abc", "d…"], heard);
    }

    [Fact]
    public void Letters_are_told_before_an_enter_in_the_same_frame()
    {
        var heard = new List<string>();
        name.Changed = t => heard.Add($"{t}…");
        name.Submitted = heard.Add;
        host.Press("name");
        // TypeNext leaves the letters for the coming frame, where they meet the Enter; submitting
        // first would hand over a text without them.
        host.TypeNext("Jo");
        host.Key(Keys.Enter);
        Assert.Equal(["Jo…", "Jo"], heard);
    }

    [Fact]
    public void Letters_that_come_with_a_click_elsewhere_still_count()
    {
        host.Press("name");
        host.Type("Ad");
        host.TypeNext("a");
        host.Click(new(1, 1));
        Assert.Equal(("Ada", false), (name.Text, name.HasFocus));
    }

    sealed class Walker : Component
    {
        public int Steps,
            Escapes;

        protected internal override void Step()
        {
            // Counts frames in which W is held, while Escapes counts presses.
            Steps += Input.IsHeld(Keys.W) ? 1 : 0;
            Escapes += Input.WasPressed(Keys.Escape) ? 1 : 0;
        }
    }

    [Fact]
    public void The_game_gets_no_keys_while_a_field_has_the_focus()
    {
        var walker = canvas.Add<Walker>();
        host.Press("name");
        host.Hold(Keys.W, 0.1f);
        host.Key(Keys.Escape); // only leaves the field
        Assert.Equal((0, 0), (walker.Steps, walker.Escapes));
        // The same keys again, now that Escape has taken the focus from the field, show that the
        // zeros came from the focus.
        host.Hold(Keys.W, 0.1f);
        host.Key(Keys.Escape);
        Assert.True(walker.Steps > 1);
        Assert.Equal(1, walker.Escapes);
    }

    [Fact]
    public void The_mouse_puts_the_caret_and_selects()
    {
        name.Text = "one two";
        // From 18 units inside the left edge to well behind the text; the typed letter replaces
        // all of it, so the drag began before the first letter.
        host.Drag(new(640 - 150 + 18, 460), new(640 + 100, 460));
        host.Type("x");
        Assert.Equal("x", name.Text);
        name.Text = "one two";
        host.Click(new(640 + 100, 460));
        host.Click(new(640 + 100, 460)); // a double click selects the word
        host.Key(Keys.Delete);
        Assert.Equal("one ", name.Text);
    }

    [Theory]
    [InlineData(1, "x")]
    [InlineData(2, "one x")]
    [InlineData(0, "x two")]
    public void A_press_leaves_a_proposed_text_selected_but_a_double_click_or_a_drag_selects_its_own_part(int clicks, string result)
    {
        name.Text = "one two";
        name.SelectAll();
        for (int i = 0; i < clicks; i++)
            host.Click(new(640 + 100, 460));
        // Zero clicks stands for a drag. From 45 back to 5 units inside the edge it covers "one",
        // so the typed letter gives "x two"; one click keeps the whole selection, and two select
        // "two".
        if (clicks == 0)
            host.Drag(new(640 - 150 + 45, 460), new(640 - 150 + 5, 460));
        host.Type("x");
        Assert.Equal(result, name.Text);
    }
}
