/*
 * Checks how text is read, wrapped, cut and measured. RichText.Read is tested by itself, with its
 * spans written back into the letters as readable marks. The other tests set up a TextBlock and
 * look at its measured size or at its carets, which show where lines begin without access to the
 * lines themselves.
 */
using System.Globalization;

namespace Tests;

public class TextTests
{
    /// <summary>
    /// A closing tag ends its own kind, even when tags cross: in the crosswise case &lt;/b&gt;
    /// takes away the bold and leaves size 20, which &lt;/size&gt; then ends. Tags that are
    /// unknown, unfinished or have an unusable value stay as letters.
    /// </summary>
    [Theory]
    [InlineData("plain", "plain")]
    [InlineData("a <b>bold</b> word", "a [Bold]bold[] word")]
    [InlineData("<color=#00CCFF>5</color> games", "[#00CCFF]5[] games")]
    [InlineData("<color=\"white\">a</color><color='#00ABE680'>b</color>", "[#FFFFFF]a[][#00ABE680]b[]")]
    [InlineData("<size=10>LVL</size> 7", "[10]LVL[] 7")]
    [InlineData("<color=white>a<color=#010203>b</color>c</color>", "[#FFFFFF]a[#010203]b[#FFFFFF]c[]")]
    [InlineData("<b><size=20>a</b>b</size>", "[Bold][Bold 20]a[20]b[]")] // closed crosswise
    [InlineData("<b>to the end", "[Bold]to the end")]
    [InlineData("1 < 2 > 0, <i>, <>, </b> <b", "1 < 2 > 0, <i>, <>, </b> <b")]
    [InlineData("<color=nocolour> <size=big> <size=-1> <size=Infinity>", "<color=nocolour> <size=big> <size=-1> <size=Infinity>")]
    public void Tags_give_style_and_broken_ones_are_shown(string typed, string shown)
    {
        var letters = new List<char>();
        var spans = new List<(int Start, TextStyle Style)>();
        // Read fills both lists; a span's start is an index into the letters, which no longer
        // contain the tags.
        RichText.Read(typed, new(Weight.Medium, 16, null), letters, spans);
        string result = new([.. letters]);
        // Going from the last span to the first keeps the earlier starts valid while the text
        // grows. Of two spans with one start, the first ends up in front, as in "[Bold][Bold
        // 20]a".
        for (int i = spans.Count - 1; i >= 0; i--)
            result = result.Insert(spans[i].Start, $"[{Describe(spans[i].Style)}]");
        Assert.Equal(shown, result);
    }

    /// <summary>
    /// Names only what differs from the base style of medium weight, size 16 and no colour, so a
    /// return to that style gives "[]".
    /// </summary>
    static string Describe(TextStyle style)
    {
        var parts = new List<string>();
        if (style.Weight == Weight.Bold)
            parts.Add("Bold");
        if (style.Size != 16)
            parts.Add(style.Size.ToString(CultureInfo.InvariantCulture));
        // Channels from 0 to 1 become two hex digits each; alpha is added only when it is not 1.
        if (style.Color is { } c)
            parts.Add($"#{(int)(c.R * 255):X2}{(int)(c.G * 255):X2}{(int)(c.B * 255):X2}{(c.A == 1 ? "" : $"{(int)(c.A * 255):X2}")}");
        return string.Join(' ', parts);
    }

    /// <summary>
    /// A bar marks the start of each further line. Spaces stay at the end of the line they follow,
    /// a question mark is not parted from its word, and a word too long for a line is broken
    /// between letters. Even at width 0 each line takes one letter.
    /// </summary>
    [Theory]
    [InlineData("one line", 100, "one line")]
    [InlineData("one two three", 70, "one two |three")]
    [InlineData("one two  three", 70, "one two  |three")]
    [InlineData("un deux ?", 60, "un |deux ?")]
    [InlineData("unbreakable", 70, "unbreak|able")]
    [InlineData("a unbreakable", 70, "a |unbreak|able")]
    [InlineData("one\ntwo\n\n", 60, "one\n|two\n|\n|")]
    [InlineData("", 60, "")]
    [InlineData("narrow", 0, "n|a|r|r|o|w")]
    public void Long_lines_are_wrapped(string text, float width, string lines)
    {
        var block = new TextBlock
        {
            Text = text,
            Size = 16,
            Width = width,
        };
        string result = "";
        // Top grows upwards, so a caret with a smaller Top than the one before stands on a new
        // line. The loop goes one past the last letter to catch the empty line after a closing
        // line break.
        for (int i = 0; i <= text.Length; i++)
            result += (i > 0 && block.CaretAt(i).Top < block.CaretAt(i - 1).Top ? "|" : "") + (i < text.Length ? text[i] : "");
        Assert.Equal(lines, result);
    }

    [Fact]
    public void A_block_of_its_own_measured_width_is_not_wrapped()
    {
        foreach (string text in new[] { "Find match", "Choose your team", "12,480 " })
        {
            var block = new TextBlock { Text = text, Size = 17.3f };
            var size = block.Measured;
            // The text's own width becomes its limit, so the slightest rounding against it would
            // wrap the last word and change the height. The uneven size 17.3 makes such rounding
            // likely.
            block.Width = size.X;
            Assert.Equal(size, block.Measured);
        }
    }

    [Theory]
    [InlineData("A name that is too long", 1)]
    [InlineData("Several words, of which only some have room in this block", 2)]
    [InlineData("first\nsecond\nthird", 2)]
    public void What_has_no_room_ends_in_an_ellipsis(string text, int lines)
    {
        var block = new TextBlock { Text = text, Width = 90 };
        // The full height is taken before the limit is set, to prove that lines were really
        // dropped.
        float all = block.Measured.Y;
        block.MaxLines = lines;
        Assert.True(block.Measured.Y < all);
        Assert.Equal(lines * block.Size * block.LineHeight, block.Measured.Y);
        // The ellipsis has to fit too: the shortened line must stay within the 90 units.
        Assert.InRange(block.Measured.X, 1, 90);
    }

    [Theory]
    [InlineData("Ferrin", null)]
    [InlineData("two words  ", null)]
    [InlineData("wrapped over some lines", 70f)]
    [InlineData("empty\n\nline\n", null)]
    [InlineData("a😀b", null)]
    public void A_caret_is_found_where_it_was_put(string text, float? width)
    {
        // Alignment shifts each line by a different amount, and IndexAt has to undo the same shift
        // as CaretAt applied.
        foreach (var align in Enum.GetValues<TextAlign>())
        {
            var block = new TextBlock
            {
                Text = text,
                Width = width,
                Align = align,
            };
            for (int i = 0; i <= text.Length; i++)
                if (i == text.Length || !char.IsLowSurrogate(text[i]))
                    Assert.Equal(i, block.IndexAt(block.CaretAt(i).Center));
        }
    }

    [Fact]
    public void A_number_that_changes_allocates_nothing_more()
    {
        string[] numbers = ["08:41", "08:42", "1,240", "<color=red>-5</color>"];
        var block = new TextBlock { IsRich = true };
        float Measure()
        {
            float sum = 0;
            foreach (string number in numbers)
            {
                block.Text = number;
                sum += block.Measured.X;
            }
            return sum;
        }
        // The first pass may allocate for texts not seen before; the second meets the same four
        // strings and must get by without a single byte.
        Measure();
        long before = GC.GetAllocatedBytesForCurrentThread();
        Measure();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }
}
