/// <summary>Texts in the game's styles. A term is translated; pass "" for a text that the menu sets itself.</summary>
/// <remarks>Single lines shrink to fit their place; running text wraps.</remarks>
static class Texts
{
    const float SmallestLetters = 13;

    // The word joiner, which is invisible and has no width.
    const string Joiner = "\u2060";

    public static SceneObject Title(string term, Place place, TextAlign align = TextAlign.Left, Color? color = null, float size = 28) =>
        Line(term, place, size, Weight.Bold, align, color);

    public static SceneObject Heading(string term, Place place, TextAlign align = TextAlign.Left, Color? color = null, float size = 22) =>
        Line(term, place, size, Weight.Bold, align, color);

    /// <summary>A name, a number or a row's label.</summary>
    public static SceneObject Name(string term, Place place, TextAlign align = TextAlign.Left, Color? color = null, float size = 16) =>
        Line(term, place, size, Weight.Bold, align, color);

    public static SceneObject Caption(string term, Place place, TextAlign align = TextAlign.Left, Color? color = null, float size = 14) =>
        Line(term, place, size, Weight.SemiBold, align, color ?? Palette.Second);

    /// <summary>Running text.</summary>
    public static SceneObject Body(string term, Place place, TextAlign align = TextAlign.Left, Color? color = null, float size = 16) =>
        Create(term, place, new Label { Size = size, Weight = Weight.Medium }, align, color);

    /// <summary>Running text in a column: as wide as the column and as high as needed.</summary>
    public static SceneObject Paragraph(string term, TextAlign align = TextAlign.Left, Color? color = null, float size = 16)
    {
        var text = Body(term, Place.Center(0, 0), align, color, size);
        text.Label.Fit = Fit.Height;
        return text.Wide();
    }

    /// <summary>Outlined text, for use over the town or the battlefield.</summary>
    public static SceneObject OverWorld(string term, Place place, float size, TextAlign align = TextAlign.Center, Color? color = null)
    {
        var text = Line(term, place, size, Weight.Bold, align, color);
        text.Label.Outline =
            size < 20 ? 2.6f
            : size < 32 ? 3
            : 4;
        return text;
    }

    /// <summary>A number on a bar. Its outline is thin, so that one sees how far the bar is filled.</summary>
    public static SceneObject OnBar(float size)
    {
        var text = OverWorld("", Place.Fill(), size);
        text.Label.Outline = 1.6f;
        return text;
    }

    /// <summary>A line for what a player wrote, such as a name. The menu sets its text as it is; a long one ends in "…".</summary>
    public static SceneObject Written(Place place, TextAlign align = TextAlign.Left, Color? color = null, float size = 16) =>
        Line("", place, size, Weight.Bold, align, color);

    /// <summary>What a player wrote, for a message that is translated or read as rich text: it matches no term and holds no tag.</summary>
    public static string Verbatim(string? written) => Joiner + written?.Replace("<", "<" + Joiner);

    /// <summary>Writes a term with these values in its gaps, "Room for {0} legends" for instance, into an empty text.</summary>
    public static SceneObject Filled(string term, SceneObject text, params object[] values)
    {
        text.Add(new Translated(term, words => text.Label.Text = string.Format(words, values)));
        return text;
    }

    static SceneObject Line(string term, Place place, float size, Weight weight, TextAlign align, Color? color) =>
        Create(
            term,
            place,
            new Label
            {
                Size = size,
                Weight = weight,
                MinSize = SmallestLetters,
            },
            align,
            color
        );

    static SceneObject Create(string term, Place place, Label label, TextAlign align, Color? color)
    {
        label.Align = align;
        label.Color = color ?? Palette.White;
        var text = new SceneObject(term == "" ? "Text" : term, place) { label };
        if (term != "")
            text.Add(new Translated(term, words => label.Text = words));
        return text;
    }
}
