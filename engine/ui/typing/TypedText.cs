/*
 * Each Draw lays the text out, moves the scroll until the caret is inside the field, and only then
 * places the hint, selection, text and caret by that scroll. IndexAt goes the other way, from a
 * press to a character, and uses the scroll that the last Draw left. Secret text is laid out as
 * dots.
 */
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
    float scroll;
    float caretShownAt;
    string dots = "";

    public void ShowCaret() => caretShownAt = Time.Real;

    /// <summary>
    /// Arranged is evaluated before Corner, which needs the height measured for the current text.
    /// </summary>
    public int IndexAt(Press press) => Arranged.IndexAt(press.In(Owner) - Corner);

    /// <summary>
    /// One dot stands for each char, so caret and selection indexes fit both strings; the dots are
    /// rebuilt only when the length changes.
    /// </summary>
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
            return text;
        }
    }

    // Where the text's upper left corner is.
    Vector2 Corner => new(Owner.Rect.Left + scroll, Owner.Rect.Center.Y + text.Measured.Y / 2);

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
        float room = Owner.Size.X - CaretWidth,
            width = MathF.Max(text.Measured.X, caret.Left), // blanks at the end are not measured
            least = MathF.Max(-caret.Left, room - width); // shorter text than before comes back into the field
        // With room 100, width 250 and the caret at 180, the limits are -150 and -80: a scroll of
        // 0 becomes -80 and puts the caret at the right edge. The outer Max keeps the limits in
        // order, since Math.Clamp throws when they are reversed.
        scroll = owner.HasFocus && width > room ? Math.Clamp(scroll, least, MathF.Max(least, room - caret.Left)) : 0;
    }

    void DrawSelection(Painter painter, in Matrix4x4 place)
    {
        Box from = text.CaretAt(owner.Editor.Start),
            to = text.CaretAt(owner.Editor.End);
        Fill(painter, place, new(from.Min, new(to.Left - from.Left, from.Height)), selectionColor);
    }

    static void Fill(Painter painter, in Matrix4x4 place, in Box box, Color color)
    {
        var white = Atlas.Interface.White;
        painter.Quad(white.Texture, place, box, new(white.Spots.Center, default), color.Pack());
    }
}
