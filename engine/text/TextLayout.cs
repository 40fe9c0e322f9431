/*
 * Turns a block's text into lines of placed glyphs, for drawing and for finding the caret. Arrange
 * refills the lists in a fixed order: letters and spans, then runs and glyphs in Shape, then lines
 * in Break, then horizontal places in Align. Glyphs refer to their letter and run by index, and
 * lines to their glyphs, so the lists must stay in step. CaretAt and IndexAt read the result and
 * need an earlier Arrange, as they rely on there being a line.
 */
using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

// Shapes, wraps and aligns the text of a block.
sealed class TextLayout
{
    // From the baseline to the middle of capitals, as a share of the size. That middle is the middle of the line.
    const float CapitalsMiddle = 0.364f;

    // Several screens full. The rest of an endless text is left out: each of its letters would cost time in every frame.
    const int MostLetters = 20_000;

    readonly List<char> letters = [];
    readonly List<(int Start, TextStyle Style)> spans = [];
    readonly List<TextRun> runs = [];
    readonly List<Glyph> glyphs = [];
    readonly List<TextLine> lines = [];

    public Vector2 Size { get; private set; }

    /// <summary>
    /// These spans look straight into the lists, so they must not be kept over an Arrange.
    /// </summary>
    public ReadOnlySpan<TextRun> Runs => CollectionsMarshal.AsSpan(runs);
    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(lines);

    public ReadOnlySpan<Glyph> GlyphsOf(in TextLine line) => CollectionsMarshal.AsSpan(glyphs).Slice(line.FirstGlyph, line.Glyphs);

    public void Arrange(TextBlock block)
    {
        letters.Clear();
        spans.Clear();
        runs.Clear();
        glyphs.Clear();
        lines.Clear();
        Size = default;
        var plain = new TextStyle(block.Weight, block.Size, null);
        // Read adds spans only at tags, so the letters before the first tag need this one.
        spans.Add((0, plain));
        string text = block.Text.Length > MostLetters ? block.Text[..MostLetters] : block.Text;
        if (block.IsRich)
            RichText.Read(text, plain, letters, spans);
        else
            letters.AddRange(text.AsSpan());
        Shape();
        Break(block);
        // Without a width, lines are aligned within the widest of them, which is known only after
        // Break.
        Align(block.Align, block.Width ?? Size.X);
    }

    void Shape()
    {
        for (int i = 0; i < spans.Count; i++)
        {
            // Tags side by side give spans with the same Start; the earlier ones are then empty
            // and make no run.
            int end = i + 1 < spans.Count ? spans[i + 1].Start : letters.Count;
            for (int start = spans[i].Start; start < end; )
                start = ShapeRun(start, end, spans[i].Style);
        }
    }

    // Shapes as many characters as share one font. Returns where the next run begins.
    int ShapeRun(int start, int end, in TextStyle style)
    {
        var text = CollectionsMarshal.AsSpan(letters);
        Font? font = null;
        int at = start;
        while (at < end)
        {
            // A broken surrogate is decoded as a replacement character of length 1, so the loop
            // still moves on.
            Rune.DecodeFromUtf16(text[at..], out var letter, out int length);
            if (!IsNeutral(letter))
            {
                var its = Fonts.For(style.Weight, letter);
                // font is null until the first letter that is not neutral, so a run takes at least
                // one character. If letters 0 and 1 share a font, 2 is a blank and 3 needs another
                // font, the run is 0 to 2 and 3 is returned.
                if (font != null && its != font)
                    break;
                font = its;
            }
            at += length;
        }
        font ??= Fonts.Get(style.Weight);
        // Added before shaping, because the glyphs store the run's index.
        runs.Add(new(font, style.Size, style.Color));
        font.Shape(text, start, at - start, runs.Count - 1, style.Size, glyphs);
        return at;
    }

    // Blanks, marks and joiners stay with the letters round them.
    static bool IsNeutral(Rune letter) =>
        Rune.GetUnicodeCategory(letter) is UnicodeCategory.SpaceSeparator or UnicodeCategory.NonSpacingMark or UnicodeCategory.Format;

    void Break(TextBlock block)
    {
        float limit = block.Width + 0.01f ?? float.PositiveInfinity, // tolerance, so that text fits its own measured width
            width = 0;
        int first = 0,
            afterBlank = 0;
        for (int i = 0; i < glyphs.Count; i++)
        {
            var glyph = glyphs[i];
            char letter = letters[glyph.Letter];
            // A blank never starts a new line but hangs over the edge. i > first leaves a glyph on
            // the line however narrow the limit is; without it the loop would stand still.
            bool isFull = letter != ' ' && i > first && width + glyph.Width > limit;
            if (isFull || letter == '\n')
            {
                // A MaxLines of 0 never matches, as the left side is at least 1.
                if (lines.Count + 1 == block.MaxLines)
                {
                    Shorten(block, first, i, limit);
                    return;
                }
                // If "ab cdef" is full at "e", afterBlank is 3 and "cdef" moves down whole. An
                // afterBlank left from an earlier line is not above first, so a word too long for
                // the line is split at i.
                int next =
                    letter == '\n' ? i + 1
                    : afterBlank > first ? afterBlank
                    : i;
                AddLine(block, first, next);
                first = next;
                // The glyphs from next on are measured again, for the new line.
                i = next - 1;
                width = 0;
                continue;
            }
            width += glyph.Width;
            if (letter == ' ' && !IsBound(glyph.Letter))
                afterBlank = i + 1;
        }
        // Runs even with no glyphs left, so empty text, or text ending in a line break, gets an
        // empty last line.
        AddLine(block, first, glyphs.Count);
    }

