namespace Engine;

// Draws a text field's text, caret and selection. Long text scrolls with the caret.
sealed class TypedText(TextField owner) : Shape
{
    public const float Margin = 18;

    const float CaretWidth = 2,
        Blink = 0.53f;

    static readonly Color caretColor = "#FFD35C",
        selectionColor = "#6D56CC",
        hintColor = "#8F80C4";

    readonly TextBlock text = new(),
        hint = new() { Color = hintColor };
    Vector2 scroll;
    float caretShownAt;
    string dots = "";

    public void ShowCaret() => caretShownAt = Time.Real;

    public int IndexAt(Press press) => Arranged.IndexAt(press.In(Owner) - Corner);

    public int LineStart(int index) => Arranged.IndexAt(new(-1e6f, text.CaretAt(index).Center.Y));

    public int LineEnd(int index) => Arranged.IndexAt(new(1e6f, text.CaretAt(index).Center.Y));

    // The index at the same x position, `lines` lines further down.
    public int IndexBelow(int index, int lines)
    {
        var caret = Arranged.CaretAt(index);
        return text.IndexAt(caret.Center - new Vector2(0, lines * caret.Height));
    }

    string Shown =>
        !owner.IsSecret ? owner.Text
        : dots.Length == owner.Text.Length ? dots
        : dots = new('•', owner.Text.Length);

    TextBlock Arranged
    {
        get
        {
            text.Text = Shown;
            text.Size = owner.Size;
            text.Width = owner.IsMultiLine ? Owner.Size.X : null;
            return text;
        }
    }

    float Edge => owner.IsMultiLine ? Margin / 2 : (Owner.Size.Y - text.Measured.Y) / 2;

    // Where the text's upper left corner is.
    Vector2 Corner => new Vector2(Owner.Rect.Left, Owner.Rect.Top - Edge) + scroll;

    protected internal override void Draw(Painter painter)
    {
        var caret = Arranged.CaretAt(owner.Editor.Caret);
        Follow(caret);
        var place = Matrix4x4.CreateTranslation(new(Corner, 0)) * Owner.Matrix;
        if (owner.Text == "")
        {
            hint.Text = owner.Hint;
            hint.Size = owner.Size;
            hint.Draw(painter, Matrix4x4.CreateTranslation(2 * CaretWidth, 0, 0) * place, Color); // clear of the caret
        }
        if (owner.HasFocus)
            DrawSelection(painter, place);
        text.Draw(painter, place, Color);
        if (owner.HasFocus && (Time.Real - caretShownAt) % (2 * Blink) < Blink)
            Fill(painter, place, new(caret.Min, new(CaretWidth, caret.Height)), caretColor);
    }

    void Follow(in Box caret)
    {
        var room = Owner.Size - new Vector2(CaretWidth, 2 * Edge);
        float left = Math.Clamp(scroll.X, -caret.Left, MathF.Max(-caret.Left, room.X - caret.Left)),
            up = Math.Clamp(scroll.Y, -room.Y - caret.Bottom, MathF.Max(-room.Y - caret.Bottom, -caret.Top));
        bool isWide = !owner.IsMultiLine && text.Measured.X > room.X,
            isHigh = text.Measured.Y > room.Y;
        scroll = owner.HasFocus ? new(isWide ? left : 0, isHigh ? up : 0) : default;
    }

    void DrawSelection(Painter painter, in Matrix4x4 place)
    {
        int end = owner.Editor.End;
        for (int at = owner.Editor.Start; at < end; )
        {
            int stop = Math.Clamp(LineEnd(at), at, end);
            var from = text.CaretAt(at);
            Fill(painter, place, new(from.Min, new(text.CaretAt(stop).Left - from.Left, from.Height)), selectionColor);
            at = stop + 1; // behind the line's end
        }
    }

    static void Fill(Painter painter, in Matrix4x4 place, in Box box, Color color)
    {
        var white = Atlas.Interface.White;
        painter.Quad(white.Texture, place, box, new(white.Spots.Center, default), color.Pack());
    }
}
