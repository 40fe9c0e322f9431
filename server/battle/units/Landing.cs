using System.Numerics;

namespace Quorvale.Battlefield;

// Finds where a unit that leaps, charges or is pulled comes down: beside those who stand there, or it would stand inside them.
static class Landing
{
    const int Directions = 12;

    // How far aside it may come down, in steps of this many units.
    const float Step = 0.4f;
    const int Steps = 4;

    // How much further aside it goes for each unit of room that another place lacks.
    const float Detour = 4;

    public static Vector2 Near(Vector2 place, Unit unit)
    {
        var best = place;
        float least = Detour * Separation.Lack(unit, place);
        for (int step = 1; step <= Steps && step * Step < least; step++)
        for (int i = 0; i < Directions; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Directions);
            var other = place + new Vector2(cos, sin) * (step * Step);
            float effort = step * Step + Detour * Separation.Lack(unit, other);
            if (effort < least && unit.Battle.Map.Ground.IsOpen(place, other))
                (best, least) = (other, effort);
        }
        return best;
    }
}
