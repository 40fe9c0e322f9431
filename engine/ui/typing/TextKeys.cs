/*
 * Applies one frame's editing keys to a TextField's editor. TextField.ReadKeys calls Apply after
 * inserting typed characters and compares the text afterwards to report changes, so nothing here
 * calls Changed. The keys are handled in sequence, each on the caret that the one before left.
 */
namespace Engine;

// What the keys do in a text field.
static class TextKeys
{
    public static void Apply(TextField field, TextEditor text)
    {
        bool selects = Input.IsHeldRaw(Keys.Shift),
            byWord = Input.IsHeldRaw(Keys.Control);
        // Without Shift, Left and Right collapse a selection to its edge: from 2 to 5, Left goes
        // to 2 and Right to 5.
        bool leavesSelection = !selects && text.Start < text.End;
        if (Input.WasStruck(Keys.Left))
            text.MoveTo(leavesSelection ? text.Start : Before(), selects);
        if (Input.WasStruck(Keys.Right))
            text.MoveTo(leavesSelection ? text.End : After(), selects);
        if (Input.WasStruck(Keys.Home))
            text.MoveTo(0, selects);
        if (Input.WasStruck(Keys.End))
            text.MoveTo(text.Text.Length, selects);
        // With a selection, DeleteTo ignores the place and removes only what is selected.
        if (Input.WasStruck(Keys.Backspace))
            text.DeleteTo(Before());
        if (Input.WasStruck(Keys.Delete))
            text.DeleteTo(After());
        if (byWord && Input.TypedText == "") // AltGr reads as Control on some keyboards and types characters
            UseClipboard(field, text);
        if (Input.Take(Keys.Enter)) // ignores the key repeat of an Enter that opened the field
            field.Submit();
        if (Input.WasStruck(Keys.Tab))
            Interface.FocusNext(backwards: selects);
        if (Input.WasStruck(Keys.Escape))
            Interface.Focus = null;

        int Before() => byWord ? text.WordBefore(text.Caret) : text.LetterBefore(text.Caret);
        int After() => byWord ? text.WordAfter(text.Caret) : text.LetterAfter(text.Caret);
    }

    static void UseClipboard(TextField field, TextEditor text)
    {
        if (WasStruck('A'))
            text.SelectAll();
        if ((WasStruck('C') || WasStruck('X')) && text.Selected != "" && !field.IsSecret)
            Host.Current.Clipboard = text.Selected;
        // Comes after the copy, which needs the selection. Without a selection the range is empty
        // and nothing is deleted.
        if (WasStruck('X'))
            text.DeleteTo(text.Caret);
        // Type drops control characters, so inner line breaks become spaces first to keep words
        // apart; it also applies the filter and the length limit.
        if (WasStruck('V'))
            field.Type(Host.Current.Clipboard.TrimEnd('\r', '\n').ReplaceLineEndings(" "));
    }

    static bool WasStruck(char letter) => Input.WasStruck(Keyboard.KeyTyping(letter));
}