    // French sets these marks off with a blank. They stay with their word all the same.
    bool IsBound(int blank) =>
        blank + 1 < letters.Count && letters[blank + 1] is '?' or '!' or ':' or ';' or '»' || blank > 0 && letters[blank - 1] == '«';

    // Ends the last allowed line with "…".
    void Shorten(TextBlock block, int first, int end, float limit)
    {
        var run = runs[glyphs[Math.Max(end - 1, first)].Run] with { Font = Fonts.Get(block.Weight) };
        // Read before the glyphs go: the "…" takes the index of the first letter cut off, as its
        // own would point to letter 0.
        int letter = glyphs[end].Letter;
        glyphs.RemoveRange(end, glyphs.Count - end);
        runs.Add(run);
        run.Font.Shape("…", 0, 1, runs.Count - 1, run.Size, glyphs);
        CollectionsMarshal.AsSpan(glyphs)[end].Letter = letter;
        while (end > first && (letters[glyphs[end - 1].Letter] == ' ' || WidthOf(first, end + 1) > limit))
            glyphs.RemoveAt(--end);
        AddLine(block, first, end + 1);
    }

    void AddLine(TextBlock block, int first, int end)
    {
        float size = 0;
        for (int i = first; i < end; i++)
            size = Math.Max(size, runs[glyphs[i].Run].Size);
        // A line without glyphs is as high as the block's own size makes it.
        if (size == 0)
            size = block.Size;
        float height = size * block.LineHeight;
        int letter = first < glyphs.Count ? glyphs[first].Letter : letters.Count;
        // Top and Baseline count downwards. Size 16 and LineHeight 1.25 give a height of 20 and a
        // baseline 10 + 5.824 below the top.
        lines.Add(new(first, end - first, letter, 0, Size.Y, height, Size.Y + height / 2 + size * CapitalsMiddle));
        Size = new(Math.Max(Size.X, WidthOf(first, end)), Size.Y + height);
    }

    // Without the blanks at its end.
    float WidthOf(int first, int end)
    {
        while (end > first && letters[glyphs[end - 1].Letter] <= ' ')
            end--;
        float width = 0;
        for (int i = first; i < end; i++)
            width += glyphs[i].Width;
        return width;
    }

    void Align(TextAlign align, float width)
    {
        // Relies on the order of TextAlign: 0, 0.5 or 1 of the free width goes to the left. A
        // centred line of 60 in 100 starts at 20.
        float share = (int)align / 2f;
        var all = CollectionsMarshal.AsSpan(glyphs);
        foreach (ref var line in CollectionsMarshal.AsSpan(lines))
        {
            float x = (width - WidthOf(line.FirstGlyph, line.FirstGlyph + line.Glyphs)) * share;
            line = line with { Left = x };
            foreach (ref var glyph in all.Slice(line.FirstGlyph, line.Glyphs))
            {
                glyph.X = x;
                x += glyph.Width;
            }
        }
    }

    public Box CaretAt(int index)
    {
        int at = lines.Count - 1;
        // Finds the last line that starts at or before the index, so the index after a wrap gives
        // the start of the lower line.
        while (at > 0 && lines[at].FirstLetter > index)
            at--;
        var line = lines[at];
        float x = line.Left;
        foreach (ref readonly var glyph in GlyphsOf(line))
        {
            if (glyph.Letter >= index)
                break;
            x = glyph.X + glyph.Width;
        }
        // Lines count downwards but the box has y up, so its Min is the line's lower edge.
        return new(x, -line.Top - line.Height, 0, line.Height);
    }

    public int IndexAt(Vector2 spot)
    {
        int at = 0;
        while (at < lines.Count - 1 && -spot.Y > lines[at].Top + lines[at].Height)
            at++;
        var line = GlyphsOf(lines[at]);
        // The left half of a glyph gives the index before it, the right half the one after. At a
        // line break the caret stays before the break, or it would land on the next line.
        foreach (ref readonly var glyph in line)
            if (spot.X < glyph.X + glyph.Width / 2 || glyph.IsBreak)
                return glyph.Letter;
        // the index after a wrapped line's last character belongs to the next line
        return at == lines.Count - 1 ? letters.Count : line[^1].Letter;
    }
}
