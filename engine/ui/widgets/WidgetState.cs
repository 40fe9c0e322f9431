namespace Engine;

public enum WidgetState
{
    Normal,
    Hover,
    Pressed,

    /// A toggle that is on.
    Selected,

    /// A text field that takes the keys.
    Focus,

    /// A text field whose text cannot stay so.
    Error,
    Disabled,
}
