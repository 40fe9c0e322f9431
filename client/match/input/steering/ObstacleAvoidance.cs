// Steers the controlled legend around woods and towers.
sealed class ObstacleAvoidance
{
    // Game units: the distance from a wall at which a legend starts to give way to it, and the closest it may get.
    const float SlideDistance = 0.4f,
        Gap = 0.05f;

    // Game units, a little more than a frame's walk.
    const float Stride = 0.1f;

    // How far inside a wood the server's coarser map may leave a legend.
    const float Depth = 0.25f;

    // Remembered until it is done, or the legend would turn round again as soon as it is out of the corner.
    Detour? detour;

    // Where nothing led past a wall. While the legend stands there, no detour is searched again.
    (Vector2 Place, Vector2 Wish) barred;

    // The movement for a wished direction (a unit vector), up to `distance`: past what is small, along walls, and up to
    // those that are met head-on.
    public Vector2 From(Vector2 place, Vector2 wish, float distance)
    {
        if (Colliders.At(place) != null)
            return WayOut(place, wish) * distance;
        var direction = Direction(place, wish, distance);
        if (Colliders.Ray(place, direction, distance) is { } wall)
            distance = MathF.Max(0, wall.Distance - Gap);
        return direction * distance;
    }

    Vector2 Direction(Vector2 place, Vector2 wish, float distance)
    {
        if (detour?.Next(place, wish) is { } next)
            return next;
        detour = null;
        if (Colliders.Ray(place, wish, distance) is not { Distance: < SlideDistance })
            return wish;
        var along = Slide(place, wish);
        // it would stand there, or slide back and forth
        bool isCorner = Colliders.Ray(place, along, Stride) != null || Vector2.Dot(along, Slide(place + along * Stride, wish)) <= 0;
        if (isCorner && barred.Wish == wish && Vector2.Distance(barred.Place, place) < Gap)
            return wish;
        detour = Detour.Find(place, wish, backwards: isCorner);
        if (detour?.Next(place, wish) is { } first)
            return first;
        if (!isCorner)
            return along;
        barred = (place, wish);
        return wish;
    }

    // The direction along the wall ahead, or along the next one where two meet. Zero if that would lead backwards.
    static Vector2 Slide(Vector2 place, Vector2 wish)
    {
        var direction = wish;
        for (int walls = 0; walls < 2 && Colliders.Ray(place, direction, SlideDistance) is { } wall; walls++)
        {
            var along = new Vector2(-wall.Normal.Y, wall.Normal.X);
            along = (along * Vector2.Dot(wish, along)).Unit;
            if (Vector2.Dot(along, direction) <= 0)
                return default;
            direction = along;
        }
        return direction;
    }

    // From inside an obstacle: the direction to open ground that is closest to `wish`, or `wish` itself if none is near.
    static Vector2 WayOut(Vector2 place, Vector2 wish)
    {
        ReadOnlySpan<int> eighths = [0, 1, -1, 2, -2, 3, -3, 4];
        foreach (int turn in eighths)
        {
            var direction = Vector2.Transform(wish, Matrix3x2.CreateRotation(turn * MathF.Tau / 8));
            if (Colliders.At(place + direction * Depth) == null)
                return direction;
        }
        return wish;
    }
}
