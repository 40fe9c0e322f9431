// Bursts where it lands, waits there invisibly, and flies back when the server gives it a new target.
public sealed class BoomerangProjectile : Projectile
{
    const float ReturnSpeedFactor = 1.18f;

    // The burst closes this many seconds before the return flight.
    const float CloseTime = 0.25f;

    bool playedEffect,
        isOnReturn;

    // Seconds for which the burst stays open, and its radius.
    float returnDelay,
        burstRadius;

    public override void Init(in FlightPlan plan, Fields? data = null)
    {
        base.Init(plan, data);
        playedEffect = false;
        isOnReturn = false;
        returnDelay = data?.Has("rD") == true ? data.Float("rD") - CloseTime : 1;
        burstRadius = data?.Has("bR") == true ? data.Float("bR") : 1;
    }

    // Unlike other projectiles, it is not slower vertically than horizontally.
    protected override Vector2 Pace(Vector2 direction) => direction * moveSpeed;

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
        }
    }

    protected override void PlayDamageEffect()
    {
        if (EffectsManager.GetUnitEffect(sourceUnit, hitEffectName, true) is not { } burst)
            return;
        burst.Position = Owner.Position;
        burst.Find<ProjectileBurstImplosion>()?.Setup(burstRadius, returnDelay, sourceUnit!);
    }

    public override void NewTarget(Unit newTarget)
    {
        targetUnitId = newTarget.id;
        isOnReturn = true;
        startPosition = position;
        moveSpeed *= ReturnSpeedFactor;
        Show(true);
        SoundManager.PlayUnitSound(
            sourceUnit,
            "CardReturn",
            Owner.Position,
            0.4f,
            onlyIfOnScreen: true,
            mixerGroup: SoundManager.MIXER_GROUP.SFX
        );
    }
}
