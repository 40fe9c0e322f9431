// What happens where it lands, and how it goes.
public partial class Projectile
{
    const float HitDepth = 0.008f;

    // Hits of creeps look smaller.
    const float CreepHitScale = 0.9f;

    // The server turns it to another unit; most kinds fly on.
    public virtual void NewTarget(Unit newTarget) { }

    public virtual void NewTarget(Vector2 newTarget) => endPosition = newTarget;

    // Every frame with the share of the way that is done. The unit is absent when there is none, or none any more.
    protected virtual void Impact(Unit? unit, float share)
    {
        if (share < 1)
            return;
        unit?.Impact(damage);
        PlayDamageEffect();
        PlayHitSound();
        Remove(false);
    }

    protected virtual void PlayDamageEffect()
    {
        if (!shouldPlayHitEffect)
            return;
        var effect = isUnitSkinEffect
            ? EffectsManager.GetUnitEffect(sourceUnit, hitEffectName, true)
            : EffectsManager.GetGeneralEffect(hitEffectName);
        if (effect == null)
            return;
        effect.Position = Owner.Position - new Vector3(0, 0, HitDepth);
        if (sourceUnit.Exists() && sourceUnit.IsMinion() && effect.Children.Count > 0)
            effect.Children[0].LocalScale *= CreepHitScale;
    }

    // The source's own sound is heard at the source, the general one where it lands.
    protected void PlayHitSound()
    {
        if (sourceUnit.Exists() && sourceUnit.assetCache.Exists())
            SoundManager.PlayUnitSound(
                sourceUnit,
                hitSound,
                new(sourceUnit.position, 0),
                hitSoundModifier,
                true,
                SoundPriority,
                SoundManager.MIXER_GROUP.SFX,
                true
            );
        PlaySound(hitSound, hitSoundModifier);
    }

    public void Remove(bool hasDamageEffect)
    {
        if (hasBeenRemoved)
            return;
        hasBeenRemoved = true;
        if (Game.instance.Exists() && Game.instance.projectiles.GetValueOrDefault(id) == this)
            Game.instance.projectiles.Remove(id);
        if (hasDamageEffect)
            PlayDamageEffect();
        RemoveTrail();
        RemoveMain();
    }

    protected virtual void RemoveTrail()
    {
        for (int i = 0; i < trail?.Children.Count; i++)
            trail.Children[i].Find<Particles>()?.Stop(withChildren: false);
    }

    // Its trail fades where it ended; then the copy is free for the next shot.
    protected virtual void RemoveMain()
    {
        Show(false);
        Enabled = false;
        ObjectPoolable.RemoveAfter(this, trail == null ? 0 : trailBonusLifeLength);
    }
}
