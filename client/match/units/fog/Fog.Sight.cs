// Computes what one unit sees. Positions and lengths are in fog pixels.
public partial class Fog
{
    // A pixel's offset from the unit, with the next few pixels on the line back to the unit.
    public readonly record struct CircleBlockOffset(Vector2 offset, Vector2[] pointsTowardsCenter, bool isMiddle);

    const int Rays = 20;

    // The fraction of a pixel's darkness that is removed each time it is lit.
    const float fogAlpha = 0.8f;

    // Pixels within this radius are always seen. Others are seen if one of this many pixels towards the unit is.
    const int MiddleRadius = 2,
        PointsChecked = 3;

    bool[] hadVision = [],
        visionBlockMap = [];

    // The nearest first.
    CircleBlockOffset[] circleBlockOffsets = [];

    // At a low resolution, rays would miss the woods between pixels.
    bool IsCoarse => width < 50;

    void RevealAround(Vector2 center, float diameter)
    {
        if (IsCoarse)
            FillCircleBlock(center, diameter);
        else
            FillCircle(center, diameter);
    }

    // Casts rays that stop at the woods. They start one game unit out, so that a unit touching a wood can still see along it.
    void FillCircle(Vector2 center, float diameter)
    {
        var place = (center - Middle) / unitsToPixels;
        float radius = diameter / 2;
        for (int ray = 0; ray < Rays; ray++)
        {
            var (sin, cos) = MathF.SinCos(ray * MathF.Tau / Rays);
            var way = new Vector2(cos, sin);
            var wood = Colliders.Ray(place + way, way, (radius - 1) / unitsToPixels, "Boundaries");
            float distance = (wood?.Distance + 1) * unitsToPixels ?? radius;
            for (int j = 0; j < (int)distance; j++)
                LightAround(center + way * j);
        }
    }

    void LightAround(Vector2 point)
    {
        ReadOnlySpan<float> columns = [MathF.Floor(point.X), MathF.Ceiling(point.X)],
            rows = [MathF.Floor(point.Y), MathF.Ceiling(point.Y)];
        foreach (float row in rows)
        foreach (float column in columns)
            if (IndexOf(new(column, row)) is { } i)
                Light(i);
    }

    // Spreads outwards pixel by pixel, stopping at blocked pixels.
    void FillCircleBlock(Vector2 center, float diameter)
    {
        foreach (var (offset, pointsTowardsCenter, isMiddle) in circleBlockOffsets)
            if (offset.Length() <= diameter / 2 && IndexOf(center + offset) is { } i)
                if (isMiddle || !visionBlockMap[i] && IsAnySeen(center, pointsTowardsCenter))
                    Light(i);
    }

    bool IsAnySeen(Vector2 center, Vector2[] points)
    {
        foreach (var point in points)
            if (IndexOf(center + point) is { } i && hadVision[i])
                return true;
        return false;
    }

    void Light(int index)
    {
        hadVision[index] = true;
        pixels[index] = pixels[index] * (1 - fogAlpha);
    }

    void InitVisionBlockMap() => visionBlockMap = [.. Enumerable.Range(0, pixels.Length).Select(i => Colliders.At(PlaceOf(i)) != null)];

    void InitCircleBlockOffset()
    {
        int reach = (int)MathF.Ceiling(Match.Sight * unitsToPixels);
        var steps = Enumerable.Range(-reach, 2 * reach + 1);
        var offsets = steps.SelectMany(_ => steps, (x, y) => new Vector2(x, y)).OrderBy(offset => offset.Length());
        circleBlockOffsets = [.. offsets.Select(offset => new CircleBlockOffset(offset, Inwards(offset), offset.Length() <= MiddleRadius))];

        static Vector2[] Inwards(Vector2 offset) =>
            [.. Enumerable.Range(1, PointsChecked).Where(step => offset.Length() - step > 1).Select(step => offset - offset.Unit * step)];
    }
}
