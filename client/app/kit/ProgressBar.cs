/// <summary>A bar that fills from the left.</summary>
public sealed class ProgressBar : Component
{
    const float FullHeight = 22,
        Border = 2.5f,
        LeftAfterSecond = 0.001f; // the fraction of the distance that remains after one second

    public required Place fill;

    /// <summary>From 0 to 1. The fill eases to this value.</summary>
    public float Share
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    }

    /// <summary>The part of the bar that <c>Share</c> maps to, for a bar that shows several stages.</summary>
    public (float From, float To) Section { get; set; } = (0, 1);

    float Goal => float.Lerp(Section.From, Section.To, Share);

    /// <summary><c>color</c> is "gold", "blue", "red", "green", "violet" or "gem".</summary>
    public static SceneObject Create(string color, Place place)
    {
        var fill = new Place { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One };
        var bar = Track(color, place, fill);
        bar.Add(new ProgressBar { fill = fill });
        return bar;
    }

    // Only the pictures, for callers that move the fill themselves.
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
        float distance = fill.AnchorMax.X - Goal;
        if (distance != 0)
            Show(MathF.Abs(distance) < 0.002f ? Goal : Goal + distance * MathF.Pow(LeftAfterSecond, Time.RealStep));
    }

    void Show(float share) => fill.AnchorMax = new(share, 1);
}
