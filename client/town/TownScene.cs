// The town, the place between matches.
static class TownScene
{
    /// <summary>
    /// An iterator: each part is built only when the caller asks for the next one. The one map is
    /// shared by the view, the scenery, the town and the interface, so all of them agree on the
    /// places of things.
    /// </summary>
    public static IEnumerable<SceneObject> Create()
    {
        var map = new TownMap();
        // Made early because the view needs them, but handed out only after the town.
        var clouds = TownScenery.Clouds(map);
        foreach (var part in TownView.Create(map, clouds))
            yield return part;
        yield return Town(map);
        yield return clouds;
        yield return new SceneObject("Arrivals") { new YouReceivedManager() };
        yield return TownSoundscape.Create();
        yield return TownInterface.Create(map);
    }

    // The town's visible world: scenery, buildings, signs, legends and animals.
    static SceneObject Town(TownMap map)
    {
        var town = new SceneObject("Town") { new FullScreenMenuOptimizer() };
        foreach (var part in TownScenery.Create(map))
            town.Add(part);
        var signs = BuildingSign.CreateBoard(map);
        foreach (var building in map.Buildings)
        {
            var sign = new BuildingSign(map, building);
            // The tag hangs on the common board and not on its building, while the building gets
            // the sign itself.
            signs.Add(sign.tag);
            town.Add(TownBuilding.Create(building, sign));
        }
        town.Add(signs);
        // Finds only what has been added so far. Particles of the legends and animals, which are
        // added below, are not among the optional effects.
        var petalsAndSmoke = town.FindAllBelow<Particles>(withInactive: true);
        town.Add(new OptionalWorldEffects { otherEffects = [.. petalsAndSmoke.Select(particles => particles.Owner)] });

        // The legends, chickens and birds all get this same parent to find their meeting points.
        var places = new SceneObject("Meeting points");
        foreach (var point in map.MeetingPoints)
            places.Add(TownMeetingPoint.Create(point));
        var ground = map.Ground;
        town.Add(
            new SceneObject("Legends")
            {
                new TownUnits { townMeetingPointParent = places, ground = ground },
                new TownRecruitableUnits(),
                places,
            }
        );
        town.Add(TownAnimals.Chickens(ground, places));
        town.Add(TownAnimals.Birds(ground, places));
        town.Add(TownAnimals.Flock(map.Bounds));
        return town;
    }
}
