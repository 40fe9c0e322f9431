// Makes the "_Low" variants of effects, with a third of the particles, for players who switch high effect quality off.
static class LowQuality
{
    const int Fewer = 3;

    // Effects with only a few particles have no such variant.
    public static bool Differs(SceneObject effect) =>
        effect.FindAllBelow<Particles>(withInactive: true).Exists(cloud => cloud.Settings.Most > Fewer);

    public static SceneObject Of(SceneObject effect)
    {
        var low = effect.Clone();
        low.Name += "_Low";
        low.Find<ObjectPoolable>()?.initialNumberInPool = 0;
        foreach (var cloud in low.FindAllBelow<Particles>(withInactive: true))
            if (cloud.Settings.Most > Fewer)
                cloud.Settings = cloud.Settings with
                {
                    Rate = cloud.Settings.Rate / Fewer,
                    Bursts = [.. cloud.Settings.Bursts.Select(burst => (burst.At, burst.Fewest / Fewer, burst.Most / Fewer))],
                };
        return low;
    }
}
