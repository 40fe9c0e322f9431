// The ground that the dragon's breath sets on fire.
public sealed class DragonGroundBurn : Component
{
    public void Setup(Vector3 location) => Owner.Position = location;

    public void Setup(Vector3 location, SceneObject newParent)
    {
        Owner.SetParent(newParent);
        Setup(location);
    }
}
