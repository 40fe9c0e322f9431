/// How the display of the selected unit is put together: who it is beside the cards, its items at the lower edge.
static class ProfilePanel
{
    const float Width = 240;

    static readonly (string Icon, string Format)[] stats =
    [
        ("attackDamage", "0"),
        ("abilityPower", "0"),
        ("attackSpeed", "0.00"),
        ("armor", "0"),
        ("magicResist", "0"),
        ("speed", "0"),
    ];

    public static SceneObject Create(Place place, SceneObject items)
    {
        var (face, frame) = (new Image(), Kit.Piece("portrait"));
        SceneObject title = Texts.Name("", Place.TopLeft(78, 8, 152, 18)),
            level = Badge.Level(Place.TopLeft(1, 47, 28, 30)),
            health = HealthBars.Bar(Place.TopLeft(77, 30, 154, 19), "hero"),
            mana = HealthBars.Bar(Place.TopLeft(77, 51, 154, 18), "mana"),
            healthNumbers = Numbers(health),
            manaNumbers = Numbers(mana),
            strategy = StrategyButton.Create(),
            strength = new("Strength", Place.Center(Width, 62)) { Kit.Piece("panel-hud"), new Grid(70, 22) { Padding = new(12, 8), Spacing = new(3, 2) } };
        ResourceDisplay[] numbers = [.. stats.Select(stat => Stat(strength, stat.Icon, stat.Format))];
        var display = new HudProfileDisplay
        {
            profilePicture = face,
            profileBorder = frame,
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
        };
        var who = new SceneObject("Who", Place.Center(Width, 78))
        {
            Kit.Piece("panel-hud"),
            FramedFace.Create(Place.TopLeft(8, 9, 60, 60), face, frame),
            title,
            health,
            mana,
            level,
        };
        return new("Selected Unit", Place.Fill())
        {
            display,
            new SceneObject("Profile", place) { new Column { Spacing = 4 }, who, strategy, strength, StatusEffectPanel.Create(Place.Center(Width, 28), 28) },
            items,
        };
    }

    static SceneObject Numbers(SceneObject bar)
    {
        var numbers = Texts.OverWorld("", Place.Fill(), 13);
        bar.Add(numbers);
        return numbers;
    }

    static ResourceDisplay Stat(SceneObject panel, string icon, string format)
    {
        var number = Texts.Name("", Place.Fill(26, 0, 0, 0));
        number.Label.Size = 14;
        var display = new ResourceDisplay { text = number.Label, displayFormat = format };
        panel.Add(
            new SceneObject(icon, Place.Center(70, 22))
            {
                display,
                new SceneObject("Sign", Place.Left(0, 0, 22, 22)) { new Image(AssetCache.GetStatIcon(icon)!) { KeepsAspect = true } },
                number,
            }
        );
        return display;
    }
}
