// Builds the shop: the item lists on the right, and the buy or sell panel beside them.
static class ShopScreen
{
    const float Right = 20,
        Bottom = 118,
        Padding = 14,
        Gap = 4;

    /// <summary>
    /// Sets the number of cards as well as the width: one row of 5 to start with and two rows, 10
    /// cards, for later.
    /// </summary>
    const int Columns = 5;

    /// <summary>
    /// Five cards have four gaps between them, hence the one subtracted: 5 * (64 + 5) - 5 = 340.
    /// The shop is then 160 + 340 + 28 + 10 = 538 wide, where the 10 separates the categories from
    /// the cards, and Reach comes to 20 + 538 + 4 + 236 = 798.
    /// </summary>
    const float KindsWidth = 160,
        CardGap = 5,
        CardsWidth = Columns * (ShopItemCard.Width + CardGap) - CardGap,
        Width = KindsWidth + CardsWidth + 2 * Padding + 10,
        Height = 378,
        ItemWidth = 236;

    // From the screen's right side to the left end of an item's details.
    public const float Reach = Right + Width + Gap + ItemWidth;

    /// <summary>
    /// The names are keys, not just captions: each becomes its button's name and is compared with
    /// the items' categories. The first must equal Shop's own constant for the recommended items,
    /// or that list won't open from its button.
    /// </summary>
    internal static readonly (string Name, string Icon)[] categories =
    [
        ("Recommended", "star"),
        ("Weapons", "swords"),
        ("Magical Items", "magic"),
        ("Armour", "shield"),
        ("Boots", "speed"),
        ("Trinkets", "ring"),
        ("Consumables", "potion"),
    ];

    // Adds the shop to the bottom panel, whose animator opens and closes it.
    public static void AddTo(CommandHud hud)
    {
        // Shop.Fill drops recommended items beyond the number of cards made here. The seven
        // buttons need 7 * 46 + 6 * 4 = 346 of the shop's height of 378.
        SceneObject[] start = Several.Of(Columns, ShopItemCard.Create),
            later = Several.Of(2 * Columns, ShopItemCard.Create),
            buttons = [.. categories.Select(kind => CategoryButton.Create(kind.Name, kind.Icon, 46))];
        // Both panels take the same place. They don't cover each other when an item is picked,
        // because Shop.SelectItem hides the sell window before it shows the other.
        SceneObject chosen = ChosenItemPanel.Create(BesideShelves()),
            owned = SellPanel.Create(BesideShelves()),
            kinds =
                new("Kinds", Place.Left(Padding, 0, KindsWidth, 0))
                {
                    new Column { Spacing = 4, Fit = Fit.Height },
                    buttons,
                },
            all =
                new("All Items", ItemListPlace())
                {
                    new Grid((CardsWidth - CardGap) / 2, ShopItemCard.WideHeight) { Spacing = new(CardGap) },
                },
            recommended =
                new("Recommended Items", ItemListPlace())
                {
                    new Column { Spacing = 4 },
                    Caption("To start with"),
                    Shelf(start),
                    Caption("For later"),
                    Shelf(later),
                },
            shelves = new("Shelves", Place.BottomRight(Right, Bottom, Width, Height)) { Kit.Piece("panel"), kinds, recommended, all };
        var shop = new Shop
        {
            toggleButtons = buttons.Each<CategoryButton>(),
            recommendedItemsPanel = recommended,
            allItemsPanel = all,
            recommendedStartingItemButtons = start.Each<ShopItemCard>(),
            recommendedEndItemButtons = later.Each<ShopItemCard>(),
            selectedItem = chosen.Find<ChosenItem>()!,
        };
        // The list has a grid but no cards yet; the HUD gets hold of it here.
        hud.itemStrip = all;
        hud.inventoryItem = owned.Find<InventoryItem>();
        // The HUD must already have its shop button and gold counter, since both are looked up by
        // name.
        hud.shopButtonAnimator = FlashingStoreReminder.AddTo(hud.Owner.FindChild("ShopButton")!, hud.Owner.FindChild("Gold")!);
        hud.shopAnimator.States.AddRange(Motions());
        // The shop component sits outside the counter. Closing switches off only the counter, so
        // the component's own object stays active. The names used here make up the paths in
        // Motions.
        hud.Owner.Add(
            new SceneObject("Shop", Place.Fill())
            {
                shop,
                new SceneObject("Counter", Place.Fill()) { shelves, chosen, owned },
            }
        );
    }

    /// <summary>
    /// The right edge lies at 20 + 538 + 4 = 562 from the screen's side. The height of 0 is left to
    /// the panel's column, which fits it to the content.
    /// </summary>
    static Place BesideShelves() => Place.BottomRight(Right + Width + Gap, Bottom, ItemWidth, 0);

    /// <summary>
    /// Both lists share this place, as only one is shown at a time. Of its height of 350, the
    /// recommended items use 345: two captions of 26, shelves of 92 and 189, and three gaps of 4.
    /// </summary>
    static Place ItemListPlace() => Place.TopRight(Padding, Padding, CardsWidth, Height - 2 * Padding);

    static SceneObject Caption(string term) => Texts.Caption(term, Place.Center(CardsWidth, 26));

    /// <summary>
    /// The grid sets the height: 5 cards make one row of 92, and 10 make two rows, 2 * 92 + 5 =
    /// 189.
    /// </summary>
    static SceneObject Shelf(SceneObject[] cards) =>
        new("Shelf", Place.Center(CardsWidth, 0))
        {
            new Grid(ShopItemCard.Width, ShopItemCard.Height) { Spacing = new(CardGap), Fit = Fit.Height },
            cards,
        };

    static IEnumerable<AnimatorState> Motions() =>
        [
            .. Panel("IsShopOpen", "Shop/Counter"),
            .. Panel("IsBuyPanelOpen", "Shop/Counter/Chosen Item"),
            .. Panel("IsSellPanelOpen", "Shop/Counter/Own Item"),
        ];

    /// <summary>
    /// A pair of states for one parameter. Opening activates the panel at once, then fades it in
    /// while it slides 40 into place. Closing is quicker, and takes Active from 1 to 0 over the
    /// state instead of holding it at 0, because an inactive panel couldn't show its fade.
    /// </summary>
    static AnimatorState[] Panel(string parameter, string path) =>
        [
            new(parameter, 0.2f)
            {
                { path, Aspect.Active, 1, 1 },
                { path, Aspect.Alpha, 0, 1, Ease.Out },
                { path, Aspect.X, 40, 0, Ease.Out },
            },
            new("!" + parameter, 0.12f) { { path, Aspect.Alpha, 1, 0 }, { path, Aspect.Active, 1, 0, Ease.In } },
        ];
}
