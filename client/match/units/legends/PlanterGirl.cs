// Her basic attacks scatter leaves.
public sealed class PlanterGirl : Unit
{
    public enum SkinType
    {
        Classic,
        Pumpkin,
        Autumn,
        Venation,
    }

    public SkinType skin;
    public string basicAttackEffect = "BasicAttackLeafSplash";

    /// <summary>
    /// Falls back to the general splash when the lookup finds no effect of her own under that name.
    /// </summary>
    protected override SceneObject? GetDamageEffectPrefab() =>
        EffectsManager.GetUnitEffect(this, basicAttackEffect, true) ?? EffectsManager.GetGeneralEffect("LegendSplash");
}
