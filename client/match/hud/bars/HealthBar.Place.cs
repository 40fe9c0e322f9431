// Positioning the bar.
public partial class HealthBar
{
    // Canvas units between the top of the screen and a bar. A legend's bar may lie behind the HUD, which then turns translucent; all
    // other bars stay below the score.
    const float LegendMargin = 40,
        TopMargin = 102;

    // Bars at most this far from the middle of the screen also stay below the herald's banner and the kills, in canvas units.
    const float BannerReach = 400;

    // Canvas units kept between the bar's bottom centre and the minimap.
    static readonly Vector2 clearance = new(80, 50);

    // Real seconds for which a bar is still kept on screen after the reason for it has ended.
    const float KeepOnScreenTime = 0.2f;

    Vector3 originalLocalPosition;
    float lastTimeTargetted = float.NegativeInfinity;

    // Above the unit's feet, as long as neither a crowd nor the edge of the screen moves it.
    public float RestingHeight => originalLocalPosition.Y;

    // Cancels the unit's scale and mirroring, so that the bar keeps its size and is never flipped.
    public void FixOrientation()
    {
        var parent = Owner.Parent!.LocalScale;
        Owner.LocalScale = new(1 / parent.X, 1 / MathF.Abs(parent.Y), 1);
    }

    // Moves the bar down when a fight at the top of the screen would hide it.
    void KeepOnScreen()
    {
        var last = Owner.Position;
        if (Owner.LocalPosition != originalLocalPosition)
            Owner.LocalPosition = originalLocalPosition;
        if (Camera.Main is not { } camera)
            return;
        if (unit.isChampion)
            MakeRoom();
        if (!ShouldKeepHealthBarOnScreen())
            return;
        var natural = Owner.Position;
        float top = camera.Region.Bottom + CeilingAt(camera.ToScreen(natural).X) / camera.PixelsPerUnit;
        if (natural.Y > top)
            Owner.Position = Vector3.Lerp(last, natural with { Y = top }, Smoothing.Factor(0.3f));
    }

    // The highest screen y at this x where the HUD does not cover the bar.
    float CeilingAt(float x)
    {
        var screen = Host.Current.ScreenSize;
        bool isBelowBanners = MathF.Abs(x - screen.X / 2) < BannerReach * Interface.Scale,
            isBelowHerald = isBelowBanners && StoryMessage.instance?.Room > 0;
        if (unit.isChampion && !isBelowHerald)
            return screen.Y - LegendMargin * Interface.Scale;
        if (Game.instance?.miniMap?.Owner is { IsActive: true } map && map.Rect.Placed(map.Matrix) is var area)
            if (MathF.Abs(x - area.Center.X) < area.Width / 2 + clearance.X * Interface.Scale)
                return area.Bottom - clearance.Y * Interface.Scale;
        return screen.Y - (TopMargin + (isBelowBanners ? HeightOfBanners() : 0)) * Interface.Scale;
    }

    static float HeightOfBanners()
    {
        float height = (StoryMessage.instance?.Room ?? 0) + (Game.instance?.killFeed?.IsDisplaying == true ? KillBanner.Room : 0);
        return height == 0 ? 0 : height + Space.Small;
    }

    bool ShouldKeepHealthBarOnScreen()
    {
        if (unit.health == unit.maxHealth)
            return false;
        bool isImportant = unit.isChampion || unit.IsTower() || unit.IsNexus() || unit.IsJungleMinion();
        bool isTarget = UserInterface.instance?.unitControlEffect.CurrentTarget == unit;
        if (isTarget || isImportant && Camera.Main?.Region.Contains(unit.position) == true)
            lastTimeTargetted = Time.Real;
        return Time.Real - lastTimeTargetted < KeepOnScreenTime;
    }
}
