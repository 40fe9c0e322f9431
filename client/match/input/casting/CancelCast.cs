// The area where releasing a spell button cancels the cast. It grows while the pointer is over it.
public sealed class CancelCast : Component
{
    const float HighlightScale = 1.2f;

    public bool IsHighlighted { get; private set; }

    public void Activate() => Highlight(true);

    public void Deactivate() => Highlight(false);

    // The press began on a spell button, so this area gets no hover events of its own. It is hidden for a spell that has begun.
    public void Watch(Press press)
    {
        if (Owner.IsActive && Owner.Rect.Contains(press.In(Owner)))
            Activate();
        else
            Deactivate();
    }

    protected override void Activated() => Deactivate();

    void Highlight(bool isOn)
    {
        IsHighlighted = isOn;
        Owner.LocalScale = new(isOn ? HighlightScale : 1);
    }
}
