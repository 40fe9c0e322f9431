// Spawns an effect where its object is destroyed.
public sealed class SpawnEffectOnDestroy : Component
{
    public required SceneObject effect;

    protected override void Destroyed()
    {
        var copy = effect.Clone();
        copy.LocalPosition = Owner.Position;
        copy.LocalScale = Owner.LocalScale;
        copy.Spawn();
    }
}
