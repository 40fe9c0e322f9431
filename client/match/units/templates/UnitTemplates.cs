// Builds the template of any battlefield unit.
static class UnitTemplates
{
    // A legend's name may include a skin: "fighter/BlackKnight". Returns null for an unknown name.
    public static SceneObject? Create(string name)
    {
        // Only a name with exactly one slash is split: "fighter/BlackKnight" gives that kind and
        // skin, while "creep" keeps a null skin. With two slashes the whole text stays the kind.
        var (kind, skin) = name.Split('/') is [var first, var second] ? (first, second) : (name, null);
        // The order of the arms counts. Fixed names are matched before any look at the files, and
        // Exists turns unknown names into null before a rig is loaded. Of the figures left,
        // legends keep their skin, and the others become creeps without one.
        return kind switch
        {
            "tower" => BuildingTemplates.Tower(),
            "goblinTower" => BuildingTemplates.GoblinTower(),
            "nexus" => BuildingTemplates.Nexus(),
            "barracks" => BuildingTemplates.Barracks(),
            "goblinCage" => BuildingTemplates.GoblinCage(),
            "towerRuin" => TowerRuin.Old("tower-ruin"),
            "goblinTowerRuin" => TowerRuin.Old("goblin-ruin"),
            "goblinCageRuin" => TowerRuin.Old("cage-ruin"),
            "flag" => FigureTemplate.Create("flag", Flag()),
            "dummy" => FigureTemplate.Create("dummy", new TrainingDummy()),
            "riverDragon" => DragonTemplate.Create(),
            "PlantTurret" => FigureTemplate.Create("plantTurret", new PlantMinion { customSpawnAnimation = "Spawn" }),
            "creep" => FigureTemplate.Create("creepMelee", new Creep()),
            "FighterUltimate" or "fighterUltimate" => FigureTemplate.Create("fighter", new Unit(), skin == "default" ? null : skin),
            _ when !FigureTemplate.Exists(kind) => null,
            _ when IsLegend(kind) => LegendTemplate.Create(kind, skin),
            _ => FigureTemplate.Create(kind, new Creep()),
        };
    }

    /// <summary>
    /// The sound is picked once per template, here. The stand animation holds only if the model has
    /// no "Idle", since FigureTemplate would then replace it.
    /// </summary>
    static Flag Flag() => new() { standAnimations = ["stand"], touchFlag = Dice.Pick(SoundClips.VariantsOf("touchFlag")) };

    public static bool IsLegend(string kind) => Tuner.GetUnitParameter(kind, "isChampion").Number == 1;
}
