/// <summary>A bar that fills from the left.</summary>
public sealed class ProgressBar : Component
{
    const float FullHeight = 22,
        Border = 2.5f,
        LeftAfterSecond = 0.001f; // of the way that it has to go

    public required Place fill;

    /// <summary>From 0 to 1. What is seen glides there.</summary>
    public float Share
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    }

    /// <summary>The stretch of the bar over which <c>Share</c> runs, where that tells of one stage among several.</summary>
    public (float From, float To) Stretch { get; set; } = (0, 1);

    float Goal => float.Lerp(Stretch.From, Stretch.To, Share);

    /// <summary>"gold", "blue", "red", "green", "violet" or "gem"</summary>
    public static SceneObject Create(string color, Place place)
    {
        var fill = new Place { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One };
        var bar = Track(color, place, fill);
        bar.Add(new ProgressBar { fill = fill });
        return bar;
    }

    // The look alone, for whoever moves the fill.
    internal static SceneObject Track(string color, Place place, Place fill)
    {
        float border = Border * place.Size.Y / FullHeight;
        var inside = new SceneObject("Inside", Place.Fill(border, border, border, border))
        {
            new SceneObject("Bar", fill) { Kit.Piece($"bar-fill-{color}") },
        };
        return new("Track", place) { Kit.Piece("bar-track"), inside };
    }

    protected override void Activated() => Show(Goal);

    protected override void Step()
    {
        float way = fill.AnchorMax.X - Goal;
        if (way != 0)
            Show(MathF.Abs(way) < 0.002f ? Goal : Goal + way * MathF.Pow(LeftAfterSecond, Time.RealStep));
    }

    void Show(float share) => fill.AnchorMax = new(share, 1);
}
