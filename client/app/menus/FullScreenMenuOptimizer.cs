/// <summary>Switches the town's scenery, its own object, off while a full-screen menu covers it.</summary>
public sealed class FullScreenMenuOptimizer : SingleComponent<FullScreenMenuOptimizer>
{
    public void Optimize(bool isFullScreen) => Owner.Active = !isFullScreen;
}
