/// <summary>Texts in the game's styles. A term is shown in the player's language; an empty text is the menu's own to write. Lines that are too long for their place get smaller letters, running text wraps.</summary>
static class Texts
{
    const float SmallestLetters = 13;

    public static SceneObject Title(string term, Place place, TextAlign align = TextAlign.Left, Color? color = null) =>
        Line(term, place, 28, Weight.Bold, align, color);

    public static SceneObject Heading(string term, Place place, TextAlign align = TextAlign.Left, Color? color = null) =>
        Line(term, place, 22, Weight.Bold, align, color);

    /// <summary>A name, a number, what a row is about.</summary>
    public static SceneObject Name(string term, Place place, TextAlign align = TextAlign.Left, Color? color = null) =>
        Line(term, place, 16, Weight.Bold, align, color);

    public static SceneObject Caption(string term, Place place, TextAlign align = TextAlign.Left, Color? color = null) =>
        Line(term, place, 14, Weight.SemiBold, align, color ?? Palette.Second);

    /// <summary>Running text.</summary>
    public static SceneObject Body(string term, Place place, TextAlign align = TextAlign.Left, Color? color = null) =>
        Create(term, place, new Label { Size = 16, Weight = Weight.Medium }, align, color);

    /// <summary>Running text in a column: as wide as that, and as high as it needs.</summary>
    public static SceneObject Paragraph(string term, TextAlign align = TextAlign.Left, Color? color = null)
    {
        var text = Body(term, Place.Center(0, 0), align, color);
        text.Label.Fit = Fit.Height;
        text.Add(new Sizing { Flexible = Vector2.UnitX });
        return text;
    }

    /// <summary>With a dark line round the letters, for what lies over the town or the battlefield.</summary>
    public static SceneObject OverWorld(string term, Place place, float size, TextAlign align = TextAlign.Center, Color? color = null)
    {
        var text = Line(term, place, size, Weight.Bold, align, color);
        text.Label.Outline =
            size < 20 ? 2.6f
            : size < 32 ? 3
            : 4;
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
        (label.Align, label.Color) = (align, color ?? Palette.White);
        var text = new SceneObject(term == "" ? "Text" : term, place) { label };
        if (term != "")
            text.Add(new Translated(term, words => label.Text = words));
        return text;
    }
}
