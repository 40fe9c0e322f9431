// Lets the chickens loose, and the magic one if the player may claim it.
public sealed class TownAnimalManager : SingleComponent<TownAnimalManager>
{
    /// <summary>
    /// How many clones of each template are made at the start. Animals already placed below the
    /// owner come on top of these.
    /// </summary>
    public int numChickens,
        numBabyChicks;
    public required SceneObject Chicken,
        Chick,
        magicChicken;
    public required SceneObject meetingPointParent;

    public readonly List<TownAnimal> townAnimals = [];

    TownMeetingPoint[] meetingPoints = [];
    bool hasCheckedMagicChicken;

    protected override void FirstStep()
    {
        // Has to come before any LetLoose, which hands this array to the animal's Init.
        meetingPoints = [.. meetingPointParent.FindAllBelow<TownMeetingPoint>(withInactive: true)];
        // Gathered before the cloning below. Searched for afterwards, the clones would turn up
        // here too and be let loose a second time.
        var placed = Owner.FindAllBelow<TownAnimal>();
        for (int i = 0; i < numChickens; i++)
            CreateAnimal(Chicken);
        for (int i = 0; i < numBabyChicks; i++)
            CreateAnimal(Chick);
        foreach (var animal in placed)
            LetLoose(animal);
        this.WatchAlways(CheckMagicChicken, State.profile);
    }

    // Once a visit, as soon as the profile is known.
    void CheckMagicChicken()
    {
        // The first known profile decides. Once the flag is set later calls return here, so a
        // right gained during the visit brings no chicken.
        if (hasCheckedMagicChicken || !State.profile.HasState())
            return;
        hasCheckedMagicChicken = true;
        bool isThere = State.profile.t?.CanRedeemChicken == true;
        Log.Info($"Should we create magical chicken: {isThere}");
        if (isThere)
            CreateAnimal(magicChicken);
    }

    // No two have quite the same size.
    void CreateAnimal(SceneObject template)
    {
        var animal = template.Clone();
        // Adds the same amount to all three axes, at most 5% either way: a scale of 1 ends between
        // 0.95 and 1.05.
        animal.LocalScale += new Vector3(animal.LocalScale.X * Dice.Between(-0.05f, 0.05f));
        Owner.Add(animal);
        LetLoose(animal.Find<TownAnimal>()!);
    }

    void LetLoose(TownAnimal animal)
    {
        townAnimals.Add(animal);
        animal.Init(meetingPoints);
    }

    protected override void Step()
    {
        if (Input.WasPressed(Keys.C) && QuorvaleSettings.IsDevModeAccess())
            CreateAnimal(Chicken);
    }
}
