namespace Engine;

/// On or off; its child "Mark" is shown while it is on. Below a `ToggleGroup` one of several.
public sealed class Toggle(Action<bool>? changed = null) : Widget, IClickable
{
    bool isOn;

    public Action<bool>? Changed { get; set; } = changed;

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            SetQuietly(value);
            if (Owner == null)
                return;
            Changed?.Invoke(value);
            if (value)
                Owner.FindAbove<ToggleGroup>()?.Choose(this);
        }
    }

    /// Without telling anybody.
    public void SetQuietly(bool value)
    {
        isOn = value;
        if (Owner?.FindChild("Mark") is { } mark)
            mark.Active = value;
    }

    protected internal override void Created() => SetQuietly(isOn);

    void IClickable.Clicked(Press press)
    {
        if (IsInteractable && !(isOn && Owner.FindAbove<ToggleGroup>() is { AllowsNone: false }))
            IsOn = !isOn;
    }

    private protected override WidgetState? OwnState => isOn ? WidgetState.Selected : null;
}
