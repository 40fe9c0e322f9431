namespace Engine;

/// <summary>The position and size of an interface element within its parent's rectangle.</summary>
/// <remarks>
/// Anchors and pivot run from 0 (left, bottom) to 1 (right, top). With equal anchors <c>Size</c> is the element's size; otherwise it is
/// added to the distance between the anchors.
/// </remarks>
public sealed class Place
{
    Vector2 anchorMin = new(0.5f),
        anchorMax = new(0.5f),
        pivot = new(0.5f),
        offset,
        size;

    [NotCloned]
    internal SceneObject? owner;

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Reshape(ref anchorMin, value);
    }
    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Reshape(ref anchorMax, value);
    }

    /// <summary>The point of the element that is placed at <c>Offset</c> from the anchor; the centre of rotation and scaling.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => Reshape(ref pivot, value);
    }
    public Vector2 Offset
    {
        get => offset;
        set => Set(ref offset, value);
    }
    public Vector2 Size
    {
        get => size;
        set => Reshape(ref size, value);
    }

    void Reshape(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        Set(ref field, value);
        Layout.Changed(owner);
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        owner?.MarkMoved();
    }

    /// <summary>Fills the parent except for these margins.</summary>
    public static Place Fill(float left = 0, float top = 0, float right = 0, float bottom = 0) =>
        new()
        {
            AnchorMin = Vector2.Zero,
            AnchorMax = Vector2.One,
            Offset = new((left - right) / 2, (bottom - top) / 2),
            Size = new(-left - right, -top - bottom),
        };

    /// <summary>As high as the parent except for these margins. <c>x</c> is the distance from the centre to the right.</summary>
    public static Place FullHeight(float width, float x = 0, float top = 0, float bottom = 0) =>
        new()
        {
            AnchorMin = new(0.5f, 0),
            AnchorMax = new(0.5f, 1),
            Offset = new(x, (bottom - top) / 2),
            Size = new(width, -top - bottom),
        };

    // The nine anchors: x and y are the distances from that edge or corner inwards, from the centre to the right and up.
    public static Place TopLeft(float x, float y, float width, float height) => At(0, 1, x, -y, width, height);

    public static Place Top(float x, float y, float width, float height) => At(0.5f, 1, x, -y, width, height);

    public static Place TopRight(float x, float y, float width, float height) => At(1, 1, -x, -y, width, height);

    public static Place Left(float x, float y, float width, float height) => At(0, 0.5f, x, y, width, height);

    public static Place Center(float x, float y, float width, float height) => At(0.5f, 0.5f, x, y, width, height);

    public static Place Center(float width, float height) => Center(0, 0, width, height);

    public static Place Right(float x, float y, float width, float height) => At(1, 0.5f, -x, y, width, height);

    public static Place BottomLeft(float x, float y, float width, float height) => At(0, 0, x, y, width, height);

    public static Place Bottom(float x, float y, float width, float height) => At(0.5f, 0, x, y, width, height);

    public static Place BottomRight(float x, float y, float width, float height) => At(1, 0, -x, y, width, height);

    static Place At(float across, float up, float x, float y, float width, float height) =>
        new()
        {
            AnchorMin = new(across, up),
            AnchorMax = new(across, up),
            Pivot = new(across, up),
            Offset = new(x, y),
            Size = new(width, height),
        };
}
