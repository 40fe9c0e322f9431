namespace Engine;

/// <summary>The rectangle of interface elements.</summary>
public sealed partial class SceneObject
{
    Place? place;
    Vector2 settledSize;

    /// <summary>Null for world objects.</summary>
    public Place? Place
    {
        get => place;
        set
        {
            if (place != null)
                place.owner = null;
            place = value;
            if (place != null)
                place.owner = this;
            MarkMoved();
        }
    }

    /// <summary>Width and height in canvas units, zero for world objects.</summary>
    public Vector2 Size
    {
        get
        {
            if (place != null)
                Settle();
            return settledSize;
        }
    }

    /// <summary>The rectangle in the element's own space, around its pivot.</summary>
    public Box Rect
    {
        get
        {
            var size = Size; // asked for once, as it may climb up to the canvas
            return place == null ? default : new(-place.Pivot * size, size);
        }
    }

    /// <summary>Lower left, upper left, upper right, lower right.</summary>
    public void WorldCorners(Span<Vector3> corners)
    {
        var rect = Rect;
        corners[0] = ToWorld(new(rect.Left, rect.Bottom, 0));
        corners[1] = ToWorld(new(rect.Left, rect.Top, 0));
        corners[2] = ToWorld(new(rect.Right, rect.Top, 0));
        corners[3] = ToWorld(new(rect.Right, rect.Bottom, 0));
    }

    // Invalidates the layouts above this element.
    void InvalidateLayout()
    {
        if (place != null)
            Layout.Changed(this);
    }

    // Works out size and position from the parent's rectangle.
    void Settle()
    {
        if (!isMoved)
            return;
        var p = place!;
        var around = parent?.Rect ?? default;
        var low = around.Min + around.Size * p.AnchorMin;
        var high = around.Min + around.Size * p.AnchorMax;
        settledSize = high - low + p.Size;
        var spot = low + (high - low) * p.Pivot + p.Offset;
        localPosition = new(spot, localPosition.Z);
    }
}
