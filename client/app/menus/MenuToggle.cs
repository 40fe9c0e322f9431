/// <summary>Shows whether a setting is on. The button on the same element handles presses.</summary>
public sealed class MenuToggle : Component
{
    /// <summary>The knob; its animator has the states "isOn" and "!isOn".</summary>
    public required SceneObject toggle;
    public required Image status;
    public required Picture activated,
        deactivated;

    public void SetToggle(bool isOn)
    {
        toggle.Find<Animator>()!.Set("isOn", isOn);
        status.Picture = isOn ? activated : deactivated;
    }

    /// <summary>Switches a setting over, stores it and shows it.</summary>
    public void Flip(ref bool isOn, Action<bool> store)
    {
        isOn = !isOn;
        store(isOn);
        SetToggle(isOn);
    }
}
