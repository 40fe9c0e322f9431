// Impact and removal.
public partial class Projectile
{
    protected const float HitDepth = 0.008f;

    // In front of the unit that was hit, or of everything on the ground.
    const float InFrontOfUnit = 0.01f,
        InFrontOfAll = -1;

    const float CreepHitScale = 0.9f;

    // Called when the server redirects it to another unit. Most projectiles ignore this.
    public virtual void NewTarget(Unit newTarget) { }

    public virtual void NewTarget(Vector2 newTarget) => endPosition = newTarget;

    // Called every frame with the fraction of the distance covered. `unit` is null if there is no target or it is gone.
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

    // For hits that look different every time: turned at random, and always in front of the unit.
    protected void PlaceAtHit(SceneObject effect, Unit? unit)
    {
        effect.Position = new(Owner.X, Owner.Y, unit == null ? InFrontOfAll : unit.Owner.Position.Z - InFrontOfUnit);
        effect.LocalAngle = Dice.Whole(0, 360);
    }

    // One of the source unit's own sounds, at the projectile.
    protected void PlayUnitSound(string sound, float volume) =>
        SoundManager.PlayUnitSound(
            sourceUnit,
            sound,
            Owner.Position,
            volume,
            onlyIfOnScreen: true,
            mixerGroup: SoundManager.MIXER_GROUP.SFX
        );

    // The source unit's own hit sound plays at that unit, the general one at the point of impact.
    protected void PlayHitSound()
    {
        if (sourceUnit.Exists() && sourceUnit.assetCache.Exists())
            SoundManager.PlayUnitSound(
                sourceUnit,
                hitSound,
                new(sourceUnit.position, 0),
                hitSoundModifier,
                onlyIfOnScreen: true,
                priority: SoundPriority,
                SoundManager.MIXER_GROUP.SFX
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

    protected virtual void RemoveTrail() => trail?.StopParticles();

    // The object returns to the pool only after its trail has faded.
    protected virtual void RemoveMain()
    {
        Show(false);
        Enabled = false;
        ObjectPoolable.RemoveAfter(this, trail == null ? 0 : trailBonusLifeLength);
    }
}
