// How far a place is from what is laid out in map.json, in game units. Heights count more, as the ground is seen at a slant.
partial class Ground
{
    /// <summary>
    /// Differences in height are divided by this, so 1 up or down counts as about 1.5 to the side.
    /// </summary>
    const float Squash = .668f;

    double FromLane(double x, double y) => laneCurves.Min(l => DistanceTo(l, x, y));

    double FromTrail(double x, double y) => trailCurves.Min(l => DistanceTo(l, x, y));

    /// <summary>
    /// The river counts from its middle line, but pit and pond from a rim 3.6 and 2.0 out, so the
    /// result is negative inside them.
    /// </summary>
    double FromRiver(double x, double y) =>
        Math.Min(
            DistanceTo(riverCurve, x, y),
            Math.Min(Distance(dragonPit.x, dragonPit.y, x, y) - 3.6, Distance(pond.x, pond.y, x, y) - 2.0)
        );

    double FromCamp(double x, double y) => camps.Min(c => Distance(c.x, c.y, x, y) - (c.name == "camp-big" ? 2.1 : 1.4));

    double FromBuilding(double x, double y) => buildingSpots.Min(b => Distance(b.x, b.y, x, y) - b.radius);

    double FromBase(double x, double y) => buildings.Where(b => b.name.StartsWith("core")).Min(b => Distance(b.x, b.y, x, y));

    /// <summary>
    /// Whether something this tall would cover a building behind it: with height 4, one less than 3
    /// further up and 1.9 to the side.
    /// </summary>
    bool Hides(double x, double y, double height) =>
        buildingSpots.Any(b => b.radius > 2 && b.radius < 3 && Math.Abs(b.x - x) < 1.9 && b.y > y && b.y < y + height * .75);

    double CliffY(double x) => cliff.MinBy(q => Math.Abs(q.x - x)).y;

    double ShoreY(double x) => shore.MinBy(q => Math.Abs(q.x - x)).y;

    double RiverX(double y) => riverCurve.MinBy(q => Math.Abs(q.y - y)).x;

    /// <summary>
    /// Measures to the curve's points, not to the lines between them, so it is as exact as the
    /// points are dense. Squares are compared, and one root is taken at the end.
    /// </summary>
    static double DistanceTo(List<(double x, double y)> curve, double x, double y)
    {
        double nearest = 1e9;
        foreach (var point in curve)
        {
            double dx = point.x - x,
                dy = (point.y - y) / Squash;
            nearest = Math.Min(nearest, dx * dx + dy * dy);
        }
        return Math.Sqrt(nearest);
    }

    static double Distance(double x1, double y1, double x2, double y2) =>
        Math.Sqrt((x1 - x2) * (x1 - x2) + (y1 - y2) * (y1 - y2) / Squash / Squash);
}
