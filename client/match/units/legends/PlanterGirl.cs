// Where she strikes, leaves fly.
public sealed class PlanterGirl : Unit
{
    protected override SceneObject? GetDamageEffectPrefab() => EffectsManager.GetUnitEffect(this, "BasicAttackLeafSplash", true);
}
