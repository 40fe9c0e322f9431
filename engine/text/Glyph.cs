namespace Engine;

// What is drawn for a letter. Lengths are in the block's units.
struct Glyph
{
    // Its number in the font.
    public ushort Id;

    // The first letter of the text that it stands for.
    public int Letter;
    public int Run;

    // From the block's left edge to its own.
    public float X;
    public float Width;

    // Marks are drawn over the letter before them; up counts up.
    public Vector2 Shift;

    // Line breaks have a place and no picture.
    public bool IsBreak;
}

// Letters in a row with one font, size and colour.
readonly record struct TextRun(Font Font, float Size, Color? Color);

// Heights count down from the block's upper edge.
readonly record struct TextLine(int FirstGlyph, int Glyphs, int FirstLetter, float Left, float Top, float Height, float Baseline);
