// The start position and velocity of floating numbers and words.
static class FloatingText
{
    // Game units per point of font size.
    public const float PointSize = 0.013f;

    // Depth offset that puts a text in front of all units.
    const float DepthOffset = 5;

    // Texts that start at the same place within this many seconds are stacked.
    const float StackingTime = 0.12f;

    // A ring buffer of the most recent starts.
    static readonly (float Time, Vector2 Place, float Height)[] starts = new (float, Vector2, float)[16];
    static int oldest;

    // `direction` is the side to which the text drifts.
    public static Vector2 StartVelocity(int direction, float upSpeed) =>
        new Vector2(Dice.Share * 1.5f * direction, upSpeed + Dice.Share) * 0.8f;

    // In front of all units, and above any text that has just appeared there.
    public static Vector3 StartPlace(Vector3 wanted, float height)
    {
        var place = wanted.AsVector2();
        while (TopOfNeighbour(place, height) is { } top)
            place.Y = top + height / 2;
        starts[oldest] = (Time.Now, place, height);
        oldest = (oldest + 1) % starts.Length;
        return new(place, wanted.Z - DepthOffset);
    }

    static float? TopOfNeighbour(Vector2 place, float height)
    {
        const float touching = 0.01f;
        foreach (var other in starts)
        {
            float room = (height + other.Height) / 2;
            var apart = Vector2.Abs(other.Place - place);
            if (MathF.Abs(Time.Now - other.Time) <= StackingTime && apart.X <= 2 * room && apart.Y < room - touching)
                return other.Place.Y + other.Height / 2;
        }
        return null;
    }
}
