// How numbers and words of all kinds set out.
static class FloatingText
{
    // Game units for each point of a text's size.
    public const float PointSize = 0.013f;

    // Depth before all units.
    const float Before = 5;

    // Those that start within so many seconds on one place make room for each other.
    const float Crowded = 0.12f;

    // The last few, round and round.
    static readonly (float Time, Vector2 Place, float Height)[] starts = new (float, Vector2, float)[16];
    static int oldest;

    // `direction` is the side to which it drifts.
    public static Vector2 StartVelocity(int direction, float upSpeed) =>
        new Vector2(Dice.Share * 1.5f * direction, upSpeed + Dice.Share) * 0.8f;

    // Before all units, and above those that have just popped up there.
    public static Vector3 StartPlace(Vector3 wanted, float height)
    {
        var place = wanted.AsVector2();
        while (TopOfNeighbour(place, height) is { } top)
            place.Y = top + height / 2;
        starts[oldest] = (Time.Now, place, height);
        oldest = (oldest + 1) % starts.Length;
        return new(place, wanted.Z - Before);
    }

    static float? TopOfNeighbour(Vector2 place, float height)
    {
        const float touching = 0.01f;
        foreach (var other in starts)
        {
            float room = (height + other.Height) / 2;
            var apart = Vector2.Abs(other.Place - place);
            if (MathF.Abs(Time.Now - other.Time) <= Crowded && apart.X <= 2 * room && apart.Y < room - touching)
                return other.Place.Y + other.Height / 2;
        }
        return null;
    }
}
