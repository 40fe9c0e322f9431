/// Where a spell's button is let go to cast nothing.
public sealed class CancelCast : Component
{
    public bool IsHighlighted { get; private set; }

    /// The press began on a button, so this area is never told that the pointer is over it.
    public void Watch(Press press) => IsHighlighted = Owner.Rect.Contains(press.In(Owner));

    protected override void Activated() => IsHighlighted = false;
}
