/// Where the bar is.
public partial class HealthBar
{
    /// Game units below the upper edge of the screen: there the score ends.
    const float Edge = 1.15f;

    /// Real seconds for which a bar stays on the screen without a reason.
    const float Patience = 0.2f;

    Vector3 originalLocalPosition;
    float lastTimeTargetted = float.NegativeInfinity;

    /// The unit has turned or grown: its bar keeps its size and is never seen from behind.
    public void FixOrientation()
    {
        var parent = Owner.Parent!.LocalScale;
        Owner.LocalScale = new(1 / parent.X, 1 / MathF.Abs(parent.Y), 1);
    }

    /// Who fights at the upper edge shows the bar all the same.
    void KeepOnScreen()
    {
        var last = Owner.Position;
        if (Owner.LocalPosition != originalLocalPosition)
            Owner.LocalPosition = originalLocalPosition;
        if (!ShouldKeepHealthBarOnScreen() || Camera.Main is not { } camera)
            return;
        float top = camera.Region.Top - Edge;
        var natural = Owner.Position;
        if (natural.Y > top)
            Owner.Position = Vector3.Lerp(last, natural with { Y = top }, PerFrame.Part(0.3f));
    }

    bool ShouldKeepHealthBarOnScreen()
    {
        if (unit.health == unit.maxHealth)
            return false;
        bool isImportant = unit.isChampion || unit.IsTower() || unit.IsJungleMinion();
        if (UserInterface.instance?.unitControlEffect.CurrentTarget == unit || isImportant && Camera.Main?.Region.Contains(unit.position) == true)
            lastTimeTargetted = Time.Real;
        return Time.Real - lastTimeTargetted < Patience;
    }
}
