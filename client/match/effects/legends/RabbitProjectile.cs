// A rabbit that jumps out of a hat and runs to its target. Its size and colour are random.
public sealed class RabbitProjectile : Projectile
{
    // The fraction of the distance after which it has landed.
    const float Jump = 0.25f;

    // Chances in percent.
    const int BrownChance = 16,
        HugeChance = 5;

    const float TopPace = 2;

    public required Figure rabbit;

    // The smallest scale, and the largest random addition. Huge rabbits get three times the latter.
    public float startSize = 1,
        randomSize = 0.25f;

    public override void Init(in FlightPlan plan, Fields? data = null)
    {
        base.Init(plan, data);
        float size = startSize + Dice.Between(0, randomSize) + (Dice.Whole(0, 100) < HugeChance ? 3 * randomSize : 0);
        rabbit.Owner.LocalScale = new Vector3(plan.End.X >= plan.Start.X ? 1 : -1, 1, 1) * size;
        rabbit.Skeleton.Skin = Dice.Whole(0, 100) < BrownChance ? "brown" : "default";
        rabbit.Skeleton.Set(0, "Run", loops: true);
        rabbit.Skeleton.TimeScale = MathF.Min(plan.Speed + 0.3f, TopPace);
    }

    protected override float Height(float share, float landing)
    {
        float fallen = MathF.Min(share / Jump, 1);
        return startingZ * (1 - fallen * fallen) + fallen * (1 - fallen);
    }

    protected override void PlayDamageEffect()
    {
        EffectsManager.GetUnitEffect(sourceUnit, hitEffectName, true)?.Position = Owner.Position;
        PlayUnitSound(hitSound, 1);
    }
}
