namespace Engine;

/// <summary>Makes the toggles below it radio buttons: at most one is on, and clicking that one leaves it on.</summary>
public sealed class ToggleGroup : Component
{
    internal void Choose(Toggle chosen, bool isQuiet)
    {
        foreach (var toggle in Owner.FindAllBelow<Toggle>(withInactive: true))
            if (toggle != chosen)
                toggle.Set(false, isQuiet);
    }
}
