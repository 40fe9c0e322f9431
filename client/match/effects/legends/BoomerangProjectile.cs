// Bursts where it lands, waits there unseen, and comes home when the server calls it.
public sealed class BoomerangProjectile : Projectile
{
    const float Homeward = 1.18f;

    // The cards are back together a moment before it leaves.
    const float Gathering = 0.25f;

    bool playedEffect,
        isOnReturn;

    // Seconds for which the burst stays open, and its radius.
    float returnDelay,
        burstRadius;

    public override void Init(in FlightPlan plan, Fields? data = null)
    {
        base.Init(plan, data);
        (playedEffect, isOnReturn) = (false, false);
        returnDelay = data?.Has("rD") == true ? data.Float("rD") - Gathering : 1;
        burstRadius = data?.Has("bR") == true ? data.Float("bR") : 1;
    }

    // As far in a second up the screen as to its side.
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
        (targetUnitId, isOnReturn, startPosition) = (newTarget.id, true, position);
        moveSpeed *= Homeward;
        Show(true);
        SoundManager.PlayUnitSound(sourceUnit, "CardReturn", Owner.Position, 0.4f, true, 128, SoundManager.MIXER_GROUP.SFX, true);
    }
}
