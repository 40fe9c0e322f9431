using System.Globalization;

namespace Engine;

// A text with a caret and a selection: all between `Caret` and `Anchor`.
sealed class TextEditor
{
    public string Text { get; private set; } = "";
    public int Caret { get; private set; }
    public int Anchor { get; private set; }

    public int Start => Math.Min(Caret, Anchor);
    public int End => Math.Max(Caret, Anchor);
    public string Selected => Text[Start..End];

    public void Set(string text)
    {
        Text = text;
        Caret = Anchor = text.Length;
    }

    public void MoveTo(int place, bool selects)
    {
        Caret = Math.Clamp(place, 0, Text.Length);
        if (!selects)
            Anchor = Caret;
    }

    public void SelectAll() => (Anchor, Caret) = (0, Text.Length);

    public void SelectWordAt(int place) => (Anchor, Caret) = (Skip(place, -1, blanks: false), Skip(place, 1, blanks: false));

    // Replaces the selection.
    public void Insert(string text)
    {
        int end = Start + text.Length;
        Text = Text[..Start] + text + Text[End..];
        Caret = Anchor = end;
    }

    // Deletes the selection or, without one, the text between the caret and `place`.
    public void DeleteTo(int place)
    {
        if (Caret == Anchor)
            Anchor = place;
        Insert("");
    }

    // Steps by grapheme, so that surrogate pairs and combining marks are never split.
    public int LetterBefore(int place)
    {
        int before = 0;
        for (int at = 0; at < place; at += StringInfo.GetNextTextElementLength(Text, at))
            before = at;
        return before;
    }

    public int LetterAfter(int place) => place >= Text.Length ? Text.Length : place + StringInfo.GetNextTextElementLength(Text, place);

    public int WordBefore(int place) => Skip(Skip(place, -1, blanks: true), -1, blanks: false);

    public int WordAfter(int place) => Skip(Skip(place, 1, blanks: false), 1, blanks: true);

    int Skip(int place, int way, bool blanks)
    {
        int next = way < 0 ? -1 : 0;
        while (place + next >= 0 && place + next < Text.Length && char.IsWhiteSpace(Text[place + next]) == blanks)
            place += way;
        return place;
    }
}
