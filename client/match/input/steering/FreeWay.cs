// How a steered legend gets past woods and towers.
static class FreeWay
{
    // Game units. Who is so near to a wall turns to slide along it, before it has to brake; nobody comes nearer than the gap.
    const float Touching = 0.4f,
        Gap = 0.05f;

    // Game units, a little more than a frame's walk.
    const float Stride = 0.1f;

    // How deep in a wood the server's coarser map may leave a legend.
    const float Depth = 0.25f;

    // The way in a direction of length 1, as far as nothing stands in it; along a wall if need be.
    public static Vector2 From(Vector2 place, Vector2 direction, float far)
    {
        if (Colliders.At(place) != null)
            return WayOut(place, direction) * far;
        var along = Slide(place, direction);
        if (Vector2.Dot(along, Slide(place + along * Stride, direction)) > 0)
            direction = along; // else it is in a corner, where it would slide to and fro
        if (Colliders.Ray(place, direction, far) is { } wall)
            far = MathF.Max(0, wall.Distance - Gap);
        return direction * far;
    }

    // Along the wall ahead, and along the next where two meet. Nothing if that leads back.
    static Vector2 Slide(Vector2 place, Vector2 wish)
    {
        var direction = wish;
        for (int walls = 0; walls < 2 && Colliders.Ray(place, direction, Touching) is { } wall; walls++)
        {
            var along = new Vector2(-wall.Normal.Y, wall.Normal.X);
            along = (along * Vector2.Dot(wish, along)).Unit;
            if (Vector2.Dot(along, direction) <= 0)
                return default;
            direction = along;
        }
        return direction;
    }

    // To the open ground nearby that is most like the wish; from deep inside, as it likes.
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
