/// <summary>Sits on the root of all that is drawn of the town, and switches it off while nobody can see it.</summary>
public sealed class FullScreenMenuOptimizer : Component
{
    public static FullScreenMenuOptimizer? instance;

    public void Optimize(bool isFullScreen) => Owner.Active = !isFullScreen;

    protected override void Created() => instance = this;

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }
}
