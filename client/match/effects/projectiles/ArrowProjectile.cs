// An arrow or a thorn. Its hit effect is the archer's own.
public sealed class ArrowProjectile : Projectile
{
    const float InFrontOfArrow = 0.001f;

    // The hit effect when the archer is gone or out of sight.
    public string fallbackEffect = "RangedSplash";

    protected override void PlayDamageEffect()
    {
        if (!shouldPlayHitEffect)
            return;
        var effect = sourceUnit.Exists()
            ? EffectsManager.GetUnitEffect(sourceUnit, hitEffectName, true)
            : EffectsManager.GetGeneralEffect(fallbackEffect);
        effect?.Position = Owner.Position - new Vector3(0, 0, InFrontOfArrow);
    }
}
