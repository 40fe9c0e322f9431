// Templates of all spell effects: on the ground, on units and in flight.
static class SpellTemplates
{
    // A spell's duration in seconds when the server sends none.
    const float DefaultDuration = 2;

    public static IEnumerable<SceneObject> All() =>
        [
            .. EffectArt.Spells.Select(spell => Create(spell.Key, spell.IsLasting)),
            Mark("CastZone", "ring-side"),
            Mark("CastWay", "cast-way", isWay: true),
            Mark("CastCone", "cast-cone"),
            GreatWay(),
            .. StatusTemplates.All(),
            .. LegendShots.All(),
            .. LegendPieces.All(),
        ];

    static SceneObject Create(string spell, bool isLasting)
    {
        var effect = EffectArt.Create(spell, spell);
        effect.Add(new FollowUnit { staysBehind = true });
        effect.Add(new UnitSoundEffect { soundEffectName = spell });
        effect.Add(isLasting ? Zones.Ending(effect, DefaultDuration) : new CleanUpAfterTime { time = EffectArt.LifeOf(spell) });
        effect.Add(new ObjectPoolable { initialNumberInPool = 1 });
        if (spell is "totem" or "speedTotem")
            effect.Add(new StandsOut());
        if (spell == "speedTotem")
            AddGlow(effect);
        else if (spell == "mendingCircle")
            AddDawn(effect);
        return effect;
    }

    // The totem's reach glows up now and then.
    static void AddGlow(SceneObject totem)
    {
        var ring = new DisplayRadiusToEclipse();
        totem.Add(new RockGiantTotem { ring = ring });
        totem.Add(
            new SceneObject("Glow")
            {
                ring,
                Light("#FFE27A"),
                new RandomGlowForSprite
                {
                    minOpacity = 0.2f,
                    maxOpacity = 0.9f,
                    maxTimeBetween = 1,
                },
            }.OnGround()
        );
    }

    static void AddDawn(SceneObject healing)
    {
        var circle = Light("#D0FFC4");
        healing.Add(new HealerGroundPrep { circle = circle });
        healing.Add(new SceneObject("Dawn") { circle }.OnGround());
    }

    static Sprite Light(Color color)
    {
        var light = EffectArt.Sprite("ring-light");
        light.Color = color;
        return light;
    }

    // Marks the path of a legend's last spell, and goes on shining for a moment after the impact.
    static SceneObject GreatWay()
    {
        var way = Mark("GreatWay", "way-great", isWay: true);
        var mark = way.Find<CastMark>()!;
        mark.fading = 0.9f;
        mark.light = EffectArt.Sprite("way-light");
        mark.shape.Add(new SceneObject("Light") { mark.light });
        return way;
    }

    static SceneObject Mark(string name, string sprite, bool isWay = false)
    {
        var shape = new SceneObject("Shape")
        {
            new SceneObject("Edge") { EffectArt.Sprite(sprite) },
            new SceneObject("Filling") { EffectArt.Sprite(sprite) },
        };
        return new(name)
        {
            new CastMark { shape = shape, isWay = isWay },
            new FollowUnit(),
            new ObjectPoolable(),
            new SceneObject("Ground") { shape }.OnGround(),
        };
    }
}
