// Something to practise on. Each dummy has its own way to fall.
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

    // Players strike it, they do not choose it.
    public override void MakeSelectable() { }
}
