/// Where the bar is, and how large.
public partial class HealthBar
{
    /// Of legends, whatever their own size.
    const float targetChampionScale = 0.9f;

    /// Game units below the upper edge of the screen: there the score ends.
    const float Edge = 1.15f;

    /// Real seconds for which a bar stays on the screen without a reason.
    const float Patience = 0.2f;

    Vector3 originalLocalPosition;
    float lastTimeTargetted = float.NegativeInfinity;

    /// The unit has turned: its bar must not be seen from behind.
    public void FixOrientation()
    {
        float parent = Owner.Parent!.LocalScale.X;
        var size = unit.isChampion ? new Vector3(targetChampionScale / MathF.Abs(parent)) : Vector3.Abs(Owner.LocalScale);
        Owner.LocalScale = size with { X = MathF.CopySign(size.X, parent) };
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
