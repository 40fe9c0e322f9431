namespace Engine;

/// <summary>A fading trail behind a moving object.</summary>
public sealed class Trail : Drawable
{
    const int Most = 128;

    readonly Ribbon.Point[] band = new Ribbon.Point[Most + 1];
    readonly (Vector2 Place, float Born)[] way = new (Vector2, float)[Most];
    int newest,
        count;

    /// <summary>The distance in game units between recorded points. Straight paths need few.</summary>
    public float Gap { get; init; } = 0.05f;

    /// <summary>Seconds until a point of the trail disappears.</summary>
    public float Life { get; set; } = 0.5f;

    /// <summary>At the object; it narrows to 0.</summary>
    public float StartWidth { get; set; } = 0.2f;

    /// <summary>From the object, 0, to the end of the trail, 1.</summary>
    public Gradient Colors { get; set; } = new() { { 0, Color.White }, { 1, Color.Clear } };

    /// <summary>Call after a teleport, so that no trail is drawn across the jump.</summary>
    public void Clear() => count = 0;

    protected internal override void Activated()
    {
        base.Activated();
        Clear();
    }

    protected internal override void LateStep()
    {
        while (count > 0 && way[Index(count - 1)].Born < Time.Now - Life)
            count--;
        var here = new Vector2(Owner.X, Owner.Y);
        if (count > 0 && Vector2.DistanceSquared(way[newest].Place, here) < Gap * Gap)
            return;
        newest = (newest + 1) % Most;
        way[newest] = (here, Time.Now);
        count = Math.Min(count + 1, Most);
    }

    int Index(int age) => (newest - age + Most) % Most;

    public override Box Bounds
    {
        get
        {
            Vector2 low = new(Owner.X, Owner.Y),
                high = low;
            for (int i = 0; i < count; i++)
                (low, high) = (Vector2.Min(low, way[Index(i)].Place), Vector2.Max(high, way[Index(i)].Place));
            var reach = new Vector2(StartWidth);
            return new(low - reach, high - low + 2 * reach);
        }
    }

    protected internal override void Draw(Painter painter)
    {
        band[0] = new(new(Owner.X, Owner.Y), StartWidth, Colors[0].Pack());
        for (int i = 0; i < count; i++)
        {
            var (place, born) = way[Index(i)];
            float share = MathF.Min((Time.Now - born) / Life, 1);
            band[i + 1] = new(place, StartWidth * (1 - share), Colors[share].Pack());
        }
        Ribbon.Draw(painter, Atlas.Interface.Stroke, band.AsSpan(0, count + 1));
    }
}
