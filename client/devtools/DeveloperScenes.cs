// The scenes in which developers try things out, without a server. `--scene NAME [FILE]` starts the game in one of them.
static class DeveloperScenes
{
    // The name that the chosen scene gets in `Scenes`.
    public const string Name = "Developers";

    static readonly Dictionary<string, Func<IEnumerable<SceneObject>>> scenes = new()
    {
        ["particles"] = EffectScenes.CountParticles,
        ["effects"] = EffectScenes.TryEffects,
        ["lasers"] = EffectScenes.SwitchLasers,
        ["dragon"] = EffectScenes.FlyDragon,
        ["walk-in"] = EffectScenes.WalkIn,
    };

    // Those that show a map file.
    static readonly Dictionary<string, Func<MapFile, IEnumerable<SceneObject>>> ofMaps = new()
    {
        ["map-editor"] = MapEditorScene.Create,
        ["map-preview"] = MapPreviewScene.Create,
    };

    // Throws an `InvalidDataException` that says what is wrong with the name or the file.
    public static Func<IEnumerable<SceneObject>> Find(string name, string? file)
    {
        if (scenes.TryGetValue(name, out var scene))
            return scene;
        if (!ofMaps.TryGetValue(name, out var ofMap))
            throw new InvalidDataException($"There is no scene \"{name}\", only {string.Join(", ", ofMaps.Keys.Concat(scenes.Keys))}");
        var map = MapFile.Read(
            file ?? throw new InvalidDataException($"The scene \"{name}\" needs a map file, for instance {MapFile.Source}")
        );
        return () => ofMap(map);
    }
}
