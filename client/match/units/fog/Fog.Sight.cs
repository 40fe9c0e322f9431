// What one unit sees. Places and lengths are pixels of the fog.
public partial class Fog
{
    // A pixel as seen from a unit's own, with the next ones on the way there.
    public readonly record struct CircleBlockOffset(Vector2 offset, Vector2[] pointsTowardsCenter, bool isMiddle);

    const int Rays = 20;

    // Share of a pixel's darkness that one look takes away.
    const float fogAlpha = 0.8f;

    // So near nothing is in the way, and so many pixels on the way to the unit are asked whether they see it.
    const int MiddleRadius = 2,
        PointsAsked = 3;

    bool[] hadVision = [],
        visionBlockMap = [];

    // The nearest first.
    CircleBlockOffset[] circleBlockOffsets = [];

    // Rays would miss the woods between its pixels.
    bool IsCoarse => width < 50;

    void LookRound(Vector2 center, float diameter)
    {
        if (IsCoarse)
            FillCircleBlock(center, diameter);
        else
            FillCircle(center, diameter);
    }

    // In rays, which end at the edge of the woods. They begin a game unit away: who touches a wood still sees along it.
    void FillCircle(Vector2 center, float diameter)
    {
        var place = (center - Middle) / unitsToPixels;
        float radius = diameter / 2;
        for (int ray = 0; ray < Rays; ray++)
        {
            var (sin, cos) = MathF.SinCos(ray * MathF.Tau / Rays);
            var way = new Vector2(cos, sin);
            var wood = Colliders.Ray(place + way, way, (radius - 1) / unitsToPixels, "Boundaries");
            float far = (wood?.Distance + 1) * unitsToPixels ?? radius;
            for (int j = 0; j < (int)far; j++)
                LightAround(center + way * j);
        }
    }

    void LightAround(Vector2 point)
    {
        for (int corner = 0; corner < 4; corner++)
            if (IndexOf(new(MathF.Floor(point.X) + corner % 2, MathF.Floor(point.Y) + corner / 2)) is { } i)
                Light(i);
    }

    // From pixel to pixel outwards, as far as nothing stands on them.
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

    void Light(int index) => (hadVision[index], pixels[index]) = (true, pixels[index] * (1 - fogAlpha));

    void InitVisionBlockMap() => visionBlockMap = [.. Enumerable.Range(0, pixels.Length).Select(i => Colliders.At(PlaceOf(i)) != null)];

    void InitCircleBlockOffset()
    {
        int reach = (int)MathF.Ceiling(Sight * unitsToPixels);
        var steps = Enumerable.Range(-reach, 2 * reach + 1);
        var offsets = steps.SelectMany(_ => steps, (x, y) => new Vector2(x, y)).OrderBy(offset => offset.Length());
        circleBlockOffsets = [.. offsets.Select(offset => new CircleBlockOffset(offset, Inwards(offset), offset.Length() <= MiddleRadius))];

        static Vector2[] Inwards(Vector2 offset) =>
            [.. Enumerable.Range(1, PointsAsked).Where(step => offset.Length() - step > 1).Select(step => offset - offset.Unit * step)];
    }
}
