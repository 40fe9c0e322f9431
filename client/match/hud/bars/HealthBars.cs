// Templates of the bars above units. They attach to the unit's health bar anchor, just above its head.
static class HealthBars
{
    // In front of all units and the fog.
    public const int Layer = 15;

    // The width of a legend's bars, and their shift to the right, which makes room for the level badge.
    const float Width = 104,
        Middle = 10;

    // The size of a legend's bars together with the level badge, in canvas units.
    public static readonly Vector2 Room = new(126, 32);

    // Game units from the bar's bottom to where numbers pop out above it.
    public const float Height = 0.55f;

    // For buildings and the dragon.
    public static readonly Vector2 Large = new(140, 20);

    static readonly Color lost = "#FFD3BE";

    public static IEnumerable<SceneObject> All() => [Legend(), Other()];

    static SceneObject Other()
    {
        var health = Bar(Place.Bottom(0, 0, 52, 11), "own");
        var parts = Parts(health);
        parts.remainingHealth!.Owner.Active = false; // only large bars have room for it
        return Create("MinionHealthBar", parts, health);
    }

    static SceneObject Legend()
    {
        var experience = new Image { Color = Palette.Gold };
        SceneObject health = Bar(Place.Bottom(Middle, 11, Width, 20), "own"),
            mana = Bar(Place.Bottom(Middle, 4, Width, 9), "mana"),
            growth = new("Experience", Place.Fill(8, 2, 2, 1.5f)) { experience },
            level = Level(Place.Bottom(Middle - Width / 2 - 8, -2, 33, 36)),
            aggressive = Kit.Icon("swords", Place.Bottom(Middle + Width / 2 + 12, 5, 24, 24)),
            defensive = Kit.Icon("shield", Place.Bottom(Middle + Width / 2 + 12, 5, 24, 24)),
            name = Texts.OverWorld("", Place.Center(220, 16), 14),
            cheer = Buttons.Second("CHEER", Place.Bottom(Middle, 80, 120, 44)),
            arrow = new("Arrow") { EffectArt.Sprite("mark-line-head") };
        var effects = Several.Of(Match.StatusSlots, () => HUDStatusEffect.Create(24));
        arrow.Find<Sprite>()!.Color = Palette.Gold;
        arrow.LocalScale = new(0.6f);
        name.Active = false;
        var parts = Parts(health);
        parts.marks = HealthMarks.Create(health.FindChild("Inside")!);
        parts.manaBar = mana.Find<HealthBarDisplay>();
        parts.expBar = new() { expBar = experience };
        growth.Add(parts.expBar);
        parts.level = level.Label;
        parts.levelBacking = level.Find<Image>();
        parts.controllingUsername = name.Label;
        parts.agressiveStance = aggressive;
        parts.defensiveStance = defensive;
        parts.cheerPanel = cheer;
        parts.inObjectiveDirection = arrow;
        parts.statusEffects = effects.Each<HUDStatusEffect>();
        SceneObject track = new("Growth", Place.Bottom(Middle, 0, Width, 6)) { Kit.Piece("unit-bar"), growth },
            above =
                new("Above", Place.Bottom(Middle, 32, 220, 44))
                {
                    new Column { Spacing = 1, Align = new(0.5f, 0) },
                    new SceneObject("Effects", Place.Center(220, 24))
                    {
                        new Row { Spacing = 2, Align = new(0.5f) },
                        effects,
                    },
                    name,
                };
        var bar = Create("ChampionHealthBar", parts, track, mana, health, level, aggressive, defensive, above);
        parts.signs = bar.FindBelow<Group>();
        bar.FindBelow<Canvas>()!.Order = 1; // in front of towers' bars
        bar.Children[0].Add(cheer);
        bar.Add(arrow);
        return bar;
    }

    static HealthBarComponents Parts(SceneObject health) =>
        new()
        {
            healthBar = health.Find<HealthBarDisplay>()!,
            remainingHealth = Number(health).Label,
            controlledHealthBarSprite = Kit.PieceNamed("unit-fill-hero"),
            friendlyHealthBarSprite = Kit.PieceNamed("unit-fill-own"),
            enemyHealthBarSprite = Kit.PieceNamed("unit-fill-enemy"),
            neutralHealthBarSprite = Kit.PieceNamed("unit-fill-neutral"),
        };

    // Taps pass through the bar to the unit.
    static SceneObject Create(string name, HealthBarComponents parts, params SceneObject[] shown) =>
        new(name)
        {
            parts,
            new SceneObject("Bars", Place.Center(0, 0))
            {
                new Canvas(CanvasKind.World) { Layer = Layer },
                new ScreenSized(),
                new SceneObject("Signs", Place.Center(0, 0))
                {
                    new Group { BlocksInput = false },
                    shown,
                },
            },
        };

    public static SceneObject Bar(Place place, string fill)
    {
        var display = new HealthBarDisplay
        {
            bar = Kit.Piece($"unit-fill-{fill}"),
            catchUpBar = new() { Color = lost },
        };
        return new("Bar", place)
        {
            Kit.Piece("unit-bar"),
            display,
            new SceneObject("Inside", Place.Fill(2, 2, 2, 2))
            {
                new SceneObject("Lost", Place.Fill()) { display.catchUpBar },
                new SceneObject("Fill", Place.Fill()) { display.bar },
            },
        };
    }

    // Adds a label to a bar.
    public static SceneObject Number(SceneObject bar)
    {
        var number = Texts.OverWorld("", Place.Fill(), 13);
        number.Label.Outline = 2;
        bar.Add(number);
        return number;
    }

    // A small level badge, with a font size that is still readable.
    public static SceneObject Level(Place place)
    {
        var level = Badge.Level(place);
        level.Label.Size = 14;
        level.Label.Owner.Place = Place.Fill();
        return level;
    }
}
