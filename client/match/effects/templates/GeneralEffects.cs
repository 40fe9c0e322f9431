// The templates of all shared effects, by the names that the game server and the client use for them.
static class GeneralEffects
{
    public static Dictionary<string, SceneObject> All()
    {
        SceneObject[] templates = [.. Templates()];
        return templates.Concat(templates.Where(LowQuality.Differs).Select(LowQuality.Of)).ToDictionary(effect => effect.Name);
    }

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
            Thoughts(),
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
        const float seconds = 1.2f;
        var jet = EffectArt.Create("Jet", "dragon-breath");
        var tongues = EffectArt.Sprite("fire-tongues");
        var spikes = new SceneObject("Spikes")
        {
            tongues,
            new SelfDestruct { selfdestruct_in = seconds },
            new RandomGlowForSprite
            {
                minOpacity = 0.5f,
                maxOpacity = 1,
                maxTimeBetween = 0.1f,
                glowSpeed = 6,
            },
        };
        var breath = new SceneObject("DragonBreath")
        {
            new FollowNamedSkeletonBone(),
            new DragonBreath
            {
                pSystems = [.. jet.FindAllBelow<Particles>()],
                fireSpikes = spikes,
                mainFire = jet,
            },
            jet,
            spikes,
        };
        breath.Add(Zones.Ending(breath, seconds));
        return breath;
    }

    // The fire where the breath hits the ground. The burning area around it is the spell's own effect.
    static SceneObject DragonGroundBurn()
    {
        var fire = Zones.Lasting("DragonGroundBurn", "ground-burns", 3);
        fire.Add(new DragonGroundBurn());
        return fire;
    }

    // Shown over the units of computer players to developers.
    static SceneObject Thoughts()
    {
        const float overHealthBar = 0.7f;
        var text = Numbers.Text();
        return new("AiDebugTextEffect")
        {
            new AiDebugTextEffect { text = text },
            new FollowUnit(),
            new SceneObject("Words") { text }.At(0, overHealthBar),
        };
    }
}
