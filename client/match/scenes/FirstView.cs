// Pre-renders the art of the match's opening view while the loading screen is showing.
static class FirstView
{
    // Game units across the screen when a match begins.
    const float Width = MatchView.WatchingWidth;

    // A lower priority than the legends on the loading screen's cards, which are requested later but needed first.
    const int AfterLoadingScreen = 1;

    // What is first seen some time after the start. Loading does not wait for it.
    const int Later = 2;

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
        EffectArt.PrepareObjects(density, Later);
        return
        [
            battlefield.Find<Ground>()!.Prepare(view, density),
            .. BattlefieldScenery.StandingPictures(map).Select(thing => thing.Prepare(density / 100, AfterLoadingScreen)),
            .. EffectArt.Prepare(density, AfterLoadingScreen),
            .. Creatures().Select(rig => Background.Run(() => RigModels.Get(rig), model => Draw(model, density), AfterLoadingScreen)),
        ];
    }

    // Call it more often than idle pictures are dropped, or a jump to the other base would first show the grass below it, and a dragon
    // that changes sides would have no body for a moment.
    public static void Keep()
    {
        float density = Host.Current.ScreenSize.X / Width;
        foreach (var building in BattlefieldScenery.BuildingPictures())
            _ = building.Prepare(density / 100, Later);
        foreach (string rig in Creatures())
            Draw(RigModels.Get(rig), density);
    }

    // Their figures are read ahead: when the first wave comes that would take longer than a frame.
    static IEnumerable<string> Creatures() =>
        Tuner
            .Section("units")
            .Keys.Where(unit => !UnitTemplates.IsLegend(unit) && FigureTemplate.Exists(unit))
            .Select(unit => AssetCache.Figures + unit);

    // Or the first wave would be shadows and life bars without bodies for a while.
    static void Draw(RigModel creature, float density)
    {
        foreach (var skin in creature.Skins)
            _ = skin.Prepare(density, Later);
    }

    public static SceneObject TakeBattlefield()
    {
        var ready = battlefield ?? BattlefieldScenery.Create();
        battlefield = null;
        return ready;
    }
}
