/// <summary>Stars that fly apart once. Lengths are fractions of the scale of the object that carries them.</summary>
static class StarBurst
{
    public static readonly ParticleSettings Settings = new()
    {
        Pictures = [Kit.IconNamed("star")],
        UnitsPerUnit = 48,
        Bursts = [(0, 22, 22)],
        Life = new(0.5f, 0.9f),
        Speed = new(1, 2.4f),
        Drag = 2,
        Size = new(0.08f, 0.2f),
        Spin = new(60, 240),
        SpinsBothWays = true,
        IsLocal = true,
        ColorOverLife = new()
        {
            { 0, Color.White },
            { 0.6f, Color.White },
            { 1, Color.Clear },
        },
    };
}
