// A legend's way to its next level.
public class ExpBar : Component
{
    // Of the way that is left, each second.
    const float Speed = 3;

    public required Image expBar;

    // Shares of a level.
    public float goalXP;
    float currentXP;

    // Nobody sees what it missed.
    protected override void Activated() => currentXP = goalXP;

    protected override void Step()
    {
        if (currentXP < goalXP)
            currentXP = float.Lerp(currentXP, goalXP, MathF.Min(1, Speed * Time.Step));
        else if (currentXP > goalXP)
            BeginLevel();
        expBar.Share = currentXP;
    }

    void BeginLevel()
    {
        currentXP = goalXP;
        EffectsManager.GetGeneralEffect("LevelUpSparks")?.Position = Owner.Position;
    }
}
