namespace Engine;

/// Of the toggles below it at most one is on.
public sealed class ToggleGroup : Component
{
    /// Whether the one that is on can be switched off.
    public bool AllowsNone { get; set; }

    internal void Choose(Toggle chosen)
    {
        foreach (var toggle in Owner.FindAllBelow<Toggle>(withInactive: true))
            if (toggle != chosen)
                toggle.IsOn = false;
    }
}
