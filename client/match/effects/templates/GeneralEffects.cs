// The templates of all effects that units share, by the names under which the game server and the client ask for them.
static class GeneralEffects
{
    public static Dictionary<string, SceneObject> All() => Templates().ToDictionary(effect => effect.Name);

    static IEnumerable<SceneObject> Templates() =>
        [
            .. Bursts.All(),
            .. Shots.All(),
            .. Numbers.All(),
            .. Tokens.All(),
            .. SpellTemplates.All(),
            .. GroundMarks.Indicators(),
            .. HealthBars.All(),
            UnitMarks.Shadow(),
            UnitMarks.UnitSelectCanvas(),
            Recall(),
            DragonBreath(),
            DragonGroundBurn(),
        ];

    // As long as a legend calls itself home.
    static SceneObject Recall()
    {
        var light = EffectArt.Create("Teleport", "recall");
        light.Add(new FollowUnit { offset = new(0, 0, 1.5f) });
        return light;
    }

    static SceneObject DragonBreath()
    {
        var breath = Zones.Lasting("DragonBreath", "dragon-breath", 1.2f);
        breath.Add(new FollowNamedSkeletonBone());
        breath.Add(new DragonBreath());
        return breath;
    }

    // Where the breath meets the ground; what burns round it is the spell's.
    static SceneObject DragonGroundBurn() => Zones.Lasting("DragonGroundBurn", "burning", 3);
}
