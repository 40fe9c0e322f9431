/// Creeps of the lanes and monsters of the woods.
public class Creep : Unit
{
    static readonly Color dead = "#9A90A8";

    /// Worn by those who are not the player's.
    public string enemySkin = "enemy";

    protected override void FirstStep()
    {
        if (!isOwnedByUser && skeletalAnimation?.Skeleton.Model.FindSkin(enemySkin) != null)
            skeletalAnimation.Skeleton.Skin = enemySkin;
        base.FirstStep();
    }

    public override void Death()
    {
        base.Death();
        skeletalAnimation?.Color = dead;
    }
}
