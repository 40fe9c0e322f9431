namespace Engine;

/// <summary>Selects one option from a pop-up list. The selection is shown in the children "Text" and "Picture".</summary>
public sealed class DropDown(Action<int>? changed = null) : Widget, IClickable
{
    // The one whose list is open.
    static DropDown? open;

    [NotCloned]
    DropDownList? list;

    int index;

    public Action<int>? Changed { get; set; } = changed;

    public List<DropDownOption> Options { get; init; } = [];

    /// <summary>Makes the panel that holds the list.</summary>
    public required Func<SceneObject> Panel { get; init; }

    /// <summary>Makes a row of the list; the second value tells whether it is the chosen one.</summary>
    public required Func<DropDownOption, bool, SceneObject> Row { get; init; }

    public int Index
    {
        get => index;
        set
        {
            bool isNew = index != value;
            SetQuietly(value);
            if (isNew && Owner != null)
                Changed?.Invoke(value);
        }
    }

    /// <summary>Selects an option without calling <c>Changed</c>.</summary>
    public void SetQuietly(int value)
    {
        index = value;
        if (Options.ElementAtOrDefault(value) is not { } option || Owner == null)
            return;
        if (Owner.FindChild("Text")?.Find<Label>() is { } label)
            label.Text = option.Text;
        if (Owner.FindChild("Picture")?.Find<Image>() is { } image)
        {
            image.Picture = option.Picture;
            image.Enabled = option.Picture != null;
        }
    }

    protected internal override void Created() => SetQuietly(index);

    protected internal override void Deactivated()
    {
        base.Deactivated();
        Close();
    }

    void IClickable.Clicked(Press press)
    {
        if (!IsUsable)
            return;
        list = new(this);
        open = this;
    }

    // Escape closes the list, and nothing below it.
    internal static void ReadKeys()
    {
        if (open != null && Input.Take(Keys.Escape))
            open.Close();
    }

    internal static void Reset() => open = null;

    internal void Choose(int option)
    {
        Close();
        Index = option;
    }

    internal void Close()
    {
        list?.Close();
        list = null;
        if (open == this)
            open = null;
    }
}
