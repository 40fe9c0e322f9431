using System.Globalization;

// The shade over an icon that goes round until it is gone, and the seconds that are left.
public sealed class SpellDurationRemaining : Component
{
    // Seconds from which on tenths are shown.
    const float Soon = 0.8f;

    public required Image cooldown;
    public required Polyline edges;
    public required Label cooldownText;

    int shownTenths;

    public static SceneObject Create(float size)
    {
        float radius = size * 0.375f;
        var number = Texts.OverWorld("", Place.Fill(), size * 0.3f);
        var ring = new SpellDurationRemaining
        {
            cooldown = new(Kit.PieceNamed("spell-cooldown")) { Fill = ImageFill.CounterClockwise, IsTouchable = false },
            edges = new() { Color = Color.White.Fade(0.55f) },
            cooldownText = number.Label,
        };
        return new("Cooldown", Place.Center(radius * 2, radius * 2)) { ring, ring.cooldown, ring.edges, number };
    }

    // `share` is what is left of the whole time.
    public void Show(float share, float left)
    {
        Owner.Active = left > 0;
        if (left <= 0)
            return;
        cooldown.Share = share;
        float radius = Owner.Size.Y / 2;
        var (sin, cos) = MathF.SinCos(-share * MathF.Tau);
        edges.SetPoints(new Vector2(0, radius), default, new Vector2(sin, cos) * radius);
        int tenths = left > Soon ? (int)MathF.Round(left) * 10 : (int)MathF.Round(left * 10);
        if (tenths == shownTenths)
            return;
        shownTenths = tenths;
        cooldownText.Text = (tenths / 10f).ToString(left > Soon ? "0" : "0.0", CultureInfo.InvariantCulture);
    }
}
