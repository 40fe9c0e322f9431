// Where the bar is.
public partial class HealthBar
{
    // Canvas units below the upper edge of the screen: there a bar is clear of the score.
    const float Edge = 102;

    // Canvas units that the middle of a bar's foot keeps from the small map.
    static readonly Vector2 clearance = new(80, 50);

    // Real seconds for which a bar stays on the screen without a reason.
    const float Patience = 0.2f;

    Vector3 originalLocalPosition;
    float lastTimeTargetted = float.NegativeInfinity;

    // The unit has turned or grown: its bar keeps its size and is never seen from behind.
    public void FixOrientation()
    {
        var parent = Owner.Parent!.LocalScale;
        Owner.LocalScale = new(1 / parent.X, 1 / MathF.Abs(parent.Y), 1);
    }

    // Who fights at the upper edge shows the bar all the same.
    void KeepOnScreen()
    {
        var last = Owner.Position;
        if (Owner.LocalPosition != originalLocalPosition)
            Owner.LocalPosition = originalLocalPosition;
        if (!ShouldKeepHealthBarOnScreen() || Camera.Main is not { } camera)
            return;
        var natural = Owner.Position;
        float top = camera.Region.Bottom + CeilingAt(camera.ToScreen(natural).X) / camera.PixelsPerUnit;
        if (natural.Y > top)
            Owner.Position = Vector3.Lerp(last, natural with { Y = top }, PerFrame.Part(0.3f));
    }

    // The highest pixel at which nothing hides a bar.
    static float CeilingAt(float x)
    {
        if (Game.instance?.miniMap?.Owner is { IsActive: true } map && map.Rect.Placed(map.Matrix) is var area)
            if (MathF.Abs(x - area.Center.X) < area.Width / 2 + clearance.X * Interface.Scale)
                return area.Bottom - clearance.Y * Interface.Scale;
        return Host.Current.ScreenSize.Y - Edge * Interface.Scale;
    }

    bool ShouldKeepHealthBarOnScreen()
    {
        if (unit.health == unit.maxHealth)
            return false;
        bool isImportant = unit.isChampion || unit.IsTower() || unit.IsJungleMinion();
        bool isTarget = UserInterface.instance?.unitControlEffect.CurrentTarget == unit;
        if (isTarget || isImportant && Camera.Main?.Region.Contains(unit.position) == true)
            lastTimeTargetted = Time.Real;
        return Time.Real - lastTimeTargetted < Patience;
    }
}
