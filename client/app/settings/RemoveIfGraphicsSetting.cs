// Destroys its object when high graphics are off. It returns only when its scene is loaded again.
public sealed class RemoveIfGraphicsSetting : Component
{
    protected override void FirstStep() => Check();

    protected override void SceneLoaded(string scene) => Check();

    void Check()
    {
        if (!QuorvaleSettings.IsHighGraphicsMode())
            Owner.Destroy();
    }
}
