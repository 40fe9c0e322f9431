// The templates of all shared effects, by the names that the game server and the client use for them.
static class GeneralEffects
{
    public static Dictionary<string, SceneObject> All() => Templates().ToDictionary(effect => effect.Name);

    static IEnumerable<SceneObject> Templates() =>
        [
            .. Bursts.All(),
            .. Shots.All(),
            .. Numbers.All(),
            .. MarkerTemplates.All(),
            .. SpellTemplates.All(),
            .. GroundMarks.Indicators(),
            .. HealthBars.All(),
            UnitMarks.Shadow(),
            UnitMarks.UnitSelectCanvas(),
            Recall(),
            DragonBreath(),
            DragonGroundBurn(),
        ];

    // Shown while a legend teleports home.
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

    // The fire where the breath hits the ground. The burning area around it is the spell's own effect.
    static SceneObject DragonGroundBurn() => Zones.Lasting("DragonGroundBurn", "burning", 3);
}
