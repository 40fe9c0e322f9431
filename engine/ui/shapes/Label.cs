namespace Engine;

/// <summary>Text in the element's rectangle, wrapped at its width.</summary>
public sealed class Label(string text = "") : Shape, IFitting
{
    readonly TextBlock block = new() { Text = text, Align = TextAlign.Center };
    float size = 16;

    [NotCloned]
    Vector2? room; // the size for which the block was laid out

    public string Text
    {
        get => block.Text;
        set
        {
            if (block.Text != value)
                Changed(block.Text = value);
        }
    }

    /// <summary>Enables rich text tags. Leave it off for text that players wrote.</summary>
    public bool IsRich
    {
        get => block.IsRich;
        set => Changed(block.IsRich = value);
    }
    public Weight Weight
    {
        get => block.Weight;
        set => Changed(block.Weight = value);
    }
    public float Size
    {
        get => size;
        set => Changed(size = value);
    }
    public float LineHeight
    {
        get => block.LineHeight;
        set => Changed(block.LineHeight = value);
    }

    /// <summary>Text beyond this many lines is cut off with "…". 0 for no limit.</summary>
    public int MaxLines
    {
        get => block.MaxLines;
        set => Changed(block.MaxLines = value);
    }

    /// <summary>Makes it a single line that shrinks to fit, down to this font size.</summary>
    public float? MinSize
    {
        get;
        set => Changed(field = value);
    }

    public Fit Fit
    {
        get;
        set => Changed(field = value);
    }

    public TextAlign Align
    {
        get => block.Align;
        set => block.Align = value;
    }
    public VerticalAlign VerticalAlign { get; set; } = VerticalAlign.Middle;

    /// <summary>Width of the dark line round the letters.</summary>
    public float Outline
    {
        get => block.Outline;
        set => block.Outline = value;
    }
    public Color OutlineColor
    {
        get => block.OutlineColor;
        set => block.OutlineColor = value;
    }

    /// <summary>Draws the outline a second time this much lower, as a shadow.</summary>
    public float OutlineDrop
    {
        get => block.OutlineDrop;
        set => block.OutlineDrop = value;
    }

    /// <summary>The height that the text needs at the element's width.</summary>
    public float PreferredHeight => Arranged.Measured.Y;

    void Changed<T>(T _)
    {
        room = null;
        if (Fit != Fit.None)
            Layout.Changed(Owner);
    }

    TextBlock Arranged
    {
        get
        {
            if (room == Owner.Size)
                return block;
            room = Owner.Size;
            block.Size = size;
            block.Width = Fit.HasFlag(Fit.Width) ? null : Owner.Size.X;
            if (MinSize is { } smallest)
                Shrink(smallest);
            return block;
        }
    }

    void Shrink(float smallest)
    {
        float? width = block.Width;
        block.Width = null;
        block.MaxLines = 1;
        if (width < block.Measured.X)
            block.Size = MathF.Max(smallest, size * width.Value / block.Measured.X);
        block.Width = width;
    }

    internal void FitSize()
    {
        Layout.FitSize(Owner, this, 0);
        Layout.FitSize(Owner, this, 1);
    }

    float IFitting.ContentSize(int axis) => Arranged.Measured[axis];

    protected internal override void Draw(Painter painter)
    {
        if (Text == "")
            return;
        var rect = Owner.Rect;
        var free = rect.Size - Arranged.Measured;
        // a block without a width of its own is as wide as its text
        float x = block.Width == null ? free.X * (int)Align / 2 : 0;
        var corner = new Vector3(rect.Left + x, rect.Top - free.Y * (int)VerticalAlign / 2, 0);
        block.Draw(painter, Matrix4x4.CreateTranslation(corner) * Owner.Matrix, Color);
    }
}
