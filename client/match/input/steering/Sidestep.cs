// A way past something that a legend would get stuck at: first to `Goal`, and then in the direction `Wish`, which is open up to `Past`.
readonly record struct Sidestep(Vector2 Wish, Vector2 Goal, float Past)
{
    // Game units: how far aside a legend goes at most, which is also the longest detour, and how far it must get ahead by that.
    const float Longest = 2,
        Headway = 1;

    // Goals are tried in this many directions of a circle, and at this distance from each other.
    const int Directions = 24;
    const float Grid = 0.25f;

    // The goal lies this much further than needed, so that nobody gets caught at the corner.
    const float Spare = 0.05f;

    // A stick is never held quite still. Only if it turns by more than this (a cosine), its player wants to go elsewhere.
    const float SameWish = 0.95f;

    // The one that costs the least way. None leads backwards, unless that is allowed.
    public static Sidestep? Find(Vector2 place, Vector2 wish, bool backwards)
    {
        Sidestep? best = null;
        float least = Longest,
            past = Vector2.Dot(place, wish) + Headway;
        int turns = backwards ? Directions / 2 : Directions / 4;
        for (int turn = -turns; turn <= turns; turn++)
        {
            var direction = Vector2.Transform(wish, Matrix3x2.CreateRotation(turn * MathF.Tau / Directions));
            float detour = 1 - Vector2.Dot(direction, wish),
                room = Colliders.Ray(place, direction, Longest + Spare)?.Distance - Spare ?? Longest;
            for (float length = Grid; length + Spare <= room && length * detour < least; length += Grid)
            {
                if (!IsOpen(place + direction * length, wish, past))
                    continue;
                best = new(wish, place + direction * (length + Spare), past);
                least = length * detour;
            }
        }
        return best;
    }

    // Whether it still helps a legend that is now at this place.
    public bool Helps(Vector2 place, Vector2 wish)
    {
        var left = Goal - place;
        float far = left.Length();
        return Vector2.Dot(Wish, wish) > SameWish
            && far is > 0 and < Longest + 2 * Spare
            && !IsOpen(place, Wish, Past)
            && Colliders.Ray(place, left, far) == null;
    }

    static bool IsOpen(Vector2 from, Vector2 direction, float past) =>
        past - Vector2.Dot(from, direction) is var distance && (distance <= 0 || Colliders.Ray(from, direction, distance) == null);
}
