/*
 * Carries out the keys pressed in a frame on a text field. Apply reads Shift and Control once,
 * then checks the keys one after another, so with several pressed, each works on the caret the
 * last one left. TextEditor finds letters and words, while TypedText answers for what depends on
 * the laid-out lines.
 */
namespace Engine;

/// What the keys do in a text field.
static class TextKeys
{
    public static void Apply(TextField field, TextEditor text, TypedText letters)
    {
        bool selects = Input.IsHeldRaw(Keys.Shift),
            byWord = Input.IsHeldRaw(Keys.Control);
        if (IsDown(Keys.Left))
            text.MoveTo(byWord ? text.WordBefore(text.Caret) : text.LetterBefore(text.Caret), selects);
        if (IsDown(Keys.Right))
            text.MoveTo(byWord ? text.WordAfter(text.Caret) : text.LetterAfter(text.Caret), selects);
        if (IsDown(Keys.Up))
            text.MoveTo(letters.IndexBelow(text.Caret, lines: -1), selects);
        if (IsDown(Keys.Down))
            text.MoveTo(letters.IndexBelow(text.Caret, lines: 1), selects);
        // Home and End stay within the line; with Control they go to the ends of the text.
        if (IsDown(Keys.Home))
            text.MoveTo(byWord ? 0 : letters.LineStart(text.Caret), selects);
        if (IsDown(Keys.End))
            text.MoveTo(byWord ? text.Text.Length : letters.LineEnd(text.Caret), selects);
        if (IsDown(Keys.Backspace))
            text.DeleteTo(byWord ? text.WordBefore(text.Caret) : text.LetterBefore(text.Caret));
        if (IsDown(Keys.Delete))
            text.DeleteTo(byWord ? text.WordAfter(text.Caret) : text.LetterAfter(text.Caret));
        if (byWord && Input.TypedText == "") // some keyboards reach letters through that key
            UseClipboard(field, text);
        // A line break goes through Type, as pasted text does; a field of one line submits
        // instead.
        if (IsDown(Keys.Enter) && field.IsMultiLine)
            field.Type("\n");
        else if (IsDown(Keys.Enter))
            field.Submit();
        // Shift, which selects elsewhere, turns the direction round here.
        if (IsDown(Keys.Tab))
            Interface.FocusNext(backwards: selects);
        if (IsDown(Keys.Escape))
            Interface.Focus = null;
    }

    static void UseClipboard(TextField field, TextEditor text)
    {
        if (IsDown(Keys.A))
            text.SelectAll();
        // An empty selection leaves the clipboard as it was. Copying comes before the deletion for
        // X, while Selected still holds the text.
        if ((IsDown(Keys.C) || IsDown(Keys.X)) && text.Selected != "")
            Host.Current.Clipboard = text.Selected;
        if (IsDown(Keys.X))
            text.DeleteTo(text.Caret);
        if (IsDown(Keys.V))
            field.Type(Host.Current.Clipboard);
    }

    static bool IsDown(Keys key) => Input.WasPressedRaw(key);
}
