/// <summary>Shows whether a setting is on. What a press does is up to the button on the same element.</summary>
public sealed class MenuToggle : Component
{
    /// <summary>The knob. Its animator knows the way to "isOn" and back.</summary>
    public required SceneObject toggle;
    public required Image status;
    public required Picture activated,
        deactivated;

    public void SetToggle(bool isOn)
    {
        toggle.Find<Animator>()!.Set("isOn", isOn);
        status.Picture = isOn ? activated : deactivated;
    }
}
