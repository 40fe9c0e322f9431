namespace Engine;

/// <summary>Scrolls its child "Content" by dragging or with the wheel, with inertia.</summary>
public sealed partial class ScrollView : Component, IDraggable, IWheelable
{
    [NotCloned]
    Vector2? seen;

    public SceneObject Content =>
        field ??= Owner.FindChild("Content") ?? throw new InvalidOperationException($"{this} has no child \"Content\"");

    public bool IsHorizontal { get; set; }
    public bool IsVertical { get; set; } = true;

    /// <summary>Whether it can be pulled a little beyond its ends.</summary>
    public bool IsElastic { get; set; } = true;

    /// <summary>Called with each new position, whatever moved it.</summary>
    public Action<Vector2>? Changed { get; set; }

    /// <summary>From (0, 0), where the content's lower left corner shows, to (1, 1), its upper right one.</summary>
    public Vector2 Position
    {
        get => Vector2.Clamp(new(ShareOf(0, 0), ShareOf(1, 1)), Vector2.Zero, Vector2.One);
        set => Content.Place!.Offset += (Position - Vector2.Clamp(value, Vector2.Zero, Vector2.One)) * Vector2.Max(Hidden, Vector2.Zero);
    }

    float ShareOf(int axis, float withoutRoom) =>
        Hidden[axis] <= 0 ? withoutRoom : (Owner.Rect.Min[axis] - ContentRect.Min[axis]) / Hidden[axis];

    // In this element's space.
    Box ContentRect
    {
        get
        {
            var scale = Content.LocalScale.AsVector2();
            return new(Content.LocalPosition.AsVector2() + Content.Rect.Min * scale, Content.Size * scale);
        }
    }

    // How much larger the content is.
    internal Vector2 Hidden => ContentRect.Size - Owner.Size;

    protected internal override void Created()
    {
        if (Owner.Find<Shape>() == null)
            Owner.Add(new TouchArea()); // it can also be dragged between its items
    }

    protected internal override void LateStep()
    {
        if (!isHeld)
            GlideOn(Time.RealStep);
        var position = Position;
        if (seen != null && seen != position)
            Changed?.Invoke(position);
        seen = position;
    }
}
