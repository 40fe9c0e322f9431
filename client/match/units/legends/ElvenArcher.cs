// Her fire arrow's flame goes out with each shot and relights when the next arrow is nocked.
public sealed class ElvenArcher : Unit
{
    const float RelightDelay = 0.8f;

    // On the tip of her arrow while it burns.
    public FireArrowInHandEffect? arrowInHand;

    public void AddFireTipEffect(FireArrowInHandEffect arrow) => arrowInHand = arrow;

    public void RemoveFireTipEffect() => arrowInHand = null;

    protected override void BasicAttackSoundEvent() =>
        PlayOwnSound(HasStatusEffect("elvenArcherBurnActivated") ? "ArcherFireArrowShot" : "BasicAttack", 0.6f);

    public override void Attack(float speed, int targetID)
    {
        base.Attack(speed, targetID);
        if (!arrowInHand.Exists())
            return;
        arrowInHand.TurnOffFire();
        Cancel(TurnOnFireEffect);
        After(RelightDelay, TurnOnFireEffect);
    }

    void TurnOnFireEffect() => arrowInHand?.TurnOnFire();
}
