namespace Engine;

/// <summary>The base of interactive elements. It swaps its element's image to match its state.</summary>
/// <remarks>
/// For "tab.svg" it uses "tab-hover.svg", "-pressed", "-selected", "-focus", "-error" or "-disabled", where those exist. Without a
/// picture for it, an element rises a little under the pointer.
/// </remarks>
public abstract class Widget : Component, IPressable, IHoverable
{
    const float ContentDrop = 3,
        Rise = 3,
        PressSeconds = 0.06f,
        ReleaseSeconds = 0.12f,
        HoverSeconds = 0.08f;

    [NotCloned]
    Press? press;

    [NotCloned]
    bool isHovered,
        wasSeen;

    WidgetState shown;
    bool looksPushed,
        isRaised;
    float squeezedAt,
        raisedAt;

    /// <summary>When false the widget is shown as disabled and ignores input. Independent of <c>Enabled</c>.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>Disables it while what it started is still under way, whatever <c>IsInteractable</c> is set to meanwhile.</summary>
    public bool IsBusy { get; set; }

    internal bool IsUsable => IsInteractable && !IsBusy;

    /// <summary>How small it gets while it is pressed. At 1 it never moves.</summary>
    public float PressedScale { get; set; } = 0.96f;

    /// <summary>Called on every change of state, for further visual changes.</summary>
    public Action<WidgetState>? StateChanged { get; set; }

    public WidgetState State =>
        !IsUsable ? WidgetState.Disabled
        : press is { IsDrag: false } && (isHovered || press.Pointer > 0) ? WidgetState.Pressed
        : OwnState is { } own ? own
        : isHovered ? WidgetState.Hover
        : WidgetState.Normal;

    // A state that does not depend on the pointer, such as selected or focused.
    private protected virtual WidgetState? OwnState => null;

    // The element whose image shows the state.
    private protected virtual SceneObject Face => Owner;

    public virtual void Pressed(Press press) => this.press = press;

    public virtual void Released(Press press) => this.press = null;

    void IHoverable.Entered() => isHovered = true;

    void IHoverable.Left() => isHovered = false;

    protected internal override void Deactivated()
    {
        press = null;
        isHovered = false;
        wasSeen = false;
    }

    // The current scale of the press animation.
    internal float CurrentScale
    {
        get
        {
            float t = Time.Real - squeezedAt;
            if (shown == WidgetState.Pressed)
                return 1 - (1 - PressedScale) * MathF.Min(t / PressSeconds, 1);
            if (squeezedAt == 0 || t > ReleaseSeconds)
                return 1;
            t /= ReleaseSeconds; // overshoots slightly on the way back
            return 1 - (1 - PressedScale) * (1 - t) * MathF.Cos(1.5f * MathF.PI * t);
        }
    }

    // How far it has risen under the pointer, in whole pixels, so that it stays sharp.
    internal float CurrentRise
    {
        get
        {
            float share = MathF.Min((Time.Real - raisedAt) / HoverSeconds, 1);
            return MathF.Round(Rise * (isRaised ? share : 1 - share) * Interface.Scale) / Interface.Scale;
        }
    }

    // How far the content moves down while the pressed picture is shown.
    internal float ContentOffset => looksPushed ? ContentDrop : 0;

    internal void UpdateLook()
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
        Picture? look = null;
        if (Face.Find<Image>() is { Picture: { } picture } image)
        {
            look = PictureFor(state, picture.Path);
            looksPushed = state == WidgetState.Pressed && look != null;
            if (state == WidgetState.Pressed)
                look ??= PictureFor(OwnState ?? WidgetState.Hover, picture.Path);
            if (isNew)
                image.Override = look;
            else
                image.FadeTo(look, isPress ? 0 : HoverSeconds);
        }
        bool rises = state == WidgetState.Hover && look == null && PressedScale < 1;
        if (rises != isRaised)
            (isRaised, raisedAt) = (rises, Time.Real);
        if (StateChanged != null)
            World.Guard(this, c => ((Widget)c).StateChanged!(((Widget)c).shown));
    }

    static Picture? PictureFor(WidgetState state, string path)
    {
        path = $"{Path.ChangeExtension(path, null)}-{state.ToString().ToLowerInvariant()}.svg";
        return Resources.Exists(path) ? Pictures.Get(path) : null;
    }
}
