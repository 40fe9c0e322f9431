namespace Engine;

public enum WidgetState
{
    Normal,
    Hover,
    Pressed,

    /// <summary>A toggle that is on.</summary>
    Selected,

    /// <summary>A text field that takes the keys.</summary>
    Focus,

    /// <summary>A text field whose text cannot stay so.</summary>
    Error,
    Disabled,
}
