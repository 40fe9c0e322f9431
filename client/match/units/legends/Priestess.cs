// Faces her heal target, even while walking away from it.
public sealed class Priestess : Unit
{
    static readonly string[] standAnimationsWhileHealing = ["Stand2"];
    const string walkAnimationWhileHealing = "Walk2",
        walkAnimationBackwards = "Walk3";

    public enum SkinType
    {
        Classic,
        Jade,
        WarCleric,
        Royal,
    }

    public SkinType skin;

    // Replaces her run in the town, and in a match while she sprints. Empty for none.
    public string walkAnimationCreepy = "";

    Unit? healTarget;
    bool isChanellingHeal;

    bool IsHealing => HasStatusEffect("healerChannel");

    protected override string[] StandAnimations => IsHealing ? standAnimationsWhileHealing : base.StandAnimations;

    protected override string RunAnimation =>
        IsHealing ? HealingWalk
        : walkAnimationCreepy != "" && (!Game.instance.Exists() || HasStatusEffect("sprint")) ? walkAnimationCreepy
        : base.RunAnimation;

    string HealingWalk =>
        healTarget.Exists() && IsRight(healTarget.Owner.X) != IsRight(serverGoalPosition.X)
            ? walkAnimationBackwards
            : walkAnimationWhileHealing;

    public void SetHealBeamTarget(Unit? unit) => healTarget = unit;

    bool IsRight(float x) => x >= Owner.X;

    protected override void Step()
    {
        base.Step();
        if (isDead)
            return;
        if (IsHealing != isChanellingHeal)
            StandWithVariety(force: true);
        if (IsHealing && healTarget.Exists())
            UpdateDirectionFacing(IsRight(healTarget.Owner.X) ? 1 : -1, force: true);
        isChanellingHeal = IsHealing;
    }

    // Taking control of her ends the heal that she is channelling.
    public override void ControlCommand(int id)
    {
        if (spells.Count > 0)
            ControlCommandCastEnd(spells[0]);
        base.ControlCommand(id);
    }
}
