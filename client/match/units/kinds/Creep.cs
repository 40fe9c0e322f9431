// Creeps of the lanes and monsters of the woods.
public class Creep : Unit
{
    // Half gone: a fight over many corpses must stay readable.
    static readonly Color dead = Color.Parse("#CFC8DA").Fade(0.45f);

    // Worn by those who are not the player's.
    public string enemySkin = "enemy";

    protected override Color DeadColor => dead;

    protected override void FirstStep()
    {
        if (!isOwnedByUser && skeletalAnimation?.Skeleton.Model.FindSkin(enemySkin) != null)
            skeletalAnimation.Skeleton.Skin = enemySkin;
        base.FirstStep();
    }
}
