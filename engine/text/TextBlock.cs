namespace Engine;

/// <summary>Text with its layout: for the interface and, through <c>WorldText</c>, in the world. Lengths are in the drawer's units.</summary>
public sealed class TextBlock
{
    readonly TextLayout layout = new();
    LetterPen pen;
    bool isStale = true;

    public string Text
    {
        get;
        set => Change(ref field, value);
    } = "";

    /// <summary>Understands <c>&lt;b></c>, <c>&lt;color=name|#hex></c> and <c>&lt;size=…></c>. Without, all is shown as typed: for what players write.</summary>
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

    /// <summary>Longer lines are wrapped. Absent: as wide as the text.</summary>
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

    /// <summary>What goes beyond ends in "…". 0 for no limit.</summary>
    public int MaxLines
    {
        get;
        set => Change(ref field, value);
    }

    public Color Color { get; set; } = Color.White;

    /// <summary>Width of the line round the letters, 0 for none.</summary>
    public float Outline { get; set; }
    public Color OutlineColor { get; set; } = "#2A1A33";

    /// <summary>The outline once more, so much lower.</summary>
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

    /// <summary>The place before a letter: as high as the line, without width. Letters count without tags.</summary>
    public Box CaretAt(int index) => Layout.CaretAt(index);

    /// <summary>The letter before which a caret belongs that is put there.</summary>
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

    /// <summary>The block's upper left corner lies on the place's origin, y runs up.</summary>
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
