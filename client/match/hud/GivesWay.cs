// Makes a part of the HUD translucent while a fighting legend's face or health bar is behind it. It can still be pressed, and the pointer
// brings it back. The camera keeps fights clear of all these parts as well as it can.
sealed class GivesWay : Component
{
    const float FadedOpacity = 0.12f,
        FadeTime = 0.25f;

    // The parts that are active now.
    public static readonly List<GivesWay> All = [];

    readonly Group look = new();

    // In screen pixels.
    public Box Area => Owner.Rect.Placed(Owner.Matrix);

    protected override void Created() => Owner.Add(look);

    protected override void Activated()
    {
        All.Add(this);
        look.Alpha = Wanted;
    }

    protected override void Deactivated() => All.Remove(this);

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
        if (area.Contains(Input.PointerPosition))
            return false;
        var covered = new Box(camera.ToWorld(area.Min).AsVector2(), area.Size / camera.PixelsPerUnit);
        foreach (var legend in Game.instance.legends.Values)
            if (legend.Exists() && covered.Overlaps(legend.FaceAndBar) && legend.IsInFight)
                return true;
        return false;
    }
}
