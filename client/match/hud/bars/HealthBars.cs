/// The templates of the bars over units.
static class HealthBars
{
    /// Before all units and the fog.
    public const int Layer = 15;

    /// Canvas units that make one game unit.
    const float Units = 100;

    /// From a legend's place to the middle of its bars: the level stands before them.
    const float Middle = 8;

    /// For buildings and the dragon.
    public static readonly Vector2 Large = new(130, 15);

    static readonly Color lost = "#FFD3BE";

    public static IEnumerable<SceneObject> All() => [Legend(), Other()];

    static SceneObject Other()
    {
        var health = Bar(Place.Center(0, 5, 52, 10), "own");
        return Create("MinionHealthBar", Parts(health), health);
    }

    static SceneObject Legend()
    {
        SceneObject health = Bar(Place.Center(Middle, 24, 100, 15), "own"),
            mana = Bar(Place.Center(Middle, 11, 100, 8), "mana"),
            level = Badge.Level(Place.Center(-46, 16, 30, 32)),
            name = Texts.OverWorld("", Place.Center(Middle, 42, 200, 18), 14),
            aggressive = Kit.Icon("swords", Place.Center(Middle + 64, 20, 24, 24)),
            defensive = Kit.Icon("shield", Place.Center(Middle + 64, 20, 24, 24)),
            effects = new("Effects", Place.Center(Middle, -10, 200, 22)) { new Row { Spacing = 2, Align = new(0.5f) } },
            cheer = Buttons.Second("CHEER", Place.Center(Middle, 100, 120, 44)),
            arrow = new("Arrow") { EffectArt.Sprite("mark-line-head") };
        arrow.Find<Sprite>()!.Color = Palette.Gold;
        arrow.LocalScale = new(0.6f);
        var experience = new Image { Color = Palette.Gold };
        var parts = Parts(health);
        parts.marks = HealthMarks.Create(health.FindChild("Inside")!);
        parts.manaBar = mana.Find<HealthBarDisplay>();
        parts.expBar = new() { expBar = experience };
        parts.level = level.Label;
        parts.controllingUsername = name.Label;
        (parts.agressiveStance, parts.defensiveStance) = (aggressive, defensive);
        (parts.cheerPanel, parts.inObjectiveDirection) = (cheer, arrow);
        parts.statusEffects = [.. Enumerable.Range(0, Unit.StatusSlots).Select(_ => HUDStatusEffect.Create(22).Find<HUDStatusEffect>()!)];
        foreach (var effect in parts.statusEffects)
            effects.Add(effect.Owner);
        var experienceBar = new SceneObject("Experience", Place.Center(Middle, 4, 96, 3)) { experience, parts.expBar };
        var bar = Create("ChampionHealthBar", parts, health, mana, experienceBar, level, name, aggressive, defensive, effects);
        bar.FindBelow<Canvas>()!.Order = 1; // before those of towers
        bar.Children[0].Add(cheer);
        bar.Add(arrow);
        return bar;
    }

    static HealthBarComponents Parts(SceneObject health) =>
        new()
        {
            healthBar = health.Find<HealthBarDisplay>()!,
            controlledHealthBarSprite = Kit.PieceNamed("unit-fill-hero"),
            friendlyHealthBarSprite = Kit.PieceNamed("unit-fill-own"),
            enemyHealthBarSprite = Kit.PieceNamed("unit-fill-enemy"),
            neutralHealthBarSprite = Kit.PieceNamed("unit-fill-neutral"),
        };

    /// Taps go through to the unit.
    static SceneObject Create(string name, HealthBarComponents parts, params SceneObject[] shown)
    {
        var signs = new SceneObject("Signs", Place.Center(0, 0)) { new Group { BlocksInput = false } };
        foreach (var part in shown)
            signs.Add(part);
        var canvas = new SceneObject("Bars", Place.Center(0, 0)) { new Canvas(CanvasKind.World) { Layer = Layer }, signs };
        canvas.LocalScale = new(1 / Units);
        return new(name) { parts, canvas };
    }

    public static SceneObject Bar(Place place, string fill)
    {
        var display = new HealthBarDisplay { bar = Kit.Piece($"unit-fill-{fill}"), catchUpBar = new() { Color = lost } };
        return new("Bar", place)
        {
            Kit.Piece("unit-bar"),
            display,
            new SceneObject("Inside", Place.Fill(2, 2, 2, 2)) { new SceneObject("Lost", Place.Fill()) { display.catchUpBar }, new SceneObject("Fill", Place.Fill()) { display.bar } },
        };
    }
}
