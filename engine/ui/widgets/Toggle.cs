namespace Engine;

/// <summary>An on/off switch whose child "Mark" is shown while it is on. Below a <c>ToggleGroup</c> it is a radio button.</summary>
public sealed class Toggle(Action<bool>? changed = null) : Widget, IClickable
{
    bool isOn;

    public Action<bool>? Changed { get; set; } = changed;

    public bool IsOn
    {
        get => isOn;
        set => Set(value, isQuiet: false);
    }

    /// <summary>Sets the value without calling <c>Changed</c>.</summary>
    public void SetQuietly(bool value) => Set(value, isQuiet: true);

    internal void Set(bool value, bool isQuiet)
    {
        if (isOn == value)
            return;
        isOn = value;
        if (Owner == null)
            return;
        ShowMark();
        if (!isQuiet)
            Changed?.Invoke(value);
        if (value)
            Owner.FindAbove<ToggleGroup>()?.Choose(this, isQuiet);
    }

    void ShowMark() => Owner.FindChild("Mark")?.Active = isOn;

    protected internal override void Created() => ShowMark();

    void IClickable.Clicked(Press press)
    {
        if (IsUsable && !(isOn && Owner.FindAbove<ToggleGroup>() != null))
            IsOn = !isOn;
    }

    private protected override WidgetState? OwnState => isOn ? WidgetState.Selected : null;
}
