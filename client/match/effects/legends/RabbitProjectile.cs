// Jumps out of a hat and runs. No two rabbits are alike.
public sealed class RabbitProjectile : Projectile
{
    // Share of the way after which it is on the ground.
    const float Jump = 0.25f;

    // Of a hundred rabbits.
    const int Brown = 16,
        Huge = 5;

    // The most by which one is larger than usual. Huge ones are so three times more.
    const float RandomSize = 0.25f;

    public required Figure rabbit;

    public override void Init(in FlightPlan plan, Fields? data = null)
    {
        base.Init(plan, data);
        float size = 1 + Dice.Between(0, RandomSize) + (Dice.Whole(0, 100) < Huge ? 3 * RandomSize : 0);
        rabbit.Owner.LocalScale = new Vector3(plan.End.X >= plan.Start.X ? 1 : -1, 1, 1) * size;
        rabbit.Skeleton.Skin = Dice.Whole(0, 100) < Brown ? "brown" : "default";
        rabbit.Skeleton.Set(0, "Run", loops: true);
        rabbit.Skeleton.TimeScale = MathF.Min(plan.Speed + 0.3f, 2);
    }

    protected override float Height(float share, float landing)
    {
        float fallen = MathF.Min(share / Jump, 1);
        return startingZ * (1 - fallen * fallen) + fallen * (1 - fallen);
    }
}
