/// What spells do to the ground on which they fall, by the names of the spells. The pictures are made for a radius of 1.
static class Zones
{
    /// The server says how long they last.
    static readonly (string Spell, string Art)[] lasting =
    [
        ("speedTotem", "totem-ground"),
        ("ironRain", "iron-rain"),
        ("arrowRain", "arrow-rain"),
        ("flare", "burning-ground"),
        ("ringOfFire", "burning-ground"),
        ("fireBreath", "burning-ground"),
        ("mendingCircle", "healing-ground"),
        ("bloom", "blooming-ground"),
        ("swampBrew", "swamp-ground"),
        ("thistleTurret", "thistle-ground"),
        ("wispSwarm", "wisp-ground"),
        ("bladeDance", "blade-dance"),
        ("totem", "totem-ground"),
        ("wisps", "wisp-ground"),
    ];

    static readonly (string Spell, string Art)[] once =
    [
        ("whirlingBlade", "whirl"),
        ("axeWhirl", "whirl"),
        ("earthquake", "quake"),
        ("groundStomp", "quake"),
        ("stoneFist", "quake"),
        ("boulderToss", "quake"),
        ("clawSlam", "quake"),
        ("leapSpell", "quake"),
        ("warBellow", "bellow"),
        ("spiritMask", "curse"),
        ("barkSkin", "bark"),
        ("seedBomb", "seed-burst"),
        ("vanishingAct", "vanish"),
        ("snare", "snare"),
    ];

    public static IEnumerable<SceneObject> All() =>
        [.. once.Select(z => Bursts.Create(z.Spell, z.Art, copies: 1)), .. lasting.Select(z => Lasting(z.Spell, z.Art, 2))];

    /// `seconds` count where the server names none.
    public static SceneObject Lasting(string name, string art, float seconds)
    {
        var zone = EffectArt.Create(name, art);
        zone.Add(new CleanUpWhenParticleEffectIsFinished { systemLifespan = seconds, extraParticleSystems = [.. zone.FindAllBelow<Particles>()] });
        return zone;
    }
}
