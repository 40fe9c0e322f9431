// Changes to the interface that the server or a level orders.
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

    // What they may name.
    public SceneObject[] modifiableInterfaceElements = [];

    // Those that stay in force, whatever the interface does itself.
    readonly Dictionary<SceneObject, InterfaceModification> interfaceModifications = [];

    public void AddInterfaceModification(string element, InterfaceModification modification, bool sustain, float delay) =>
        Run(Modify(element, modification, sustain, delay));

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

    public SceneObject? FindInterfaceElement(string name) => Array.Find(modifiableInterfaceElements, element => element.Name == name);

    protected override void LateStep()
    {
        foreach (var (element, modification) in interfaceModifications)
            ModifyInterface(element, modification);
    }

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
                element.Active = true;
                element.FindBelow<Button>()?.IsInteractable = false;
                break;
            case InterfaceModification.ENABLED:
                element.FindBelow<Button>()?.IsInteractable = true;
                break;
        }
    }
}
