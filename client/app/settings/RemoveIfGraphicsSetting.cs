// On a thing that slow machines can do without. It is back when its scene is built anew with high graphics.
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
