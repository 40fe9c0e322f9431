namespace Engine;

/// <summary>Something to use with the pointer. It dresses the image on its element for its state: in place of "tab.svg" in "tab-hover.svg", "-pressed", "-selected", "-focus", "-error" or "-disabled", as far as there are such pictures.</summary>
public abstract class Widget : Component, IPressable, IHoverable
{
    const float ContentDrop = 3,
        PressSeconds = 0.06f,
        ReleaseSeconds = 0.12f,
        HoverSeconds = 0.08f;

    [NotCloned]
    Press? press;

    [NotCloned]
    bool isHovered,
        wasSeen;

    WidgetState shown;
    bool looksPushed;
    float squeezedAt;

    /// <summary>Without it the widget is seen but does nothing. Apart from that, <c>Enabled</c> is the component's own switch.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>How small it gets while it is pressed.</summary>
    public float PressedScale { get; set; } = 0.96f;

    /// <summary>Called with every new state, for what more is to change with it.</summary>
    public Action<WidgetState>? StateChanged { get; set; }

    public WidgetState State =>
        !IsInteractable ? WidgetState.Disabled
        : press is { IsDrag: false } && (isHovered || press.Pointer > 0) ? WidgetState.Pressed
        : OwnState is { } own ? own
        : isHovered ? WidgetState.Hover
        : WidgetState.Normal;

    // What it is in by itself, whatever the pointer does.
    private protected virtual WidgetState? OwnState => null;

    public virtual void Pressed(Press press) => this.press = press;

    public virtual void Released(Press press) => this.press = null;

    void IHoverable.Entered() => isHovered = true;

    void IHoverable.Left() => isHovered = false;

    protected internal override void Deactivated() => (press, isHovered, wasSeen) = (null, false, false);

    // The size that its picture has just now.
    internal float Squeeze
    {
        get
        {
            float t = Time.Real - squeezedAt;
            if (shown == WidgetState.Pressed)
                return 1 - (1 - PressedScale) * MathF.Min(t / PressSeconds, 1);
            if (squeezedAt == 0 || t > ReleaseSeconds)
                return 1;
            t /= ReleaseSeconds; // a little too large on its way back
            return 1 - (1 - PressedScale) * (1 - t) * MathF.Cos(1.5f * MathF.PI * t);
        }
    }

    // How far the content moves down with a picture of a button that is pushed in.
    internal float Sink => looksPushed ? ContentDrop : 0;

    internal void Dress()
    {
        var state = State;
        bool isNew = !wasSeen;
        wasSeen = true;
        if (state == shown)
            return;
        bool isPress = state == WidgetState.Pressed || shown == WidgetState.Pressed;
        if (isPress)
            squeezedAt = Time.Real;
        shown = state;
        if (Owner.Find<Image>() is { Picture: { } picture } image)
        {
            var look = PictureFor(state, picture.Path);
            looksPushed = state == WidgetState.Pressed && look != null;
            if (state == WidgetState.Pressed)
                look ??= PictureFor(OwnState ?? WidgetState.Hover, picture.Path);
            if (isNew)
                image.Override = look;
            else
                image.Dress(look, isPress ? 0 : HoverSeconds);
        }
        if (StateChanged != null)
            World.Guard(this, c => ((Widget)c).StateChanged!(((Widget)c).shown));
    }

    static Picture? PictureFor(WidgetState state, string path)
    {
        path = $"{Path.ChangeExtension(path, null)}-{state.ToString().ToLowerInvariant()}.svg";
        return Resources.Exists(path) ? Pictures.Get(path) : null;
    }
}
