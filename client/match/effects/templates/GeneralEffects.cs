/// The templates of all effects that units share, by the names under which the game server and the client ask for them.
static class GeneralEffects
{
    public static Dictionary<string, SceneObject> All() =>
        new IEnumerable<SceneObject>[] { Bursts.All(), Shots.All(), Zones.All(), Numbers.All(), Tokens.All(), [Recall(), UnitMarks.Shadow(), UnitMarks.UnitSelectCanvas()] }
            .SelectMany(family => family)
            .ToDictionary(effect => effect.Name);

    /// As long as a legend calls itself home.
    static SceneObject Recall()
    {
        var light = EffectArt.Create("Teleport", "recall");
        light.Add(new FollowUnit { offset = new(0, 0, 1.5f) });
        return light;
    }
}
