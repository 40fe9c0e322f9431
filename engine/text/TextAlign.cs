namespace Engine;

/// <summary>The horizontal alignment of text.</summary>
public enum TextAlign
{
    Left,
    Center,
    Right,
}
