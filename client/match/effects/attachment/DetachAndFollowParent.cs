// Detaches from its parent but keeps following its position, so that emitted particles neither rotate nor vanish with the parent.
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
