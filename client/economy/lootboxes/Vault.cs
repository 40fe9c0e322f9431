// The room in which boxes are opened, and the figures that stand in it. Places count from the middle of the screen.
static class Vault
{
    // Where boxes and platforms stand.
    public const float Floor = -168;

    const string Room = "art/stage/back-loot.svg",
        BoxRig = "art/stage/lootBox",
        PlatformRig = "art/stage/platform";

    const float BoxScale = 1.2f,
        PlatformScale = 0.78f;

    // After everything that the town shows at once.
    const int Priority = 8;

    // What a 4:3 window shows of the room.
    const float NarrowestWidth = 940;

    // Pixels for a drawing unit.
    static float Density => Host.Current.ScreenSize.Y / 1080;

    public static float FigureDensity => RigModel.UnitsPerUnit * Density;

    // The room alone takes over a second to rasterise, so this is started with the town.
    public static IEnumerable<Task> Prepare() =>
        [
            Pictures.Get(Room).Prepare(Density, Priority),
            RigModels.Prepare(BoxRig, FigureDensity * BoxScale, priority: Priority),
            RigModels.Prepare(PlatformRig, FigureDensity * PlatformScale, priority: Priority),
            .. Resources
                .List(LootEffects.Folder)
                .Select(Pictures.Get)
                .Concat(LootEffects.Smoke)
                .Select(one => one.Prepare(Density, Priority)),
        ];

    // A sound is synthesised when it is first played, which would make it late for its beat.
    public static void PrepareSounds(params string[] sounds)
    {
        foreach (var clip in sounds.SelectMany(SoundClips.VariantsOf))
            _ = clip.Prepare();
    }

    public static SceneObject Create() =>
        Backdrop.Create(
            Backdrop.Layer(Pictures.Get(Room)),
            LootEffects.Fire(Place.Center(-380, 244, 0, 0)),
            LootEffects.Fire(Place.Center(380, 244, 0, 0)),
            LootEffects.Twinkles(new(70, 30), 1.1f, Place.Center(-490, -90, 0, 0)),
            LootEffects.Twinkles(new(80, 40), 1.3f, Place.Center(520, -100, 0, 0)),
            LootEffects.Twinkles(new(60, 25), 0.7f, Place.Center(-580, -320, 0, 0)),
            LootEffects.Twinkles(new(60, 25), 0.9f, Place.Center(580, -320, 0, 0))
        );

    public static SceneObject Box() => Figure("Box", BoxRig, BoxScale);

    public static SceneObject Platform() => Figure("Platform", PlatformRig, PlatformScale);

    static SceneObject Figure(string name, string rig, float scale)
    {
        var figure = new SceneObject(name, Place.Center(0, 0)) { new FigureImage(rig) };
        figure.LocalScale = new(scale);
        return figure;
    }

    // Four cards must shrink a little to fit.
    public static float ScaleForCards(int count) => MathF.Min(1, NarrowestWidth / (count * RewardCard.Width));
}
