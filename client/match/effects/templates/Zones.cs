// Builds effects that last for a while in one place.
static class Zones
{
    // `seconds` is the duration when the server sends none.
    public static SceneObject Lasting(string name, string art, float seconds)
    {
        var zone = EffectArt.Create(name, art);
        zone.Add(Ending(zone, seconds));
        return zone;
    }

    public static CleanUpWhenParticleEffectIsFinished Ending(SceneObject zone, float seconds) =>
        new() { systemLifespan = seconds, extraParticleSystems = [.. zone.FindAllBelow<Particles>()] };
}
