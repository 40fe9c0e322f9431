// A pack of cards. It bursts where it lands, waits there invisibly, and flies back when the server gives it a new target.
public sealed class BoomerangProjectile : Projectile
{
    const float ReturnSpeedFactor = 1.18f,
        Volume = 0.4f;

    // The cards close this many seconds before the return flight.
    const float CloseTime = 0.04f;

    bool playedEffect,
        isOnReturn;

    // Seconds for which the cards stay spread out, and how far they fly.
    float returnDelay = 1,
        burstRadius = 1;

    // Its velocity on the ground.
    Vector2 dir;

    public override void Init(in FlightPlan plan, Fields? data = null)
    {
        base.Init(plan with { LongestFlight = float.PositiveInfinity }, data);
        ranEndPos = default; // it flies to the very middle
        playedEffect = false;
        isOnReturn = false;
        returnDelay = data?.Has("rD") == true ? data.Float("rD") - CloseTime : 1;
        burstRadius = data?.Has("bR") == true ? data.Float("bR") : 1;
    }

    // Unlike other projectiles, it is not slower vertically than horizontally.
    protected override Vector2 Pace(Vector2 direction) => dir = direction * moveSpeed;

    protected override void Impact(Unit? unit, float share)
    {
        if (share < 1)
            return;
        if (isOnReturn)
            Remove(false);
        else if (!playedEffect)
        {
            playedEffect = true;
            PlayDamageEffect();
            PlayHitSound();
            Show(false);
            RemoveTrail();
        }
    }

    protected override void PlayDamageEffect()
    {
        if (!shouldPlayHitEffect || !sourceUnit.Exists())
            return;
        var burst = EffectsManager.GetUnitEffect(sourceUnit, hitEffectName, true);
        PlayImplosionSound();
        burst?.Position = Owner.Position;
        burst?.Find<ProjectileBurstImplosion>()?.Setup(burstRadius, returnDelay, dir, this);
    }

    // The cards fly apart or come together.
    public void PlayImplosionSound() => PlayUnitSound("CardBurst", Volume);

    public override void NewTarget(Unit newTarget)
    {
        targetUnitId = newTarget.id;
        isOnReturn = true;
        startPosition = position;
        Show(true);
        trail?.Active = false; // so that it begins anew
        trail?.Active = true;
        PlayUnitSound("CardReturn", Volume);
        moveSpeed *= ReturnSpeedFactor;
    }
}
