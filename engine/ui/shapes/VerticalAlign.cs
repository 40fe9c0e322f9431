namespace Engine;

/// <summary>The vertical alignment of a label's text.</summary>
public enum VerticalAlign
{
    Top,
    Middle,
    Bottom,
}
