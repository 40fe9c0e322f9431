// Builds the selected unit's display at the bottom of the screen: profile, items and status effects.
static class ProfilePanel
{
    // The info feed sits above it with the same width. `Middle` is measured from the screen's centre.
    public const float Width = 232,
        Middle = -280,
        Top = 152;

    /// <summary>
    /// The order sets both the place in the grid and the index that HudProfileDisplay.ShowStats
    /// writes to. Each name serves as the icon's key and as the name of the scene object.
    /// </summary>
    static readonly (string Icon, string Format)[] stats =
    [
        ("attackDamage", "0"),
        ("abilityPower", "0"),
        ("attackSpeed", "0.00"),
        ("armor", "0"),
        ("magicResist", "0"),
        ("speed", "0"),
    ];

    /// <summary>
    /// The caller builds the items and effects. The items must already contain their slots, because
    /// these are collected here once.
    /// </summary>
    public static SceneObject Create(SceneObject items, SceneObject effects)
    {
        // Face, frame and ground are made up front because two places need the same instances:
        // FramedFace.Create lays them out and HudProfileDisplay changes them later.
        var face = new Image();
        var frame = Kit.Piece("portrait");
        var ground = new Image();
        // The six stats fill three columns and two rows exactly: 3 * 68 + 2 * 3 + 2 * 11 = 232,
        // the panel's width, and 2 * 20 + 2 + 2 * 6 = 54, its height. Another stat or a wider cell
        // needs new sizes.
        var grid = new Grid(68, 20) { Padding = new(11, 6), Spacing = new(3, 2) };
        // The portrait ends at 6 + 66 = 72, so the title and bars start just right of it, at 78
        // and 76, and end at 222 and 223 of the 232 units.
        SceneObject title = Texts.Name("", Place.TopLeft(78, 7, 144, 20)),
            level = HealthBars.Level(Place.BottomLeft(-3, -2, 30, 32)),
            health = HealthBars.Bar(Place.TopLeft(76, 29, 147, 21), "hero"),
            mana = HealthBars.Bar(Place.TopLeft(76, 51, 147, 19), "mana"),
            healthNumbers = HealthBars.Number(health),
            manaNumbers = HealthBars.Number(mana),
            strategy = StrategyButton.Create(),
            strength = new("Strength", Place.Center(Width, 54)) { Kit.Piece("panel-hud"), grid };
        // Stat also adds its cell to the panel, so this one pass fills the grid and the array in
        // the same order.
        ResourceDisplay[] numbers = [.. stats.Select(stat => Stat(strength, stat.Icon, stat.Format))];
        // Slots that are hidden at this moment are collected too, or they would never be filled.
        // plainBorder remembers the frame's first picture, because ShowNewUnit replaces the one in
        // the frame and needs it again for other units.
        var display = new HudProfileDisplay
        {
            profilePicture = face,
            profileBorder = frame,
            backingImage = ground,
            unitTitle = title.Label,
            profileLevel = level.Label,
            profileHealth = healthNumbers.Label,
            profileMana = manaNumbers.Label,
            profileHealthBar = health.Find<HealthBarDisplay>()!,
            profileManaBar = mana.Find<HealthBarDisplay>()!,
            stats = numbers,
            statsObject = strength,
            inventorySlots = [.. items.FindAllBelow<InventorySlot>(withInactive: true)],
            inventory = items,
            strategyButton = strategy.Find<StrategyButton>()!,
            plainBorder = frame.Picture!,
            chosenBorder = Kit.PieceNamed("portrait-selected"),
            friendlyFill = Kit.PieceNamed("unit-fill-hero"),
            enemyFill = Kit.PieceNamed("unit-fill-enemy"),
        };
        // The level comes last because it overlaps the portrait's lower left corner and has to lie
        // over it.
        var who = new SceneObject("Who", Place.Center(Width, 78))
        {
            new CoversFight(),
            Kit.Piece("panel-hud"),
            FramedFace.Create(Place.TopLeft(6, 6, 66, 66), face, frame, ground),
            title,
            health,
            mana,
            level,
        };
        // The column is 142 high, too low for all three parts (46 + 54 + 78 and two gaps of 4 make
        // 186). It suffices because strategy and strength are not shown together: with the stats
        // it takes 54 + 4 + 78 = 136.
        return new("Selected Unit", Place.Fill())
        {
            display,
            new SceneObject("Profile", Place.Bottom(Middle, 10, Width, Top - 10))
            {
                new Column { Spacing = 4, Align = default },
                strategy,
                strength,
                who,
            },
            items,
            effects,
        };
    }

    static ResourceDisplay Stat(SceneObject panel, string icon, string format)
    {
        // The number starts at 26, clear of the 21 wide sign, which leaves it 42 of the cell's 68
        // units.
        var number = Texts.Name("", Place.Fill(26, 0, 0, 0), size: 14);
        var display = new ResourceDisplay { text = number.Label, displayFormat = format };
        panel.Add(
            new SceneObject(icon, Place.Center(68, 20))
            {
                display,
                new SceneObject("Sign", Place.Left(0, 0, 21, 21)) { new Image(AssetCache.GetStatIcon(icon)!) { KeepsAspect = true } },
                number,
            }
        );
        return display;
    }
}
