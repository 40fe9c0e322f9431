using System.Globalization;

/// The shade over an icon that goes round until it is gone, and the seconds that are left.
public sealed class CooldownRing : Component
{
    /// Seconds from which on tenths are shown.
    const float Soon = 0.8f;

    public required Image sector;
    public required Polyline edges;
    public required Label seconds;

    int shownTenths;

    public static SceneObject Create(float size)
    {
        float radius = size * 0.375f;
        var number = Texts.OverWorld("", Place.Fill(), size * 0.3f);
        var ring = new CooldownRing
        {
            sector = new(Kit.PieceNamed("spell-cooldown")) { Fill = ImageFill.CounterClockwise, IsTouchable = false },
            edges = new() { Color = Color.White.Fade(0.55f) },
            seconds = number.Label,
        };
        return new("Cooldown", Place.Center(radius * 2, radius * 2)) { ring, ring.sector, ring.edges, number };
    }

    /// `share` is what is left of the whole time.
    public void Show(float share, float left)
    {
        Owner.Active = left > 0;
        if (left <= 0)
            return;
        sector.Share = share;
        float radius = Owner.Size.Y / 2;
        var (sin, cos) = MathF.SinCos(-share * MathF.Tau);
        edges.SetPoints(new Vector2(0, radius), default, new Vector2(sin, cos) * radius);
        int tenths = left > Soon ? (int)MathF.Round(left) * 10 : (int)MathF.Round(left * 10);
        if (tenths == shownTenths)
            return;
        shownTenths = tenths;
        seconds.Text = (tenths / 10f).ToString(left > Soon ? "0" : "0.0", CultureInfo.InvariantCulture);
    }
}
