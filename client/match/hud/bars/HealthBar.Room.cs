// Keeps the bars of legends that stand close together above each other, and off the faces behind them.
public partial class HealthBar
{
    // The place above the unit's head, in the world, and how far the bar has to rise from there.
    Vector2 anchor;
    float rise;

    // The part of the rise that is already shown.
    float shownRise;

    // Per sixtieth of a second. It gives way quickly and comes back slowly, so that it doesn't tremble while legends move about.
    const float Haste = 0.35f,
        Calm = 0.06f;

    bool IsShown => healthBarComponents?.Owner.IsActive == true;

    void MakeRoom(Camera camera)
    {
        anchor = Owner.Position.AsVector2();
        rise = 0;
        var room = HealthBars.Room * (Interface.Scale / camera.PixelsPerUnit);
        while (FindTopOfCovered(new(anchor.X - room.X / 2, anchor.Y + rise, room.X, room.Y)) is { } top)
            rise = top - anchor.Y;
        shownRise = float.Lerp(shownRise, rise, Smoothing.Factor(rise > shownRise ? Haste : Calm));
        if (shownRise > 0.001f)
            Owner.Position += new Vector3(0, shownRise, 0);
    }

    // The upper edge of a lower bar or of a face that this bar would cover in this place.
    float? FindTopOfCovered(Box place)
    {
        const float tolerance = 0.01f;
        foreach (var legend in Game.instance!.legends.Values)
        {
            if (legend == unit || legend.healthBar is not { IsShown: true } other)
                continue;
            if (legend.Face is var face && face.Overlaps(place) && face.Top > place.Bottom + tolerance)
                return face.Top;
            if (other.IsLowerThan(this) && MathF.Abs(other.anchor.X - anchor.X) < place.Width)
                if (MathF.Abs(other.anchor.Y + other.rise - place.Bottom) < place.Height - tolerance)
                    return other.anchor.Y + other.rise + place.Height;
        }
        return null;
    }

    bool IsLowerThan(HealthBar other) => anchor.Y != other.anchor.Y ? anchor.Y < other.anchor.Y : unit.id < other.unit.id;
}
