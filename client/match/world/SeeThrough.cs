/// Lets a legend be seen that walks behind a tree.
sealed class SeeThrough : Component
{
    const float Thin = 0.45f,
        Seconds = 0.15f;

    /// The crown, above the foot.
    Box crown;
    Sprite sprite = null!;
    float opacity = 1;

    protected override void Created()
    {
        sprite = Owner.Find<Sprite>()!;
        var bounds = sprite.Bounds;
        crown = new(bounds.Left, Owner.Y, bounds.Width, bounds.Top - Owner.Y);
    }

    protected override void Step()
    {
        float wanted = HidesLegend() ? Thin : 1;
        if (opacity == wanted)
            return;
        float step = Time.Step * (1 - Thin) / Seconds;
        opacity = wanted > opacity ? MathF.Min(wanted, opacity + step) : MathF.Max(wanted, opacity - step);
        sprite.Color = Color.White.Fade(opacity);
    }

    bool HidesLegend()
    {
        if (!Game.instance.Exists())
            return false;
        foreach (var legend in Game.instance.legends.Values)
        {
            var foot = new Vector2(legend.Owner.X, legend.Owner.Y);
            bool isBehind = foot.Y > Owner.Y && foot.Y < crown.Top && foot.X > crown.Left && foot.X < crown.Right;
            if (isBehind && legend.Owner.IsActive)
                return true;
        }
        return false;
    }
}
