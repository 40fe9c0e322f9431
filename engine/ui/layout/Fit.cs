namespace Engine;

/// <summary>The axes along which an element is sized to its content.</summary>
[Flags]
public enum Fit
{
    None = 0,
    Width = 1,
    Height = 2,
    Both = Width | Height,
}
