// Makes a tree, a bush, a rock or a tower translucent while a legend, a fight or a totem is behind it.
sealed class SeeThrough : Component
{
    const float FadeTime = 0.15f;

    // How much of a unit, in game units from its feet up, may be covered without fading.
    const float AllowedCover = 0.25f;

    // It begins to fade for units that are about to step behind it, this far before its foot.
    const float Lead = 0.4f;

    // The fraction of the picture's width that is opaque; the rest is shadow, glow and empty space.
    const float OpaqueShare = 0.7f;

    // Its opacity while something is behind it.
    public float fadedOpacity = 0.25f;

    // Other parts of the same thing, which fade with it.
    public Sprite[] parts = [];

    // Whatever has its feet in this box is covered.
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
        float width = OpaqueShare * bounds.Width,
            top = bounds.Top;
        foreach (var part in parts)
            top = MathF.Max(top, part.Bounds.Top);
        behind = new(bounds.Center.X - width / 2, Owner.Y - Lead, width, top - Owner.Y - AllowedCover + Lead);
    }

    protected override void Step()
    {
        if (Camera.Main?.Sees(behind) != true)
            return;
        float wanted = HidesUnit() || HidesTotem() ? fadedOpacity : 1;
        if (opacity == wanted)
            return;
        float step = Time.Step / FadeTime;
        opacity = Math.Clamp(wanted, opacity - step, opacity + step);
        sprite.Color = Color.White.Fade(opacity);
        foreach (var part in parts)
            part.Color = sprite.Color;
    }

    bool HidesUnit()
    {
        if (!Game.instance.Exists())
            return false;
        foreach (var unit in Game.instance.units.Values)
            if (Covers(unit) && unit.Exists() && !unit.Hidden && unit.Owner != Owner && IsOfInterest(unit))
                return true;
        return false;
    }

    // A quarter of a broad figure may be covered, wherever its feet are.
    bool Covers(Unit unit)
    {
        float reach = unit.bodyRadius / 2;
        return unit.IsWithinBounds(new(behind.Left - reach, behind.Bottom, behind.Width + 2 * reach, behind.Height));
    }

    static bool IsOfInterest(Unit unit) => unit.isChampion || unit.HasBeenAttackingRecently();

    bool HidesTotem()
    {
        foreach (var totem in StandsOut.All)
            if (behind.Contains(totem.Owner.Position.AsVector2()))
                return true;
        return false;
    }
}
