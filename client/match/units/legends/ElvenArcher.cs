// Her fire arrow's flame goes out with each shot and relights when the next arrow is nocked.
public sealed class ElvenArcher : Unit
{
    const float RelightDelay = 0.8f;

    public enum SkinType
    {
        Classic,
        Metal,
        Torch,
        LivingFlame,
        OceanBlue,
    }

    public SkinType skin;

    // Without a foe in sight she carries her bow at her side.
    public string customTownStand = "Stand",
        customTownWalk = "Run";

    // On the tip of her arrow while it burns.
    public FireArrowInHandEffect? arrowInHand;

    public void AddFireTipEffect(FireArrowInHandEffect arrow) => arrowInHand = arrow;

    public void RemoveFireTipEffect() => arrowInHand = null;

    public override void StandInTown(bool force) => PlayCustomStand(customTownStand, force);

    public override void WalkInTown(float animationSpeed) => PlaySkeletalAnimation(customTownWalk, loop: true, speed: animationSpeed);

    protected override void BasicAttackSoundEvent() =>
        PlayOwnSound(HasStatusEffect("elvenArcherBurnActivated") ? "ArcherFireArrowShot" : "BasicAttack", 0.6f);

    public override void Attack(float speed, int targetID)
    {
        base.Attack(speed, targetID);
        if (!arrowInHand.Exists())
            return;
        arrowInHand.TurnOffFire();
        After(RelightDelay, TurnOnFireEffect);
    }

    void TurnOnFireEffect() => arrowInHand?.TurnOnFire();
}
