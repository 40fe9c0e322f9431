namespace Engine;

/// <summary>The size that an element asks for in a row, a column or its own <c>Fit</c>.</summary>
/// <remarks>Along an axis on which all values are 0, the element keeps the size of its <c>Place</c>.</remarks>
public sealed class Sizing : Component
{
    public Vector2 Min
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

    // An element's size request along one axis. `IsSet` is false if the size comes from its `Place`; the layout then leaves it alone.
    internal readonly record struct Request(float Min, float Preferred, float Flexible, bool IsSet);

    internal static Request Of(SceneObject element, int axis)
    {
        var content = element.Find<IFitting>();
        bool fits = content?.Fits(axis) ?? false;
        float size = fits ? content!.ContentSize(axis) : 0;
        if (element.Find<Sizing>() is { } own && (own.Min[axis] > 0 || own.Flexible[axis] > 0))
            return new(own.Min[axis], MathF.Max(own.Min[axis], size), own.Flexible[axis], true);
        if (!fits)
            size = element.Place!.Size[axis];
        return new(size, size, 0, fits);
    }
}
