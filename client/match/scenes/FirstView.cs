using Quorvale;

/// Draws what the player will see first, while the loading screen is still there.
static class FirstView
{
    /// Game units across the screen when a match begins.
    const float Width = 13.5f;

    /// What stands there beside the scenery.
    static readonly string[] ownBase = ["plaza-own", "core-base-own", "core-gem-own", "tower-back-own"];

    static SceneObject? battlefield;

    public static IEnumerable<Task> Prepare()
    {
        if (!Host.Current.HasWindow)
            return [];
        battlefield ??= BattlefieldScenery.Create();
        var map = new BattlefieldMap();
        bool isOnRight = Game.match?.TeamBUsers?.Exists(user => user.Key == State.profile.t?.Key) == true;
        var home = map.Buildings.First(building => building.Name == (isOnRight ? "core-enemy" : "core-own")).Place;
        var view = new Box(home - new Vector2(Width / 2), new(Width));
        float density = Host.Current.ScreenSize.X / Width;
        var scenery = map.Upright.Where(piece => view.Contains(piece.Place)).Select(piece => piece.Picture).Distinct();
        var things = ownBase.Select(BattlefieldMap.PictureOf).Concat(scenery);
        return
        [
            battlefield.Find<Ground>()!.Prepare(view, density),
            .. things.Select(thing => thing.Prepare(density / 100)),
            .. EffectArt.Prepare(density),
        ];
    }

    public static SceneObject TakeBattlefield()
    {
        var ready = battlefield ?? BattlefieldScenery.Create();
        battlefield = null;
        return ready;
    }
}
