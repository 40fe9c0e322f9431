namespace Engine;

/// <summary>From where an image is filled when it shows only a share.</summary>
public enum ImageFill
{
    Left,
    Right,
    Bottom,
    Top,

    /// <summary>Round the middle, beginning at the top.</summary>
    Clockwise,
    CounterClockwise,
}
