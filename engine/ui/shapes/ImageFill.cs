namespace Engine;

/// From where an image is filled when it shows only a share.
public enum ImageFill
{
    Left,
    Right,
    Bottom,
    Top,

    /// Round the middle, beginning at the top.
    Clockwise,
    CounterClockwise,
}
