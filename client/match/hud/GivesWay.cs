// Makes a message a little translucent while a fighting legend's face or health bar is behind it. Controls, clocks and scores never fade.
sealed class GivesWay : CoversFight
{
    const float FadedOpacity = 0.6f,
        FadeTime = 0.25f;

    readonly Group look = new();

    protected override void Created() => Owner.Add(look);

    protected override void Activated()
    {
        base.Activated();
        look.Alpha = Wanted;
    }

    float Wanted => HidesFighter() ? FadedOpacity : 1;

    // In the late step, so that units and camera have already moved.
    protected override void LateStep()
    {
        float wanted = Wanted,
            step = Time.RealStep * (1 - FadedOpacity) / FadeTime;
        look.Alpha = Math.Clamp(wanted, look.Alpha - step, look.Alpha + step);
    }

    bool HidesFighter()
    {
        if (Camera.Main is not { } camera || !Game.instance.Exists())
            return false;
        var area = Area;
        var covered = new Box(camera.ToWorld(area.Min).AsVector2(), area.Size / camera.PixelsPerUnit);
        foreach (var legend in Game.instance.legends.Values)
            if (legend.Exists() && covered.Overlaps(legend.FaceAndBar) && legend.IsInFight)
                return true;
        return false;
    }
}
