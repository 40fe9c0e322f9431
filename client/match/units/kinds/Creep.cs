// Creeps of the lanes and monsters of the woods.
public class Creep : Unit
{
    // Half transparent, so that a fight over many corpses stays readable.
    static readonly Color dead = Color.Parse("#CFC8DA").Fade(0.45f);

    // The skin for creeps that are not on the player's side.
    public string enemySkin = "enemy";

    protected override Color DeadColor => dead;

    // Quieter than a legend's, because many fall.
    protected override void DeathSoundTrigger() =>
        SoundManager.PlayRandomClip(deathSounds, Owner.Position, volumeModifier: 0.5f, mixerGroup: SoundManager.MIXER_GROUP.SFX);

    protected override void FirstStep()
    {
        if (!isOwnedByUser && skeletalAnimation?.Skeleton.Model.FindSkin(enemySkin) != null)
            skeletalAnimation.Skeleton.Skin = enemySkin;
        base.FirstStep();
    }
}
