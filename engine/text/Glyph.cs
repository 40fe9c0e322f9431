namespace Engine;

// A shaped glyph. Lengths are in the text block's units.
struct Glyph
{
    // Its number in the font.
    public ushort Id;

    // The index of the first character that it represents.
    public int Letter;
    public int Run;

    // From the block's left edge to its own.
    public float X;
    public float Width;

    // The offset of a combining mark, y up.
    public Vector2 Shift;

    // Line breaks have a position but are not drawn.
    public bool IsBreak;
}

// Letters in a row with one font, size and colour.
readonly record struct TextRun(Font Font, float Size, Color? Color);

// Heights count down from the block's upper edge.
readonly record struct TextLine(int FirstGlyph, int Glyphs, int FirstLetter, float Left, float Top, float Height, float Baseline);
