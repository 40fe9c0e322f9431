namespace Engine;

/// <summary>How large an element wants to be in a row, a column or its own <c>Fit</c>. In a direction in which this says nothing, it keeps the size of its place.</summary>
public sealed class Sizing : Component
{
    public Vector2 Min
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Where there is no room for it, the element shrinks down to <c>Min</c>. Absent: its content, if that has a size.</summary>
    public Vector2 Preferred
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Its share of the room that is left over.</summary>
    public Vector2 Flexible
    {
        get;
        set => Change(ref field, value);
    }

    void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        Layout.Changed(Owner);
    }

    // What an element wants in one direction. Only sizes that are not those of its place are set by the layout.
    internal readonly record struct Wish(float Min, float Preferred, float Flexible, bool IsSet);

    internal static Wish Of(SceneObject element, int axis)
    {
        var content = element.Find<IFitting>();
        bool fits = content?.Fits(axis) ?? false;
        float size = fits ? content!.ContentSize(axis) : 0;
        if (element.Find<Sizing>() is { } own && (own.Min[axis] > 0 || own.Preferred[axis] > 0 || own.Flexible[axis] > 0))
        {
            float preferred = own.Preferred[axis] > 0 ? own.Preferred[axis] : size;
            return new(own.Min[axis], MathF.Max(own.Min[axis], preferred), own.Flexible[axis], true);
        }
        if (!fits)
            size = element.Place!.Size[axis];
        return new(size, size, 0, fits);
    }
}
