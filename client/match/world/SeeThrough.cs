// Makes a tree or a tower translucent while a legend is behind it.
sealed class SeeThrough : Component
{
    const float FadedOpacity = 0.45f,
        FadeTime = 0.15f;

    // How much of a legend, in game units from its feet up, may be covered without fading.
    const float AllowedCover = 1;

    // The fraction of the picture's width that is opaque; the rest is shadow, glow and empty space.
    const float OpaqueShare = 0.7f;

    // A legend whose feet are in this box is covered.
    Box behind;
    Sprite sprite = null!;
    float opacity = 1;

    protected override void Created()
    {
        sprite = Owner.Find<Sprite>()!;
        Measure();
    }

    // Call after its picture or position has changed.
    public void Measure()
    {
        var bounds = sprite.Bounds;
        float width = OpaqueShare * bounds.Width;
        behind = new(Owner.X - width / 2, Owner.Y, width, bounds.Top - Owner.Y - AllowedCover);
    }

    protected override void Step()
    {
        float wanted = HidesLegend() ? FadedOpacity : 1;
        if (opacity == wanted)
            return;
        float step = Time.Step * (1 - FadedOpacity) / FadeTime;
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
