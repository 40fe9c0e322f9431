// Builds the sandbox's buttons below the minimap, and the window in which the fight is composed.
static class SandboxScreen
{
    // The name of the buttons' canvas.
    public const string Toolbar = "Sandbox Toolbar";

    /// <summary>
    /// Inner leaves 48 of the window's width free, which makes 1032. Two halves and the gap of
    /// Space.Large between them fill it exactly.
    /// </summary>
    const float Width = 1080,
        Inner = Width - 48,
        Half = (Inner - Space.Large) / 2,
        Slot = SandboxShopItem.Size,
        SideHeight = 104,
        EditorHeight = 350,
        SelectorWidth = 324;

    /// <summary>
    /// Used only inside callbacks, which run after the manager exists. The selectors and buttons
    /// are built before it, so they can't hold it directly.
    /// </summary>
    static SandboxManager Sandbox => SandboxManager.instance!;

    /// <summary>
    /// Builds the parts first and the manager after them, since its required members take the
    /// lists, selectors, editor and label. The same objects are then placed in the tree, so what
    /// the manager changes is what the player sees.
    /// </summary>
    public static SceneObject Create()
    {
        RowList<SandboxLegendCard> good = Team(FramedFace.AllyGround),
            bad = Team(FramedFace.EnemyGround);
        // The inventory uses the same Line spacing as the empty slots behind it, so each item
        // covers one slot. The shop is a grid of cells of the same size, with gaps of 10.
        RowList<SandboxShopItem> inventory = new(Lists.Fixed(Place.Fill(), Line()), SandboxShopItem.Create),
            shop = new(Lists.Fixed(Place.Center(0, 0), new Grid(Slot, Slot) { Spacing = new(10) }), SandboxShopItem.Create);
        SceneObject types = Selector(index => Sandbox.LegendTypeSelectValueChange(index)),
            levels = Selector(index => Sandbox.LegendLevelSelectValueChange(index)),
            stances = Selector(index => Sandbox.LegendStanceSelectValueChange(index)),
            note = Texts.Body("Add a legend to either side, or choose one.", Place.Fill(), TextAlign.Center, Palette.Second, 18),
            editor = Editor(types, levels, stances, inventory.Element, shop.Element),
            creeps = Choice("Disable Creeps", "skull", () => Sandbox.ToggleCreeps());
        // Made ahead of its content because three places need this one object: the manager closes
        // it, the Compose button opens it, and Create below fills it.
        var window = new SandboxWindow();
        // One object in two roles: a component of "Colliders", and the target that DebugColliders
        // clears and fills again at each step.
        var lines = new DebugLines();
        return new("Sandbox")
        {
            new SandboxManager
            {
                goodLegendCardList = good,
                badLegendCardList = bad,
                legendMenu = window,
                legendTypeSelectDropdown = types.Find<DropDown>()!,
                legendLevelSelectDropdown = levels.Find<DropDown>()!,
                legendStanceSelectDropdown = stances.Find<DropDown>()!,
                legendPanel = editor,
                emptyNote = note,
                inventory = inventory,
                shop = shop,
                toggleCreepsText = creeps.Label,
            },
            new SceneObject("Colliders")
            {
                lines,
                new DebugColliders { lines = lines },
            },
            Orders(Choice("Compose", "legends", window.Open), creeps),
            window.Create(
                "Compose",
                Width,
                "swords",
                Texts.Heading("SANDBOX", Place.Fill()),
                Stacks.Row(
                    "Teams",
                    Place.Center(Inner, SideHeight),
                    Space.Large,
                    Side("Good side", "own", good.Element, () => Sandbox.AddLegendGoodButton()),
                    Side("Bad side", "enemy", bad.Element, () => Sandbox.AddLegendBadButton())
                ),
                new SceneObject("Legend", Place.Center(Inner, EditorHeight)) { Kit.Piece("panel-inset"), note, editor },
                Buttons.Main("CONFIRM", Place.Center(260, 68), () => Sandbox.ConfirmButton(), "swords")
            ),
        };
    }

