// The dust of a tower that falls, and the smoke that rises from its rubble. Both are thin enough to see a fight through them.
static class RuinSmoke
{
    const float Densest = 0.35f;

    static readonly float[] plumes = [-0.8f, 0.1f, 0.9f];

    static readonly ParticleSettings smoke = new()
    {
        Pictures = [.. Enumerable.Range(1, 3).Select(number => EffectArt.PictureOf($"smoke-{number}"))],
        Most = 20,
        Life = new(1.4f, 2.2f),
        Area = new(0.15f, 0.05f),
        Angle = new(0, 360),
        Spin = new(10, 40),
        SpinsBothWays = true,
        SizeOverLife = new() { { 0, 0.6f }, { 1, 2 } },
        ColorOverLife = new()
        {
            { 0, Color.White.Fade(0) },
            { 0.2f, Color.White.Fade(Densest) },
            { 1, Color.White.Fade(0) },
        },
    };

    // Sinks with the tower's upper half and stays in the air when the tower is gone.
    public static SceneObject OfFall()
    {
        var dust = smoke with { Rate = 10, Area = new(0.9f, 0.3f), Speed = new(0.4f, 1.1f) };
        return new SceneObject("dust")
        {
            new Particles(dust),
            new DetachAndFollowParent(),
            new destroyMe { deathtimer = 4 },
        }.At(0, 2.6f);
    }

    // Some plumes, which end one after the other.
    public static SceneObject OfRubble()
    {
        var all = new SceneObject("smoke") { new DestroyEmpty() };
        foreach (float x in plumes)
        {
            var plume = new Particles(smoke with { Rate = 3, Speed = new(0.5f, 0.8f), Spread = 24 });
            all.Add(
                new SceneObject("plume")
                {
                    plume,
                    new RandomParticleEffectDuration
                    {
                        particleSystem = plume,
                        minDuration = 4,
                        maxDuration = 7,
                    },
                    new destroyMe(),
                }.At(x, 1.1f)
            );
        }
        return all;
    }
}
