// Sets her arrows on fire for a while. The flame is out from one shot until the next arrow is on the string.
public sealed class ElvenArcher : Unit
{
    const float NextArrow = 0.8f;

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
        After(NextArrow, TurnOnFireEffect);
    }

    void TurnOnFireEffect() => arrowInHand?.TurnOnFire();
}
