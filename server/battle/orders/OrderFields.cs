using System.Numerics;
using Engine;

namespace Quorvale.Battlefield;

static class OrderFields
{
    // Reads a point. NaN and values far outside the map are rejected, so they never reach the battle.
    public static Vector2 Place(this Fields fields, string x, string y)
    {
        var place = fields.Point(x, y);
        return MathF.Abs(place.X) <= 1000 && MathF.Abs(place.Y) <= 1000 ? place : throw new FieldException($"\"{x}\", \"{y}\" is no place");
    }

    // The unit, if it is a legend that the viewer may command.
    public static Legend? Own(this ClientView view, Unit? unit) =>
        unit is Legend legend && view.Viewer != null && legend.Side == view.Side ? legend : null;
}
