// Where a spell's button is let go to cast nothing. It swells while the pointer is over it.
public sealed class CancelCast : Component
{
    const float Swelling = 1.2f;

    public bool IsHighlighted { get; private set; }

    public void Activate() => Highlight(true);

    public void Deactivate() => Highlight(false);

    // The press began on a button, so this area is never told that the pointer is over it.
    public void Watch(Press press)
    {
        if (Owner.Rect.Contains(press.In(Owner)))
            Activate();
        else
            Deactivate();
    }

    protected override void Activated() => Deactivate();

    void Highlight(bool isOn) => (IsHighlighted, Owner.LocalScale) = (isOn, new(isOn ? Swelling : 1));
}
