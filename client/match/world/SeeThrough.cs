// Lets a legend be seen that walks behind a tree or a tower.
sealed class SeeThrough : Component
{
    const float Thin = 0.45f,
        Seconds = 0.15f;

    // Game units of a legend that may be covered, from its feet up.
    const float Legs = 1;

    // Share of a drawing's width that covers anything; the rest is its shadow, its glow and air.
    const float Solid = 0.7f;

    // Who has the feet in here is hidden.
    Box behind;
    Sprite sprite = null!;
    float opacity = 1;

    protected override void Created()
    {
        sprite = Owner.Find<Sprite>()!;
        Measure();
    }

    // After its picture or its place has changed.
    public void Measure()
    {
        var bounds = sprite.Bounds;
        float width = Solid * bounds.Width;
        behind = new(Owner.X - width / 2, Owner.Y, width, bounds.Top - Owner.Y - Legs);
    }

    protected override void Step()
    {
        float wanted = HidesLegend() ? Thin : 1;
        if (opacity == wanted)
            return;
        float step = Time.Step * (1 - Thin) / Seconds;
        opacity = Math.Clamp(wanted, opacity - step, opacity + step);
        sprite.Color = Color.White.Fade(opacity);
    }

    bool HidesLegend()
    {
        if (!Game.instance.Exists())
            return false;
        foreach (var legend in Game.instance.legends.Values)
            if (legend.IsWithinBounds(behind) && legend.Exists() && !legend.Hidden)
                return true;
        return false;
    }
}
