// Templates of units with a skeletal figure: legends, creeps, monsters.
static class FigureTemplate
{
    // Between the figure's head and its health bar.
    const float Gap = 0.08f;

    // Figures are wider than their body radius, and the tap area should end at their feet.
    static readonly Vector2 tapArea = new(1.4f, 0.8f);

    const string Folder = "art/characters/";

    // What a figure does now and then while it stands about, and how often it just stands in between.
    const string Idle = "Idle";
    const int StandsPerIdle = 3;

    public static bool Exists(string figure) => Resources.Exists($"{Folder}{figure}/rig.json");

    // Reads the unit's animations and measurements from the figure's model.
    public static SceneObject Create(string figure, Unit unit, string? skin = null)
    {
        var model = RigModels.Get(Folder + figure);
        var atRest = new Skeleton(model);
        var assets = new AssetCacheUnit
        {
            unit = figure,
            skin = skin ?? "",
            isCreature = unit is Creep,
        };
        unit.skeletalAnimation = new Figure(model.Path, skin);
        unit.attackAnimations = AttacksOf(model);
        if (model.Find(Idle) != null)
            unit.standAnimations = [.. Enumerable.Repeat("Stand", StandsPerIdle), Idle];
        unit.landAfterTeleportAnimation = model.Find("Land")?.Name ?? "";
        unit.projectileTargetHeight = atRest.FindBone("chest")?.Position.Y ?? 0.4f;
        unit.shadowScale = model.ShadowRadius;
        unit.shadowOffset = new(-Unit.TrunkOf(atRest)?.Position.X ?? 0, 0);
        unit.damagedSounds = assets.sounds.VariantsOf("Damaged");
        unit.selectionCanvasScaling = tapArea;
        float top = atRest.FindBone("top")?.Position.Y ?? 1;
        return new SceneObject(figure)
        {
            unit,
            unit.skeletalAnimation,
            assets,
            UnitMarks.Target(unit.shadowScale),
            UnitMarks.HealthBar(top + Gap),
        };
    }

    // "BasicAttack" and its variants, except the fist ones, which belong to the ogre's melee mode.
    static string[] AttacksOf(RigModel model) =>
        [.. model.Animations.Select(a => a.Name).Where(name => name.StartsWith("BasicAttack") && !name.EndsWith("Fists"))];
}
