// Templates of all spell effects: on the ground, on units and in flight.
static class SpellTemplates
{
    // A spell's duration in seconds when the server sends none.
    const float DefaultDuration = 2;

    public static IEnumerable<SceneObject> All() =>
        [
            .. EffectArt.Spells.Select(spell => Create(spell.Key, spell.IsLasting)),
            Mark(),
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
        return effect;
    }

    static SceneObject Mark()
    {
        SceneObject zone = Shape("ring-side"),
            way = Shape("cast-way"),
            cone = Shape("cast-cone");
        var ground = new SceneObject("Ground") { zone, way, cone };
        ground.LocalScale = new(1, Game.ELLIPSE_RATIO, 1); // the ground's perspective
        return new(nameof(CastMark))
        {
            new CastMark
            {
                zone = zone,
                way = way,
                cone = cone,
            },
            new ObjectPoolable { initialNumberInPool = 10 },
            ground,
        };
    }

    static SceneObject Shape(string sprite) =>
        new("Shape")
        {
            new SceneObject("Edge") { EffectArt.Sprite(sprite) },
            new SceneObject("Filling") { EffectArt.Sprite(sprite) },
        };
}
