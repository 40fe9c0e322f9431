/*
 * Builds the town's chickens and birds as scene objects. Create assembles one animal: a root with
 * its navigation agent and TownAnimal, and below it a scaled Model with the figure, the Animal and
 * the tap area. CreateMagicChicken and CreateBird start from that result and change parts of it.
 * Chickens and Birds hand the animals to a manager as templates instead of adding them as
 * children, and TownAnimalManager clones its templates when it starts. Flock stands apart: its
 * birds have no agent and no tap area and only drift by.
 */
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

    // Some birds only pass over the town. The higher one flies, the further away it is.
    public static SceneObject Flock(Box town)
    {
        // One speed for the whole flock, so that the birds keep their distances.
        const float speed = 1.3f;
        var flock = new SceneObject("Flock");
        // `x` counts from the town's left edge, so a bird with -2.9 starts 2.9 units outside it.
        foreach (
            var (x, y, size) in ((float, float, float)[])[(0, 4.6f, 0.5f), (-1.1f, 5.1f, 0.45f), (-1.5f, 4.3f, 0.5f), (-2.9f, 5.5f, 0.45f)]
        )
        {
            var figure = new Figure(AssetCache.Figures + "blueBird");
            figure.Skeleton.Shadow = Color.Clear;
            figure.Skeleton.Set(0, "Fly", loops: true);
            var bird = new SceneObject("passing bird")
            {
                figure,
                new SkeletalAnimationRandomator { animations = [new("Fly", 1)] }, // their wings don't beat in step
                new DriftingCloud(speed, town),
                new BirdLayering(),
                new ShrinkByCameraDistance { distanceScale = 1 },
            };
            flock.Add(bird.At(town.Left + x, y, size));
        }
        return flock;
    }

    static SceneObject CreateMagicChicken(NavigationMesh ground)
    {
        // Has its own figure but clucks with the ordinary chicken's sound.
        var chicken = Create("magicChicken", "chicken", AnimalType.Magic, 0.8f, 0.62f, ground);
        chicken.Add(MagicDust.Glitter());
        chicken.Find<TownAnimal>()!.unit.touchEffect = MagicDust.Burst();
        return chicken;
    }

    static SceneObject CreateBird(string figure, NavigationMesh ground)
    {
        var bird = Create(figure, "bird", AnimalType.Bird, 0.74f, 1.6f, ground);
        var animal = bird.Find<TownAnimal>()!;
        // Create has set these for an animal on foot. A bird flaps where others walk, and the
        // fixed 0.55 replaces the step rate that was derived from its size.
        animal.unit.walkAnimations = ["Fly"];
        animal.unit.walkAnimationModifier = 0.55f;
        // The unit's owner is the Model object, not the root with the agent, so BirdFlight sits
        // beside the figure it is given.
        animal.unit.Owner.Add(new BirdFlight { agent = animal.agent, figure = animal.unit.spineAnimation });
        return bird;
    }

    // `size` is its share of the drawing's size, `speed` is in units per second.
    static SceneObject Create(string figure, string sound, AnimalType kind, float size, float speed, NavigationMesh ground)
    {
        // Divided by the size below, because a smaller animal needs more steps for the same
        // distance: at 0.72 the modifier is 1.35 / 0.72 = 1.875.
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
        // The area lies inside the scaled Model, so its measures are divided by the size first. At
        // 0.72 the width is 0.7 / 0.72 = 0.97, which the scale brings back to 0.7 units. It is
        // centred on the feet and reaches up from them.
        var reach = new Box(-TapWidth / 2 / size, 0, TapWidth / size, TapHeight / size);
        var area = TapArea.Create(figure, reach, animal.spineAnimation, walker.AnimalTapped);
        area.Find<QuorvaleButton>()!.clickSound = sound;
        return new(figure) { walker.agent, walker, new SceneObject("Model") { animal.spineAnimation, animal, area }.At(0, 0, size) };
    }
}
