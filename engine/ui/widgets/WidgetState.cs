namespace Engine;

/// <summary>The visual state of a widget.</summary>
public enum WidgetState
{
    Normal,
    Hover,
    Pressed,

    /// <summary>A toggle that is on.</summary>
    Selected,

    /// <summary>A text field that has the focus.</summary>
    Focus,

    /// <summary>A text field whose text is invalid.</summary>
    Error,
    Disabled,
}
