// The stand animations of a legend's model in menus.
static class StandAnimations
{
    const float LatestStart = 3;

    // One of those that the legend uses in a match.
    public static string Pick(Champion legend) => Dice.Pick(AssetCache.GetLegendPrefab(legend)?.Find<Unit>()?.standAnimations ?? ["Stand"]);

    public static void Start(Skeleton figure, string animation)
    {
        figure.Set(0, animation, loops: true)?.Time = Dice.Between(0, LatestStart);
        figure.Advance(Time.Step);
    }
}
