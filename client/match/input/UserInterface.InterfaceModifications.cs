// Interface changes requested by the server or a level.
public sealed partial class UserInterface
{
    public enum InterfaceModification
    {
        SHOW,
        HIDE,
        HIGHLIGHT,
        POINT_AT,
        DISABLED,
        ENABLED,
        POINT_AT_THUMB,
    }

    // The elements that a modification can refer to by name.
    public SceneObject[] modifiableInterfaceElements = [];

    // Sustained modifications, reapplied every frame to override the interface's own changes.
    readonly Dictionary<SceneObject, InterfaceModification> interfaceModifications = [];

    public void AddInterfaceModification(string element, InterfaceModification modification, bool sustain, float delay) =>
        Run(Modify(element, modification, sustain, delay));

    /// <summary>
    /// The name is looked up after the delay, so the element only has to be listed by then. An
    /// unknown name changes nothing.
    /// </summary>
    IEnumerable<Wait> Modify(string name, InterfaceModification modification, bool sustain, float delay)
    {
        if (delay > 0)
            yield return Wait.Seconds(delay);
        if (FindInterfaceElement(name) is not { } element)
            yield break;
        ModifyInterface(element, modification);
        if (sustain)
            interfaceModifications[element] = modification;
        else
            interfaceModifications.Remove(element);
    }

    // Also takes away a hand that a tip sustains.
    public void StopPointing()
    {
        // Removing entries during the loop is allowed: a Dictionary's Remove does not invalidate
        // its enumerator. Disabling the hand alone would not last, as LateStep would point again.
        foreach (var (element, modification) in interfaceModifications)
            if (modification == InterfaceModification.POINT_AT)
                interfaceModifications.Remove(element);
        pointAtInterface?.Disable();
    }

    public SceneObject? FindInterfaceElement(string name) => Array.Find(modifiableInterfaceElements, element => element.Name == name);

    protected override void LateStep()
    {
        foreach (var (element, modification) in interfaceModifications)
            ModifyInterface(element, modification);
    }

    /// <summary>
    /// Runs again each frame for sustained changes, so a case here must bear repeating without
    /// adding up.
    /// </summary>
    void ModifyInterface(SceneObject element, InterfaceModification modification)
    {
        switch (modification)
        {
            case InterfaceModification.SHOW:
                element.Active = true;
                break;
            case InterfaceModification.HIDE:
                element.Active = false;
                break;
            case InterfaceModification.POINT_AT or InterfaceModification.POINT_AT_THUMB:
                pointAtInterface?.PointAtUserInterface(element, isThumb: modification == InterfaceModification.POINT_AT_THUMB);
                break;
            case InterfaceModification.DISABLED:
                // A disabled element is shown but cannot be pressed, so this also undoes an
                // earlier HIDE. ENABLED leaves visibility alone: a hidden element stays hidden
                // until SHOW.
                element.Active = true;
                // An element without a button is still shown, and the assignment is skipped.
                element.FindBelow<Button>()?.IsInteractable = false;
                break;
            case InterfaceModification.ENABLED:
                element.FindBelow<Button>()?.IsInteractable = true;
                break;
        }
    }
}
