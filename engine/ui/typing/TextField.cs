namespace Engine;

/// <summary>A line of text to edit. It receives the keyboard while it has the focus.</summary>
public sealed class TextField : Widget, IDraggable
{
    const float DoubleClick = 0.35f;

    readonly TextEditor editor = new();
    TypedText? letters;

    [NotCloned]
    float pressedAt;

    [NotCloned]
    int pressedPlace;

    // Whether the next press keeps what is selected, and whether the last one did.
    [NotCloned]
    bool keepsSelection,
        hasKeptSelection;

    public TextField() => PressedScale = 1;

    /// <summary>Shown while there is no text.</summary>
    public string Hint { get; set; } = "";
    public float Size { get; set; } = 16;

    /// <summary>Shows dots in place of the letters, and lets nobody copy them.</summary>
    public bool IsSecret { get; set; }

    /// <summary>In UTF-16 units. There is always a limit, because a whole book can be on the clipboard.</summary>
    public int MaxLength { get; set; } = 1000;

    /// <summary>Filters typed characters; null accepts all.</summary>
    public Func<char, bool>? Accepts { get; set; }

    /// <summary>Validates the whole text; invalid text is not submitted.</summary>
    public Func<string, bool>? Allows { get; set; }

    public Action<string>? Changed { get; set; }
    public Action<string>? Submitted { get; set; }

    public string Text
    {
        get => editor.Text;
        set
        {
            if (editor.Text == value)
                return;
            SetQuietly(value);
            if (Owner != null)
                Changed?.Invoke(value);
        }
    }

    public bool IsAllowed => Allows?.Invoke(Text) ?? true;

    public bool HasFocus => Interface.Focus == this;

    internal TextEditor Editor => editor;

    /// <summary>Sets the text without calling <c>Changed</c>.</summary>
    public void SetQuietly(string text) => editor.Set(text);

    public void Focus() => Interface.Focus = this;

    /// <summary>Many players press a field before they type, so the text stays selected then.</summary>
    public void SelectAll()
    {
        editor.SelectAll();
        keepsSelection = true;
    }

    private protected override WidgetState? OwnState =>
        Text != "" && !IsAllowed ? WidgetState.Error
        : HasFocus ? WidgetState.Focus
        : null;

    protected internal override void Created()
    {
        if (letters != null)
            return; // a clone already has its children
        letters = new(this);
        Owner.Add(
            new SceneObject("Text", Place.Fill(TypedText.Margin, 0, TypedText.Margin, 0))
            {
                new Clip(),
                new SceneObject("Letters", Place.Fill()) { letters },
            }
        );
    }

    protected internal override void Deactivated()
    {
        base.Deactivated();
        Interface.Forget(this);
    }

    internal void FocusGained() => letters?.ShowCaret();

    public override void Pressed(Press press)
    {
        base.Pressed(press);
        if (!IsInteractable)
            return;
        Focus();
        int place = letters!.IndexAt(press);
        bool isSecond = Time.Real - pressedAt < DoubleClick && pressedPlace == place;
        (pressedAt, pressedPlace) = (Time.Real, place);
        hasKeptSelection = keepsSelection && editor.Selected == Text;
        keepsSelection = false;
        if (isSecond)
            editor.SelectWordAt(place);
        else if (!hasKeptSelection)
            editor.MoveTo(place, selects: Input.IsHeldRaw(Keys.Shift));
    }

    void IDraggable.DragBegun(Press press)
    {
        if (hasKeptSelection)
            editor.MoveTo(pressedPlace, selects: false);
    }

    void IDraggable.Dragged(Press press) => editor.MoveTo(letters!.IndexAt(press), selects: true);

    void IDraggable.DragEnded(Press press) { }

    internal void ReadKeys()
    {
        string before = Text;
        var (caret, anchor) = (editor.Caret, editor.Anchor);
        if (Input.TypedText != "")
            Type(Input.TypedText);
        if (Text != before)
            Changed?.Invoke(Text); // before an Enter of the same frame submits it
        string typed = Text;
        TextKeys.Apply(this, editor);
        if (Text != typed)
            Changed?.Invoke(Text);
        if (Text != before || (caret, anchor) != (editor.Caret, editor.Anchor))
            letters!.ShowCaret();
    }

    // Inserts the accepted characters, up to `MaxLength`.
    internal void Type(string text)
    {
        int room = MaxLength - Text.Length + editor.Selected.Length;
        string accepted = string.Concat(text.Where(IsAccepted).Take(room));
        if (accepted != "" && char.IsHighSurrogate(accepted[^1]))
            accepted = accepted[..^1]; // don't split a surrogate pair
        if (accepted != "")
            editor.Insert(accepted);
    }

    bool IsAccepted(char letter) => !char.IsControl(letter) && (Accepts?.Invoke(letter) ?? true);

    internal void Submit()
    {
        if (IsAllowed)
            Submitted?.Invoke(Text);
    }
}
