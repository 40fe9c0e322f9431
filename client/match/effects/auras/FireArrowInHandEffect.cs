// Burns on the tip of an archer's arrow.
public sealed class FireArrowInHandEffect : Effect
{
    public required SceneObject fire;

    public override void Init(Fields data)
    {
        if (unit is not ElvenArcher archer)
            return;
        Owner.Find<FollowSkeletonBone>()?.Setup(archer.skeletalAnimation!.Skeleton.FindBone("arrowTip"), archer.skeletalAnimation.Owner);
        archer.AddFireTipEffect(this);
        TurnOnFire();
    }

    // The flame must not hang in the air when its archer is out of sight.
    protected override void Step()
    {
        if (unit is { IsDestroyed: true })
            Remove();
    }

    public void TurnOnFire() => fire.Active = true;

    public void TurnOffFire() => fire.Active = false;

    public override void Remove()
    {
        (unit as ElvenArcher)?.RemoveFireTipEffect();
        ObjectPoolable.RemoveAfter(this, 0);
    }
}
