// The templates of the level scripts, by the level's capitalised id.
static class LevelTemplates
{
    /// <summary>
    /// LoadLevel searches the spawned template for a LevelManager, so both branches must put one
    /// in.
    /// </summary>
    public static SceneObject Create(string level)
    {
        if (ScriptOf(level) is { } script)
            return new("levels/" + level) { script };
        Log.Debug($"No script for {level}, so it gets levels/Standard");
        return new("levels/Standard") { new LevelManager() };
    }

    /// <summary>
    /// Ids match exactly, case included, hence the caller's Capitalize. Null sends Create to its
    /// fallback. The bare `new()` is a plain LevelManager too, only with steering switched on.
    /// </summary>
    static LevelManager? ScriptOf(string level) =>
        level switch
        {
            "GoblinTutorial1" or "GoblinTutorial3" => new GoblinLevel1(),
            "GoblinTutorial2" => new GoblinTutorial2(),
            "GoblinLevel3" => new GoblinLevel3(),
            "GoblinLevel4" => new GoblinLevel4(),
            "SimplifiedTutorial" => new SimplifiedTutorial(),
            "FirstRealGame" => new() { steersAtTheStartOfMatch = true },
            "SkipAheadDebugLevel" => new SkipAheadDebugLevel(),
            _ => null,
        };
}
