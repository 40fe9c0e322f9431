// Leaves its parent and still goes where that goes, so that what it emits is neither turned nor lost with it.
public sealed class DetachAndFollowParent : Component
{
    SceneObject? positionInParentToFollow;

    protected override void FirstStep()
    {
        positionInParentToFollow = new("anchor") { LocalPosition = Owner.LocalPosition };
        Owner.Parent?.Add(positionInParentToFollow);
        Owner.SetParent(null);
        Owner.Find<Drawable>()?.Enabled = true;
    }

    protected override void Step()
    {
        if (positionInParentToFollow.Exists())
            Owner.Position = positionInParentToFollow.Position;
        else
            Owner.Find<Particles>()?.Stop();
    }
}
