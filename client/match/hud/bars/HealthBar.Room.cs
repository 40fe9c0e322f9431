// Keeps the bars of legends that stand close together from covering each other: the higher one rises above the lower one.
public partial class HealthBar
{
    // The place above the unit's head, in the world, and how far the bar has to rise from there.
    Vector2 anchor;
    float rise;

    // The part of the rise that is already shown.
    float shownRise;

    bool IsShown => healthBarComponents?.Owner.IsActive == true;

    void MakeRoom(Camera camera)
    {
        anchor = Owner.Position.AsVector2();
        rise = 0;
        var room = HealthBars.Room * (Interface.Scale / camera.PixelsPerUnit);
        while (FindBelow(room) is { } other)
            rise = other.anchor.Y + other.rise + room.Y - anchor.Y;
        shownRise = float.Lerp(shownRise, rise, Smoothing.Factor(0.15f));
        if (shownRise > 0.001f)
            Owner.Position += new Vector3(0, shownRise, 0);
    }

    // A legend's lower bar that this one covers at its present height.
    HealthBar? FindBelow(Vector2 room)
    {
        const float tolerance = 0.99f;
        foreach (var legend in Game.instance!.legends.Values)
            if (legend.healthBar is { IsShown: true } other && other != this && other.IsLowerThan(this))
                if (
                    MathF.Abs(other.anchor.X - anchor.X) < room.X
                    && MathF.Abs(other.anchor.Y + other.rise - anchor.Y - rise) < room.Y * tolerance
                )
                    return other;
        return null;
    }

    bool IsLowerThan(HealthBar other) => anchor.Y != other.anchor.Y ? anchor.Y < other.anchor.Y : unit.id < other.unit.id;
}
