using System.Numerics;
using Quorvale.Battlefield;
using Fighter = Quorvale.Battlefield.Unit;

namespace Quorvale.Desktop;

// The percentage of a legend's time in team fights in which another figure covers more than half of it.
static class Crowding
{
    const int Matches = 20;

    // A team fight: at least two legends of each side within this distance.
    const float FightDistance = 5;
    const int FightSize = 2;

    // Figures are drawn wider than their shadows. A box this many times as wide has the area of the drawing.
    const float Width = 1.5f;

    sealed class Sightings
    {
        public int Fighting,
            Covered;
    }

    public static double Measure()
    {
        _ = new HeadlessHost();
        Bench.LoadTuning();
        var sizes = Tuner.Section("units").Keys.ToDictionary(kind => kind, SizeOf);
        var matches = SeededMatches.Play<Sightings>(
            Matches,
            (battle, seen) =>
            {
                foreach (var legend in battle.Units.OfType<Legend>().Where(IsFighting))
                {
                    seen.Fighting++;
                    seen.Covered += battle.Units.Any(other => Covers(other, legend, sizes)) ? 1 : 0;
                }
            }
        );
        return 100.0 * matches.Sum(seen => seen.Covered) / matches.Sum(seen => seen.Fighting);
    }

    // The drawn width and height of a kind; none for buildings, which fade when someone stands behind them.
    static Vector2 SizeOf(string kind)
    {
        var figure = UnitTemplates.Create(Tuner.GetUnitParameter(kind, "prefab").Text ?? kind)?.Find<Figure>();
        if (figure?.Skeleton is not { } skeleton)
            return default;
        return new Vector2(2 * Width * skeleton.Model.ShadowRadius, skeleton.FindBone("top")!.Position.Y)
            * Tuner.GetUnitParameter(kind, "scale").Number;
    }

    static bool IsFighting(Legend legend) =>
        legend.IsAlive
        && legend.Battle.Sides.All(side => side.Legends.Count(one => one.IsAlive && legend.DistanceTo(one) < FightDistance) >= FightSize);

    // Whoever stands lower on the screen is in front.
    static bool Covers(Fighter front, Fighter back, Dictionary<string, Vector2> sizes)
    {
        if (front == back || !front.IsAlive || front.Place.Y > back.Place.Y)
            return false;
        Vector2 size = sizes[back.Rules.Key],
            other = sizes[front.Rules.Key];
        float wide = MathF.Min(MathF.Min(size.X, other.X), (size.X + other.X) / 2 - MathF.Abs(front.Place.X - back.Place.X)),
            high = MathF.Min(size.Y, front.Place.Y + other.Y - back.Place.Y);
        return wide > 0 && high > 0 && wide * high > size.X * size.Y / 2;
    }
}
