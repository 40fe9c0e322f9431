// What works for a while on a piece of ground.
static class Zones
{
    // `seconds` count where the server names none.
    public static SceneObject Lasting(string name, string art, float seconds)
    {
        var zone = EffectArt.Create(name, art);
        zone.Add(Ending(zone, seconds));
        return zone;
    }

    public static CleanUpWhenParticleEffectIsFinished Ending(SceneObject zone, float seconds) =>
        new() { systemLifespan = seconds, extraParticleSystems = [.. zone.FindAllBelow<Particles>()] };
}
