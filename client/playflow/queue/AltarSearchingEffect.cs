// The animated altar shown during matchmaking.
sealed class AltarSearchingEffect : Component
{
    // The gate's offset from the picture's centre, in fractions of the picture's width.
    static readonly Vector2 gate = new(-0.017f, 0.062f);

    public required SceneObject[] particles;

    public static SceneObject Create(Place place)
    {
        float width = place.Size.X;
        var swirl = new SceneObject("Swirl", Place.Center(gate.X * width, gate.Y * width, width * 0.34f, width * 0.34f))
        {
            new Image(TownMap.PictureOf("altar-swirl")) { IsTouchable = false },
            new Turning(160),
        };
        var sparks = new SceneObject("Sparks", Place.Center(gate.X * width, gate.Y * width, 0, 0)) { new Particles(Sparks) };
        sparks.LocalScale = new(width);
        return new("Altar", place)
        {
            new AltarSearchingEffect { particles = [swirl, sparks] },
            new Image(TownMap.PictureOf("altar")) { KeepsAspect = true, IsTouchable = false },
            swirl,
            sparks,
        };
    }

    // In widths of the altar.
    static readonly ParticleSettings Sparks = new()
    {
        Pictures = [Kit.IconNamed("star")],
        UnitsPerUnit = 48,
        Loops = true,
        Rate = 7,
        Life = new(0.7f, 1.1f),
        Speed = new(0.3f, 0.5f),
        Size = new(0.07f, 0.13f),
        Spin = new(60, 200),
        SpinsBothWays = true,
        IsLocal = true,
        ColorOverLife = new()
        {
            { 0, Color.Clear },
            { 0.2f, Color.White },
            { 1, Color.Clear },
        },
    };

    public void StartSearching() => Show(true);

    public void StopSearching() => Show(false);

    void Show(bool isSearching)
    {
        foreach (var part in particles)
            part.Active = isSearching;
    }
}
