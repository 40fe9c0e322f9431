// Her basic attacks scatter leaves.
public sealed class PlanterGirl : Unit
{
    protected override SceneObject? GetDamageEffectPrefab() => EffectsManager.GetUnitEffect(this, "BasicAttackLeafSplash", true);
}
