// A legend's progress towards its next level.
public class ExpBar : Component
{
    // The fraction of the remaining difference covered per second.
    const float Speed = 3;

    public required Image expBar;

    // Fractions of a level.
    float currentXP,
        goalXP;

    public void SetNewGoalXP(float newXP) => goalXP = newXP;

    // Skips the changes that happened while the bar was hidden.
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
