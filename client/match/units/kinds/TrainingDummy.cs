// A practice target. Successive dummies cycle through the death animations.
public sealed class TrainingDummy : Creep
{
    static int dummiesSpawned;

    public string[] specialDeathAnimations = ["Death", "Death2", "Death3"];

    int dummyNumber;

    protected override string DeathAnimation =>
        specialDeathAnimations.Length > 0 ? specialDeathAnimations[dummyNumber % specialDeathAnimations.Length] : base.DeathAnimation;

    protected override void FirstStep()
    {
        dummyNumber = dummiesSpawned++;
        base.FirstStep();
    }

    // Dummies can be attacked but not selected.
    public override void MakeSelectable() { }
}
