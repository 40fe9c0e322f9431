// Leaves something behind.
public sealed class SpawnEffectOnDestroy : Component
{
    public required SceneObject effect;

    protected override void Destroyed()
    {
        var copy = effect.Clone();
        (copy.LocalPosition, copy.LocalScale) = (Owner.Position, Owner.LocalScale);
        copy.Spawn();
    }
}
