// Destroys its object once it has no children.
public sealed class DestroyEmpty : Component
{
    protected override void Step()
    {
        if (Owner.Children.Count == 0)
            Owner.Destroy();
    }
}
