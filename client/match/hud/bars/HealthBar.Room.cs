// Keeps the bars of legends that stand close together above each other, and off the faces behind them.
public partial class HealthBar
{
    // The share of the way to its new place that the bar covers in a second's sixtieth.
    const float Haste = 0.25f;

    // It does not rise further than this for a face, in game units, or nobody could tell whose bar it is.
    const float MaxRiseForFace = 0.8f;

    // Real seconds for which it stays up although there is room below, so that it doesn't tremble while legends move about.
    const float Patience = 0.8f;

    // The place above the unit's head, in the world, and how far the bar has to rise from there.
    Vector2 anchor;
    float rise;

    // The part of the rise that is already shown.
    float shownRise;

    // When the bar may come down.
    float restEnd;

    bool IsShown => healthBarComponents?.Owner.IsActive == true;

    void MakeRoom(Camera camera)
    {
        anchor = Owner.Position.AsVector2();
        var room = HealthBars.Room * (Interface.Scale / camera.PixelsPerUnit);
        float needed = 0;
        while (FindTopOfCovered(PlaceAt(needed, room)) is { } top)
            needed = top - anchor.Y;
        if (needed >= rise)
            restEnd = Time.Real + Patience;
        if (needed >= rise || Time.Real > restEnd || FindTopOfCovered(PlaceAt(rise, room)) != null)
            rise = needed;
        shownRise = float.Lerp(shownRise, rise, Smoothing.Factor(Haste));
        if (shownRise > 0.001f)
            Owner.Position += new Vector3(0, shownRise, 0);
    }

    Box PlaceAt(float height, Vector2 room) => new(anchor.X - room.X / 2, anchor.Y + height, room.X, room.Y);

    // The upper edge of a lower bar or of a face that this bar would cover in this place.
    float? FindTopOfCovered(Box place)
    {
        const float tolerance = 0.01f;
        foreach (var legend in Game.instance!.legends.Values)
        {
            if (legend == unit || legend.healthBar is not { IsShown: true } other)
                continue;
            if (place.Bottom < anchor.Y + MaxRiseForFace && Covers(place, legend.Face) && legend.Face.Top > place.Bottom + tolerance)
                return legend.Face.Top;
            if (other.IsLowerThan(this) && MathF.Abs(other.anchor.X - anchor.X) < place.Width)
                if (MathF.Abs(other.anchor.Y + other.rise - place.Bottom) < place.Height - tolerance)
                    return other.anchor.Y + other.rise + place.Height;
        }
        return null;
    }

    // Half of a face is enough to recognise it.
    static bool Covers(in Box bar, in Box face) => bar.Overlaps(face) && MathF.Abs(face.Center.X - bar.Center.X) < bar.Width / 2;

    bool IsLowerThan(HealthBar other) => anchor.Y != other.anchor.Y ? anchor.Y < other.anchor.Y : unit.id < other.unit.id;
}
