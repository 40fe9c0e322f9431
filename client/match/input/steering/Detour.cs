// A way past what a legend would get stuck at: along `Bends`, of which the first is where it stood, to where the direction
// `Wish` is open up to `Past`.
readonly record struct Detour(Vector2 Wish, Vector2[] Bends, float Past)
{
    // Game units: how far aside and how far back it may lead, and how far it must get ahead by that.
    const float Aside = 3.6f,
        Back = 3,
        Headway = 1;

    // Along a wall that one meets head-on it leads no further aside than this. Only out of a nook, which is this deep, one has to.
    const float AsideAlongWall = 2.5f,
        Nook = 0.3f;

    // The longest detours: one that never leads back, and one that may.
    const float Longest = 3,
        LongestBack = 9;

    // Corners are passed at this distance, so that nobody gets caught there.
    const float Spare = 0.1f;

    // A stick is never held quite still. Only if it turns by more than this (a cosine), its player wants to go elsewhere.
    const float SameWish = 0.95f;

    // The shortest one, from corner to corner of what stands around. None leads backwards, unless that is allowed.
    public static Detour? Find(Vector2 place, Vector2 wish, bool backwards)
    {
        float past = Vector2.Dot(place, wish) + Headway,
            least = backwards ? LongestBack : Longest;
        List<Vector2> corners = [place, .. Corners(place, wish, backwards ? -Back : -Spare)];
        float[] lengths = new float[corners.Count];
        int[] before = new int[corners.Count];
        Array.Fill(lengths, float.PositiveInfinity);
        lengths[0] = 0;
        int last = 0;
        var open = new PriorityQueue<int, float>([(0, 0)]);
        while (open.TryDequeue(out int corner, out float length) && length < least)
        {
            if (length > lengths[corner])
                continue;
            float rest = past - Vector2.Dot(corners[corner], wish);
            if (length + rest < least && IsOpen(corners[corner], wish, past))
                (last, least) = (corner, length + rest);
            for (int next = 1; next < corners.Count; next++)
            {
                var way = corners[next] - corners[corner];
                float far = length + way.Length();
                if (far >= MathF.Min(lengths[next], least) || Colliders.Ray(corners[corner], way, way.Length()) != null)
                    continue;
                (lengths[next], before[next]) = (far, corner);
                open.Enqueue(next, far);
            }
        }
        var bends = new List<Vector2>();
        for (; last > 0; last = before[last])
            bends.Insert(0, corners[last]);
        bool isNook = bends.Exists(bend => Vector2.Dot(bend - place, wish) < -Nook);
        if (!isNook && bends.Exists(bend => MathF.Abs(Vector2.Cross(bend - place, wish)) > AsideAlongWall))
            return null;
        return bends.Count > 0 ? new(wish, [place, .. bends], past) : null;
    }

    // The places near a legend where its way may bend, from `back` on, and those where a wall leads far enough ahead.
    static IEnumerable<Vector2> Corners(Vector2 place, Vector2 wish, float back)
    {
        const float end = Headway + Spare;
        var aside = new Vector2(-wish.Y, wish.X);
        var reach = new Vector2(Aside - back);
        foreach (var outline in Colliders.Around(place - reach, place + reach, Spare))
            for (int i = 0, last = outline.Length - 1; i < outline.Length; last = i++)
            {
                float ahead = Vector2.Dot(outline[i] - place, wish),
                    before = Vector2.Dot(outline[last] - place, wish);
                if (ahead > back && ahead < end && IsNear(outline[i]))
                    yield return outline[i];
                if (
                    ahead > end != before > end
                    && Vector2.Lerp(outline[last], outline[i], (end - before) / (ahead - before)) is var crossing
                    && IsNear(crossing)
                )
                    yield return crossing;
            }

        bool IsNear(Vector2 corner) =>
            MathF.Abs(Vector2.Cross(corner - place, wish)) < Aside && HasRoom(corner, wish) && HasRoom(corner, aside);

        static bool HasRoom(Vector2 corner, Vector2 direction) => Colliders.Ray(corner - direction * Spare / 2, direction, Spare) == null;
    }

    // The direction in which it goes on from a place. None if it no longer helps there.
    public Vector2? Next(Vector2 place, Vector2 wish)
    {
        if (Vector2.Dot(Wish, wish) < SameWish || IsOpen(place, Wish, Past))
            return null;
        for (int bend = Bends.Length - 1; bend > 0; bend--)
        {
            var way = Bends[bend] - place;
            bool isPassed = Vector2.Dot(way, Bends[bend] - Bends[bend - 1]) <= 0;
            if (Colliders.Ray(place, way, way.Length()) == null)
                return isPassed ? null : way.Unit;
        }
        return null;
    }

    static bool IsOpen(Vector2 from, Vector2 direction, float past) =>
        past - Vector2.Dot(from, direction) is var distance && (distance <= 0 || Colliders.Ray(from, direction, distance) == null);
}