    /// <summary>
    /// Compose only opens the window, and nothing is sent before CONFIRM. The other three send
    /// their order to the game server as soon as they are pressed.
    /// </summary>
    static SceneObject Orders(SceneObject compose, SceneObject creeps) =>
        new(Toolbar, Place.Fill())
        {
            new Canvas(),
            new SceneObject("Corner", Place.TopRight(0, 0, 0, 0))
            {
                new NarrowScreenGrowth(),
                new SceneObject("Buttons", Place.TopRight(20, 222, 238, 180))
                {
                    Kit.Piece("panel-hud"),
                    new Column { Spacing = Space.Tiny, Padding = new(Space.Small) },
                    compose,
                    creeps,
                    Choice("Aggressive", "attack", () => Sandbox.AggressiveButton()),
                    Choice("Reset", "refresh", () => Sandbox.Reset()),
                },
            },
        };

    /// <summary>
    /// The icon takes 8 to 34 from the left edge, and the text starts at 44.
    /// </summary>
    static SceneObject Choice(string term, string icon, Action action) =>
        Lists.Choice(term, 38, action, Kit.Icon(icon, Place.Left(8, 0, 26, 26)), Texts.Name(term, Place.Fill(44, 0, 8, 3)));

    // As wide as its legends.
    static RowList<SandboxLegendCard> Team(Color ground)
    {
        // Builds one row that grows with its children. It is used twice, one inside the other, so
        // the outer row widens as cards are added to the inner one.
        static SceneObject Line(string name) =>
            new(name, Place.Center(0, SandboxLegendCard.Size))
            {
                new Row { Fit = Fit.Width, Spacing = Space.Small },
            };

        var list = Line("List");
        list.Add(Line("Content"));
        return new(list, () => SandboxLegendCard.Create(ground));
    }

    /// <summary>
    /// The legends come before the plus button in the row. As their list widens with each legend,
    /// the button moves along and stays behind the last one.
    /// </summary>
    static SceneObject Side(string name, string color, SceneObject legends, Action add) =>
        new(name, Place.Center(Half, SideHeight))
        {
            Kit.Piece($"row-{color}"),
            new Row
            {
                Spacing = Space.Medium,
                Padding = new(Space.Large, 0),
                Align = new(0, 0.5f),
            },
            legends,
            Buttons.Plus(Place.Center(48, 48), add),
        };

    static SceneObject Selector(Action<int> changed) => Controls.DropDown(Place.Center(0, 48), changed).Wide();

    /// <summary>
    /// Shares what the slots leave of the selector's width among the gaps between them: 324 less 4
    /// times 50 is 124, and over 3 gaps that is about 41.3. The first and last slot thus line up
    /// with the edges of the selectors above.
    /// </summary>
    static Row Line() => new() { Spacing = (SelectorWidth - SandboxManager.MostItems * Slot) / (SandboxManager.MostItems - 1) };

    /// <summary>
    /// Puts the choices on the left and gives the shop the remaining width. `inventory` lies over
    /// "Slots" in the same area and must come after it to be drawn on top. The spacer takes up the
    /// free height, which keeps REMOVE at the bottom.
    /// </summary>
    static SceneObject Editor(SceneObject types, SceneObject levels, SceneObject stances, SceneObject inventory, SceneObject shop) =>
        Stacks.Row(
            "Editor",
            Place.Fill(Space.Large, Space.Large, Space.Large, Space.Large),
            Space.Wide,
            new SceneObject("Choices", Place.Center(SelectorWidth, 0))
            {
                new Column { Spacing = Space.Medium },
                types,
                levels,
                stances,
                new SceneObject("Inventory", Place.Center(SelectorWidth, Slot))
                {
                    new SceneObject("Slots", Place.Fill()) { Line(), Several.Of(SandboxManager.MostItems, EmptySlot) },
                    inventory,
                },
                Stacks.Spacer(),
                Buttons.Danger("REMOVE", Place.Center(SelectorWidth, 56), () => Sandbox.RemoveLegend()),
            }.Tall(),
            shop.Wide().Tall()
        );

    /// <summary>
    /// Passed as a method, not as an object, because each slot needs a scene object of its own.
    /// </summary>
    static SceneObject EmptySlot() =>
        new("Empty", Place.Center(Slot, Slot)) { new Image(Kit.PieceNamed("slot")) { Color = Color.White.Fade(0.4f) } };
}
