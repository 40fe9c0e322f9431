namespace Engine;

/// <summary>Laid-out text, used by <c>Label</c> and <c>WorldText</c>. Lengths are in the caller's local units.</summary>
public sealed class TextBlock
{
    readonly TextLayout layout = new();
    GlyphPainter pen;
    bool isStale = true;

    public string Text
    {
        get;
        set => Change(ref field, value);
    } = "";

    /// <summary>Enables <c>&lt;b></c>, <c>&lt;color=name|#hex></c> and <c>&lt;size=…></c>. Leave it off for players' text.</summary>
    public bool IsRich
    {
        get;
        set => Change(ref field, value);
    }
    public Weight Weight
    {
        get;
        set => Change(ref field, value);
    } = Weight.Bold;
    public float Size
    {
        get;
        set => Change(ref field, value);
    } = 16;
    public TextAlign Align
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The width at which lines wrap; null for no wrapping.</summary>
    public float? Width
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>From line to line, as a multiple of the size.</summary>
    public float LineHeight
    {
        get;
        set => Change(ref field, value);
    } = 1.25f;

    /// <summary>Text beyond this many lines is cut off with "…". 0 for no limit.</summary>
    public int MaxLines
    {
        get;
        set => Change(ref field, value);
    }

    public Color Color { get; set; } = Color.White;

    /// <summary>Width of the line round the letters, 0 for none.</summary>
    public float Outline { get; set; }
    public Color OutlineColor { get; set; } = "#2A1A33";

    /// <summary>Draws the outline a second time this much lower, as a shadow.</summary>
    public float OutlineDrop { get; set; }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        isStale = true;
    }

    /// <summary>Width and height of what is shown.</summary>
    public Vector2 Measured => Layout.Size;

    /// <summary>The caret's box before a character: as high as the line, zero wide. Indices don't count tags.</summary>
    public Box CaretAt(int index) => Layout.CaretAt(index);

    /// <summary>The caret index nearest to a point.</summary>
    public int IndexAt(Vector2 spot) => Layout.IndexAt(spot);

    TextLayout Layout
    {
        get
        {
            if (isStale)
                layout.Arrange(this);
            isStale = false;
            return layout;
        }
    }

    /// <summary>Draws the text with its upper left corner at the origin of <c>place</c>, y up.</summary>
    public void Draw(Painter painter, in Matrix4x4 place, Color tint)
    {
        pen.Begin(painter.View, place);
        if (Outline > 0 && OutlineDrop > 0)
            Draw(painter, tint, Outline, OutlineDrop);
        if (Outline > 0)
            Draw(painter, tint, Outline, 0);
        Draw(painter, tint, 0, 0);
    }

    void Draw(Painter painter, Color tint, float outline, float drop)
    {
        foreach (ref readonly var line in Layout.Lines)
        foreach (ref readonly var glyph in layout.GlyphsOf(line))
        {
            if (glyph.IsBreak)
                continue;
            ref readonly var run = ref layout.Runs[glyph.Run];
            var color = tint * (run.Color ?? Color);
            if (outline > 0) // it fades sooner, so that it does not darken the letter over it
                color = OutlineColor with { A = OutlineColor.A * color.A * color.A };
            pen.Draw(painter, glyph, run, line.Baseline, outline, drop, color);
        }
    }
}
