namespace Engine;

/// <summary>The side from which a partly shown image is filled.</summary>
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
