namespace Engine;

/// <summary>Arranges the element's active children that have a <c>Place</c>. Runs only when something has changed.</summary>
public abstract class Layout : Component, IFitting
{
    static bool isRunning;

    private protected readonly List<SceneObject> items = [];

    [NotCloned]
    Vector2? arrangedSize;

    /// <summary>Free room along the edges.</summary>
    public Margins Padding
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>How children are aligned in spare room: from (0, 0), lower left, to (1, 1), upper right.</summary>
    public Vector2 Align
    {
        get;
        set => Change(ref field, value);
    } = new(0, 1);

    public Fit Fit
    {
        get;
        set => Change(ref field, value);
    }

    private protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        arrangedSize = null;
        Changed(Owner);
    }

    // Invalidates all layouts above the element.
    internal static void Changed(SceneObject? element)
    {
        if (isRunning)
            return;
        for (var at = element?.Parent; at != null; at = at.Parent)
            if (at.Find<Layout>() is { } layout)
                layout.arrangedSize = null;
    }

    internal void Update()
    {
        if (arrangedSize == Owner.Size)
            return;
        isRunning = true;
        try
        {
            FindItems();
            FitSize(Owner, this, 0);
            Arrange(0);
            FitSize(Owner, this, 1);
            Arrange(1);
            arrangedSize = Owner.Size;
        }
        finally
        {
            isRunning = false;
        }
    }

    void FindItems()
    {
        items.Clear();
        for (int i = 0; i < Owner.Children.Count; i++)
            if (Owner.Children[i] is { Active: true, Place: not null } child)
                items.Add(child);
    }

    // Sizes an element to its content, unless its parent's layout controls its size.
    internal static void FitSize(SceneObject element, IFitting content, int axis)
    {
        if (!content.Fits(axis) || element.Place is not { } place || element.Parent?.Find<Layout>() is { IsRunning: true })
            return;
        var size = place.Size;
        size[axis] += Sizing.Of(element, axis).Preferred - element.Size[axis];
        place.Size = size;
    }

    float IFitting.ContentSize(int axis)
    {
        FindItems();
        if (axis == 1)
            Arrange(0); // heights may depend on widths
        return Measure(axis) + Padding.Along(axis);
    }

    // The room that the children want, without the padding.
    private protected abstract float Measure(int axis);

    private protected abstract void Arrange(int axis);

    private protected float Room(int axis) => Owner.Size[axis] - Padding.Along(axis);

    // The alignment along an axis, with 0 at the left or the top.
    private protected float Alignment(int axis) => axis == 0 ? Align.X : 1 - Align.Y;

    // `start` counts from the upper left corner, inside the padding.
    private protected void Put(SceneObject item, int axis, float start, float size, bool setsSize)
    {
        var place = item.Place!;
        var low = place.AnchorMin;
        var high = place.AnchorMax;
        var offset = place.Offset;
        var extent = place.Size;
        low[axis] = high[axis] = axis;
        offset[axis] = axis == 0 ? Padding.Left + start + place.Pivot.X * size : -Padding.Top - start - (1 - place.Pivot.Y) * size;
        if (setsSize)
            extent[axis] = size;
        place.AnchorMin = low;
        place.AnchorMax = high;
        place.Offset = offset;
        place.Size = extent;
    }
}
