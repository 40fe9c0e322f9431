// A cannonball. There are volleys of them, so each explodes softly.
public sealed class CannonManProjectile : Projectile
{
    const float ExplosionVolume = 0.2f;

    protected override void PlayDamageEffect()
    {
        var explosion = sourceUnit.Exists()
            ? EffectsManager.GetUnitEffect(sourceUnit, "Cannonball Explosion", true)
            : EffectsManager.GetGeneralEffect(hitEffectName);
        PlayUnitSound("CannonExplosion", ExplosionVolume);
        explosion?.Position = Owner.Position;
    }
}
