// The healer's bolt of light. Its hit effect goes on in the bolt's direction.
public sealed class HealerBasicAttackProjectile : Projectile
{
    protected override void PlayDamageEffect()
    {
        if (!shouldPlayHitEffect || EffectsManager.GetUnitEffect(sourceUnit, hitEffectName, true) is not { } effect)
            return;
        effect.Position = Owner.Position - new Vector3(0, 0, HitDepth);
        effect.LocalAngle = Owner.LocalAngle;
    }
}
