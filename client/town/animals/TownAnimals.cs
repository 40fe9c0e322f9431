using static Animal;

// The animals that live in the town: how many, how large and how fast.
static class TownAnimals
{
    // In game units. Even a chick can be hit.
    const float TapWidth = 0.7f,
        TapHeight = 0.65f;

    public static SceneObject Chickens(NavigationMesh ground, SceneObject meetingPoints) =>
        new("Chickens")
        {
            new TownAnimalManager
            {
                numChickens = 8,
                numBabyChicks = 6,
                Chicken = Create("chicken", "chicken", AnimalType.Chicken, 0.72f, 0.62f, ground),
                Chick = Create("chick", "chick", AnimalType.Chicken, 0.72f, 0.54f, ground),
                magicChicken = CreateMagicChicken(ground),
                meetingPointParent = meetingPoints,
            },
        };

    public static SceneObject Birds(NavigationMesh ground, SceneObject meetingPoints) =>
        new("Birds")
        {
            new BirdManager
            {
                numOfBirds = 9,
                BlueBird = CreateBird("blueBird", ground),
                RedBird = CreateBird("redBird", ground),
                meetingPointParent = meetingPoints,
            },
        };

    static SceneObject CreateMagicChicken(NavigationMesh ground)
    {
        var chicken = Create("magicChicken", "chicken", AnimalType.Magic, 0.8f, 0.62f, ground);
        chicken.Add(MagicDust.Glitter());
        chicken.Find<TownAnimal>()!.unit.touchEffect = MagicDust.Burst();
        return chicken;
    }

    static SceneObject CreateBird(string figure, NavigationMesh ground)
    {
        var bird = Create(figure, "bird", AnimalType.Bird, 0.74f, 1.6f, ground);
        var animal = bird.Find<TownAnimal>()!;
        animal.unit.walkAnimations = ["Fly"];
        animal.unit.walkAnimationModifier = 0.55f;
        animal.unit.Owner.Add(new BirdFlight { agent = animal.agent, figure = animal.unit.spineAnimation });
        return bird;
    }

    // `size` is its share of the drawing's size, `speed` is in units per second.
    static SceneObject Create(string figure, string sound, AnimalType kind, float size, float speed, NavigationMesh ground)
    {
        const float stepsPerUnit = 1.35f; // at full size
        var animal = new Animal
        {
            spineAnimation = new(AssetCache.Figures + figure),
            animalType = kind,
            walkAnimationModifier = stepsPerUnit / size,
        };
        var walker = new TownAnimal
        {
            unit = animal,
            agent = new() { Mesh = ground },
            baseSpeed = speed,
            scale = size,
        };
        var reach = new Box(-TapWidth / 2 / size, 0, TapWidth / size, TapHeight / size);
        var area = TapArea.Create(figure, reach, animal.spineAnimation, walker.AnimalTapped);
        area.Find<QuorvaleButton>()!.clickSound = sound;
        return new(figure) { walker.agent, walker, new SceneObject("Model") { animal.spineAnimation, animal, area }.At(0, 0, size) };
    }
}
