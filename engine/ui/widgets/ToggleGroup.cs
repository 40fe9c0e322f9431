namespace Engine;

/// <summary>Of the toggles below it at most one is on, which a click leaves on.</summary>
public sealed class ToggleGroup : Component
{
    internal void Choose(Toggle chosen, bool isQuiet)
    {
        foreach (var toggle in Owner.FindAllBelow<Toggle>(withInactive: true))
            if (toggle != chosen)
                toggle.Set(false, isQuiet);
    }
}
