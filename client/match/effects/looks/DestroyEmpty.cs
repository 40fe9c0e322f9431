// Goes with the last of its children.
public sealed class DestroyEmpty : Component
{
    protected override void Step()
    {
        if (Owner.Children.Count == 0)
            Owner.Destroy();
    }
}
